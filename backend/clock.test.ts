/** @jest-environment node */
import { iso, nextMonth, nextTime } from './clock.ts';

// Clocks in London went forward on 29 March 2026 and back on 25 October.
test.each([
  ['2026-03-28T23:30:00Z', '07:00', '2026-03-29T06:00:00.000Z'],
  ['2026-10-24T23:00:00Z', '00:00', '2026-10-26T00:00:00.000Z'],
  ['2026-10-24T06:00:00Z', '07:00', '2026-10-25T07:00:00.000Z'],
])('after %s London’s clocks next show %s at %s', (after, time, next) => {
  expect(iso(nextTime(Date.parse(after), time, 'Europe/London'))).toBe(next);
});

test.each([
  ['2025-12-31T23:30:00Z', 'Europe/London', '2026-01-01T00:00:00.000Z'],
  ['2026-03-31T23:00:00Z', 'Europe/London', '2026-04-30T23:00:00.000Z'],
  ['2026-02-01T02:00:00Z', 'US/Pacific', '2026-02-01T08:00:00.000Z'],
])('the month that holds %s in %s ends at %s', (moment, zone, end) => {
  expect(iso(nextMonth(Date.parse(moment), zone))).toBe(end);
});
