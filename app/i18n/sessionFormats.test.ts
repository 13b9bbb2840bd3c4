/*
 * Pins down how session figures, places, charging plans and times of day turn into display text.
 * Most cases are tables of input and expected output. Those that depend on the current moment
 * freeze the clock first and release it afterwards.
 */
import { moment } from './dates';
import {
  formatTimeFromState,
  getLocation,
  getNextChargingTime,
  getNextMoment,
  getSessionSummaryCost,
  getTimelineCO2Info,
  getTimelineExtraInfo,
  readTime,
} from './sessionFormats';

/**
 * The cost is in pounds but the price per kWh in pence. The carbon class is left out, which is not
 * the same as null: the figures still show.
 */
const SESSION = {
  cost: 2.5,
  cost_currency: 'GBP',
  cost_per_kWh: 15.4,
  energy_kWh: 7.5,
  reward_points: 12,
  carbon_intensity: 12.345,
  carbon_intensity_per_kWh: 212,
};

/** Units keep to their number with a blank that doesn't break. */
const plain = ({ infoText, infoSecondary }: { infoText: string; infoSecondary?: string }) =>
  [infoText, infoSecondary].map((text) => text?.replaceAll('\u00a0', ' '));

// A filter without a branch of its own, such as "price", falls through to the cost. Zero points
// give an empty text but undefined points give "0 Points". Points have no second text at all,
// hence undefined there instead of ''.
test.each([
  ['usage', {}, '8 kWh', ''],
  ['points', {}, '+12 Points', undefined],
  ['points', { reward_points: 1 }, '+1 Point', undefined],
  ['points', { reward_points: 0 }, '', undefined],
  ['points', { reward_points: undefined }, '0 Points', undefined],
  ['co2', {}, '12.3 kg CO₂', '212 g/kWh'],
  ['co2', { carbon_intensity_classification: null }, '', ''],
  ['cost', {}, '£2.50', '15.4p/kWh'],
  ['price', { cost: 0 }, 'FREE', ''],
  ['cost', { cost: null }, '', ''],
])('by %s, a session with %j shows "%s" and "%s"', (filter, changes, main, second) => {
  expect(plain(getTimelineExtraInfo(filter, { ...SESSION, ...changes }))).toEqual([main, second]);
});

test('carbon is told in pounds and ounces where people use them', () => {
  // 12.345 kg × 2.2046 is about 27.2 lb, and 212 g ÷ 28.35 is about 7.5 oz. The total comes from
  // the first argument and not from the savings of 0, so this relies on FF_CARBON_SAVINGS being
  // off.
  expect(plain(getTimelineCO2Info(12.345, 0, 212, 'low', 'imperial'))).toEqual([
    '27.2 lb CO₂',
    '7.5 oz/kWh',
  ]);
  // Zero or undefined amounts still print as 0; only a null class empties both texts.
  expect(plain(getTimelineCO2Info(0, 0, undefined, 'low', 'imperial'))).toEqual([
    '0 lb CO₂',
    '0 oz/kWh',
  ]);
});

// The name is looked at before the type, so "Home" turns a public place into a home. An empty name
// counts as no place and wipes the address, even when the type says home.
test.each([
  [
    { name: 'Home', type: 'public' },
    { name: 'Home', type: 'home' },
  ],
  [{ name: 'Supercharger Leeds', type: 'other' }, { type: 'supercharger' }],
  [{ name: 'Away from home', type: 'public' }, { type: 'away' }],
  [
    { name: 'Car park', type: 'public' },
    { name: 'Car park', type: 'public' },
  ],
  [
    { name: '', type: 'home', address: 'Here' },
    { name: 'Unknown Location', address: '' },
  ],
  [null, { name: 'Unknown Location', type: 'other' }],
])('the place %j is taken for %j', (location, expected) => {
  expect(getLocation(location)).toMatchObject(expected);
});

test('what a charge away from home cost is not known', () => {
  expect(getSessionSummaryCost('away', 5, 'GBP')).toBe('Unknown');
  expect(getSessionSummaryCost('home', null, 'GBP')).toBe('Unknown');
  expect(getSessionSummaryCost('home', 0, 'GBP')).toBe('£0.00');
});

// The 01:00 slot has power but is past, and the 02:00 slot is exactly on time but has none, so
// 03:00 is found. A plan with no match gives undefined, an empty plan null.
test('the next charge is the first slot from now on that has power', () => {
  const slot = (timestamp: string, power_on = true) => ({ timestamp, power_on });
  const plan = [slot('2026-01-01T01:00Z'), slot('2026-01-01T02:00Z', false)];
  const next = slot('2026-01-01T03:00Z');
  const from = moment('2026-01-01T02:00Z');
  expect(getNextChargingTime([...plan, next], from)).toBe(next.timestamp);
  expect(getNextChargingTime(plan, from)).toBeUndefined();
  expect(getNextChargingTime([], from)).toBeNull();
});

// Seconds are dropped, and an empty time reads as seven o'clock.
test.each([
  ['07:05', '07:05', '7:05 AM'],
  ['17:30:00', '17:30', '5:30 PM'],
  ['', '07:00', '7:00 AM'],
])('the stored time "%s" is kept as %s and shown as %s', (stored, kept, shown) => {
  expect(formatTimeFromState(readTime(stored), null)).toBe(kept);
  expect(formatTimeFromState(readTime(stored))).toBe(shown);
});

// London goes from 01:00 straight to 02:00 on this day, so 01:30 doesn't exist there. The
// formatter reads it as UTC, which skips no hour. The default zone is shared by the whole moment
// module and so is reset at the end.
test('a time that the clocks skip today is shown as it is', () => {
  jest.useFakeTimers({ now: new Date('2026-03-29T12:00Z') });
  moment.tz.setDefault('Europe/London');
  expect(formatTimeFromState(readTime('01:30'))).toBe('1:30 AM');
  moment.tz.setDefault();
  jest.useRealTimers();
});

// In the second row it is exactly 10:00 in London, which doesn't count as next, so the result is
// tomorrow, 25 hours later because the clocks go back that night. In the last row it is still
// 22:00 on the 24th in New York, so 07:00 falls on the 25th there.
test.each([
  ['2026-10-24T09:00Z', '11:00', 'Europe/London', '2026-10-24T11:00:00+01:00'],
  ['2026-10-24T09:00Z', '10:00', 'Europe/London', '2026-10-25T10:00:00Z'],
  ['2026-10-24T22:30Z', '00:00', 'Europe/London', '2026-10-25T00:00:00+01:00'],
  ['2026-10-25T02:00Z', '07:00', 'America/New_York', '2026-10-25T07:00:00-04:00'],
])('at %s, the next %s in %s (%s)', (now, time, zone, expected) => {
  // getNextMoment reads the clock itself, so the time has to be frozen before the call. Formatting
  // without a pattern includes the offset, which lets the rows check summer and winter time too.
  jest.useFakeTimers({ now: new Date(now) });
  expect(getNextMoment(() => readTime(time), zone).format()).toBe(expected);
  jest.useRealTimers();
});
