/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, cleanup, screen } from '@testing-library/react-native';
import { openSession, renderScreen } from '../jest/render';
import { until, watchCalls } from '../jest/session';
import { navigate } from './navigation/navigationService';
import { TabRouteNames } from './navigation/routeNames';
import { resetStore } from './redux/rootReducer';
import { store } from './redux/store';
import { queryClient } from './utils/queryClient';
import { clientV1, clientV2 } from './utils/rest/client';

/** What the tabs load, and whose it is if not anna's. */
const ANSWERS: [path: string, name?: 'anna' | 'fay' | 'gil'][] = [
  ['/devices/vehicles/'],
  ['/users/userprofile/'],
  ['/devices/11/dashboard/'],
  ['/devices/11/smart-schedule/'],
  ['/devices/11/'],
  ['/EVSEs/'],
  ['/EVSEs/evse-1/firmware/'],
  ['/EVSEs/security_logs/'],
  ['charging_sub_sessions'],
  ['/tariffs/tariff-night/'],
  ['/devices/11/statistics/'],
  ['/devices/11/roundal-data/'],
  ['/rewards/offers/'],
  ['/rewards/account/'],
  ['/solar/', 'gil'],
  ['/inverters/', 'gil'],
  ['/bill-credits-transactions/monthly/', 'fay'],
  ['/users/payment-detail/', 'fay'],
];

/** What names a thing is there: all else may be missing. */
const isKept = (key: string) => /^(id|uuid|vehicle_id|user_id)$/.test(key);

/**
 * Which fields are null: those that hold a value of their own, or records and lists at a depth. Or
 * none is, and the server's words are new ones.
 */
const KINDS = ['values', 0, 1, 'words'] as const;
type Kind = (typeof KINDS)[number] | number;

/** "SMART_NOW" may be "NOT_KNOWN_YET" one day. */
const withNewWords = (value: unknown): unknown =>
  JSON.parse(JSON.stringify(value).replaceAll(/"[A-Z][A-Z_]{3,}"(?!:)/g, '"NOT_KNOWN_YET"'));

function empty(value: unknown, kind: Kind): unknown {
  if (kind === 'words') return withNewWords(value);
  if (Array.isArray(value)) return value.map((each) => empty(each, kind));
  if (!value || typeof value !== 'object') return value;
  const change = ([key, each]: [string, unknown]) => {
    const isRecord = typeof each === 'object' && each !== null;
    if (isKept(key) || (!isRecord && kind !== 'values')) return [key, each];
    return [key, !isRecord || kind === 0 ? null : empty(each, kind === 'values' ? kind : kind - 1)];
  };
  return Object.fromEntries(Object.entries(value).map(change));
}

let emptied: { path: string; kind: Kind };
let isAsked = false;
let isChanged = false;
for (const client of [clientV1, clientV2]) {
  client.interceptors.response.use((answer) => {
    const { method, url = '' } = answer.config;
    if (method !== 'get' || !url.split('?')[0].endsWith(emptied.path)) return answer;
    isAsked = true;
    const data = empty(answer.data, emptied.kind);
    isChanged ||= JSON.stringify(data) !== JSON.stringify(answer.data);
    return { ...answer, data };
  });
}

/** What a missing value leaves in a text that relies on it. */
const LEFTOVER = /\b(null|undefined|NaN)\b|Invalid date|%\{/;

/** Gives each kind of odd answer in turn to a user who has just signed in. */
async function withEach(path: string, name: 'anna' | 'fay' | 'gil', look: () => Promise<void>) {
  let changes = 0;
  for (const kind of KINDS) {
    emptied = { path, kind };
    isAsked = false;
    isChanged = false;
    await act(async () => {
      store.dispatch(resetStore());
      queryClient.clear();
    });
    const untilAnswered = watchCalls();
    await openSession(name);
    await look();
    await act(untilAnswered);
    expect([kind, screen.queryByTestId('screen-failure')]).toEqual([kind, null]);
    await cleanup();
    changes += Number(isChanged);
  }
  expect(changes).toBeGreaterThan(0);
}

const { BillCredits, Dashboard, Incentives, Rewards, Smart, Stats } = TabRouteNames;
const TABS = [Dashboard, Smart, Stats, Rewards];
const TABS_OF_A_PROGRAM = [Dashboard, Incentives, BillCredits];

test.each(ANSWERS)(
  'the tabs stand also when fields of %s are null, or hold new words',
  (path, name = 'anna') =>
    withEach(path, name, async () => {
      const untilAnswered = watchCalls();
      await renderScreen('TabStack');
      for (const tab of name === 'fay' ? TABS_OF_A_PROGRAM : TABS) {
        await act(async () => navigate('TabStack', { screen: tab }));
        await act(untilAnswered);
        expect(screen.queryByTestId('screen-failure')).toBeNull();
        expect(screen.queryAllByText(LEFTOVER)).toEqual([]);
      }
    }),
);

test.each([
  ['BatteryDetails', '/home-batteries/', 'gil'],
  ['BillCredits', '/rewards/bill-credits/', 'fay'],
  ['CarSettings', '/devices/11/dashboard/', 'anna'],
  ['CarSettingsList', '/devices/vehicles/', 'anna'],
  ['ChargeHistory', 'charging_sub_sessions', 'anna'],
  ['ChargerDetails', '/EVSEs/', 'anna'],
  ['ChargerList', '/evse_makes/', 'anna'],
  ['ChargerLock', '/EVSEs/', 'anna'],
  ['ChargerLogs', '/EVSEs/security_logs/', 'anna'],
  ['InternalRewardsList', '/rewards/offers/', 'anna'],
  ['InverterDetails', '/inverters/', 'gil'],
  ['Notifications', '/notifications/', 'anna'],
  ['PersonalDetails', '/users/userprofile/', 'anna'],
  ['ProgramPartnerInfo', '/user-program-details/user/', 'fay'],
  ['ProgramTierSelectionList', '/user-program-details/user/', 'fay'],
  ['ProgramVerification', '/user-program-details/user/', 'fay'],
  ['PushNotifications', '/users/notification-prefs/', 'anna'],
  ['SelectBatteryMake', '/home-batteries/makes/', 'gil'],
  ['SelectInverterMake', '/inverter_makes/', 'gil'],
  ['SelectPaymentMethod', '/users/payment-detail/', 'fay'],
  ['SelectSupplier', '/suppliers/', 'anna'],
  ['Settings', '/users/address/', 'anna'],
  ['ChargingLocations', '/users/locations/', 'anna'],
  ['SmartSchedule', '/devices/11/smart-schedule/', 'anna'],
  ['SolarSettings', '/solar/', 'gil'],
  ['TariffDetails', '/tariffs/tariff-night/', 'anna'],
] as const)('so does %s with %s', (name, path, user) =>
  withEach(path, user, async () => {
    const untilAnswered = watchCalls();
    await renderScreen(name);
    await until(() => isAsked);
    await act(untilAnswered);
    expect(screen.queryByTestId('button-load-retry')).toBeNull();
    expect(screen.queryAllByText(LEFTOVER)).toEqual([]);
  }),
);
