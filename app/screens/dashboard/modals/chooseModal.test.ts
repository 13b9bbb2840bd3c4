/*
 * Checks chooseModal with a table of cases, each of which changes a calm Android situation where
 * everything has loaded. A case also says what had loaded at the last look, since only a load that
 * is new since then can bring a Tesla modal, the messages or the summary. A second table checks
 * when the device starts to count as asked for push notifications.
 */
import { chooseModal, type Loaded, type Situation } from './chooseModal';

/**
 * These three serve as the state at the last look. With everything loaded now, NOTHING makes
 * status and history both new, STATUS only the history, and ALL neither.
 */
const NOTHING: Loaded = { status: false, history: false };
const STATUS: Loaded = { status: true, history: false };
const ALL: Loaded = { status: true, history: true };

/**
 * An hour to either side keeps the cases about the rest period clear of the moment at which the
 * test runs.
 */
const HOUR = 60 * 60 * 1000;
const at = (time: number) => new Date(time).toISOString();

/**
 * Unchanged, this has no Tesla reason and exactly the three charges that the summary needs, so it
 * yields the summary when only the history is new. The changes are spread last and win over the
 * defaults.
 */
const situation = (changes: Partial<Situation>): Situation => ({
  platform: 'android',
  wasPushRequested: false,
  canAskForPush: false,
  loaded: ALL,
  isCalm: true,
  mustReconnectTesla: false,
  wasSmartChargingTurnedOff: false,
  isKeyMissing: false,
  wasSmartChargingTurnedOn: false,
  modalsSeenOnce: [],
  isCoreApp: true,
  smartChargesLastMonth: 3,
  ...changes,
});

/**
 * All the Tesla reasons at once, to show which one wins. That depends on the order of the rules in
 * chooseTeslaModal, not on the order here.
 */
const everything = {
  mustReconnectTesla: true,
  wasSmartChargingTurnedOff: true,
  isKeyMissing: true,
  wasSmartChargingTurnedOn: true,
};
const ios = { platform: 'ios', canAskForPush: true };

/**
 * The modal stands first in shows and MESSAGES after it, as the test builds its array in that
 * order.
 */
type Case = { now: Partial<Situation>; before: Loaded; shows: string[] };

const MESSAGES = 'messages';
const SUMMARY = 'SMART_CHARGE_SUMMARY';

/**
 * When both loads are new, the status is handled first and the function returns there. That is why
 * 'it doesn’t come with the status' expects the messages alone, though the summary's own
 * conditions are met.
 */
const cases: Record<string, Case> = {
  'an iPhone asks for notifications first': {
    now: { ...ios, ...everything },
    before: NOTHING,
    shows: ['PUSH_NOTIFICATION_REQUEST'],
  },
  'it asks once': {
    now: { ...ios, wasPushRequested: true, isKeyMissing: true },
    before: NOTHING,
    shows: ['TESLA_KEY_PAIR', MESSAGES],
  },
  'where it can’t ask any more, the rest goes on': {
    now: { platform: 'ios', isKeyMissing: true },
    before: NOTHING,
    shows: ['TESLA_KEY_PAIR', MESSAGES],
  },
  'Android never asks': { now: { canAskForPush: true }, before: STATUS, shows: [SUMMARY] },
  'the account comes before the keys': {
    now: everything,
    before: NOTHING,
    shows: ['TESLA_REAUTH', MESSAGES],
  },
  'then what was turned off': {
    now: { ...everything, mustReconnectTesla: false },
    before: NOTHING,
    shows: ['TESLA_KEY_PAIR_SC_OFF', MESSAGES],
  },
  'then the missing key': {
    now: { isKeyMissing: true, wasSmartChargingTurnedOn: true },
    before: NOTHING,
    shows: ['TESLA_KEY_PAIR', MESSAGES],
  },
  'then what was turned on again': {
    now: { wasSmartChargingTurnedOn: true },
    before: NOTHING,
    shows: ['TESLA_KEY_PAIR_SC_ON', MESSAGES],
  },
  'which is told once': {
    now: { wasSmartChargingTurnedOn: true, modalsSeenOnce: ['TESLA_KEY_PAIR_SC_ON'] },
    before: NOTHING,
    shows: [MESSAGES],
  },
  'a status that was looked at calls for nothing': { now: everything, before: ALL, shows: [] },
  'the summary comes with the history': { now: {}, before: STATUS, shows: [SUMMARY] },
  'it doesn’t come with the status': { now: {}, before: NOTHING, shows: [MESSAGES] },
  'two charges are too few': { now: { smartChargesLastMonth: 2 }, before: STATUS, shows: [] },
  'the clients’ editions have none': { now: { isCoreApp: false }, before: STATUS, shows: [] },
  'it rests for a while': {
    now: { summaryNextVisible: at(Date.now() + HOUR) },
    before: STATUS,
    shows: [],
  },
  'and comes again': {
    now: { summaryNextVisible: at(Date.now() - HOUR) },
    before: STATUS,
    shows: [SUMMARY],
  },
  'nothing disturbs': { now: { ...ios, ...everything, isCalm: false }, before: NOTHING, shows: [] },
};

test.each(Object.entries(cases))('%s', (_, { now, before, shows }) => {
  const { modal, loadsMessages } = chooseModal(situation(now), before);
  // Drops a missing modal and a loadsMessages that is false or undefined, so a look that calls for
  // nothing gives an empty array.
  expect([modal, loadsMessages && MESSAGES].filter(Boolean)).toEqual(shows);
});

test.each([
  ['an iPhone that has asked or can’t ask counts as asked', { platform: 'ios' }, true],
  ['not while something else is in front', { platform: 'ios', isCalm: false }, false],
  ['Android keeps no note of it', {}, false],
])('%s', (_, changes, settles) => {
  // A situation that isn't calm returns an empty object, so settlesPush is undefined there and has
  // to become false to compare with the table.
  expect(chooseModal(situation(changes), ALL).settlesPush ?? false).toBe(settles);
});
