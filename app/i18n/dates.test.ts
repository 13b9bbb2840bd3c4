import { getLastContact } from '#/screens/chargers/care/lastContact';
import { makeRelativeDateTime } from '#/screens/dashboard/lastUpdated';
import { formatLastUpdated } from '#/screens/energy/formatLastUpdated';
import { inZone } from './dates';
import { formatPastDay } from './formats';
import { setLocale } from './translator';

beforeAll(() => {
  setLocale('en');
  jest.useFakeTimers({ now: new Date('2026-12-22T12:00:00Z') });
});
afterAll(() => jest.useRealTimers());

test.each([
  ['2012-07-01T12:00:00Z', 'Europe/London', '13:00'],
  ['2018-07-01T12:00:00Z', 'America/New_York', '08:00'],
  ['2036-07-01T12:00:00Z', 'Europe/Berlin', '14:00'],
  ['2036-01-01T12:00:00Z', 'US/Pacific', '04:00'],
  ['2026-01-01T12:00:00Z', 'Europe/Rome', '13:00'],
])('%s is told by the clock of %s', (time, zone, expected) => {
  expect(inZone(time, zone).format('HH:mm')).toBe(expected);
});

test.each([
  ['2026-12-22T07:30:00Z', '08:30'],
  ['2026-12-21T23:30:00Z', '00:30'],
  ['2026-12-21T07:30:00Z', 'Yesterday 08:30'],
  ['2026-12-18T07:30:00Z', 'Last Friday 08:30'],
  ['2026-12-01T07:30:00Z', 'Tue 1st Dec 08:30'],
  ['2018-11-04T03:00:00Z', 'Sun 04 Nov 2018 04:00'],
])('a charger last heard of at %s shows, for a home in Berlin, "%s"', (time, expected) => {
  expect(getLastContact(time, 'Europe/Berlin')).toBe(expected);
});

const LAST_YEAR = '2025-12-31T23:30:00Z';

test.each([
  ['a day', () => formatPastDay(LAST_YEAR, 'shortDay', 'Europe/London')],
  ['a day in a row', () => formatPastDay(LAST_YEAR, 'rowDay', 'Europe/London')],
  ['a report', () => formatLastUpdated(LAST_YEAR, 'Europe/London')],
  ['the car’s state', () => makeRelativeDateTime(inZone(LAST_YEAR, 'Europe/London'))],
])('%s of last year names the year', (_, write) => {
  expect(write()).toContain('Wed 31 Dec 2025');
});
