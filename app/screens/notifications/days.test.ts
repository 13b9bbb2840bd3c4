import { moment, setDefaultTimeZone } from '#/i18n/dates';
import { setLocale } from '#/i18n/translator';
import { formatTime, groupNotificationData } from './days';
import type { NotificationRecord } from './types';

beforeAll(() => {
  setLocale('en');
  setDefaultTimeZone('Europe/London');
  jest.useFakeTimers({ now: new Date('2026-02-11T12:00:00Z') });
});
afterAll(() => {
  jest.useRealTimers();
  moment.tz.setDefault();
});

const at = (event_time: string) => ({ event_time }) as NotificationRecord;

test.each([
  ['2026-02-11T00:10:00Z', 'Europe/London', 'Today', '00:10'],
  ['2026-02-10T23:30:00Z', 'Europe/London', 'Yesterday', '23:30'],
  ['2026-02-10T23:30:00Z', 'Europe/Berlin', 'Today', '00:30'],
  ['2026-02-11T04:30:00Z', 'America/New_York', 'Yesterday', '23:30'],
  ['2026-02-10T23:30:00Z', null, 'Yesterday', '23:30'],
  ['2026-02-05T08:00:00Z', 'Europe/London', 'Thursday', '08:00'],
  ['2026-02-04T08:00:00Z', 'Europe/London', 'Wed 4th Feb', '08:00'],
])(
  'what happened at %s stands, for a home in %s, under “%s” with %s',
  (time, zone, title, hour) => {
    expect(groupNotificationData([at(time)], zone)).toEqual([{ title, data: [at(time)] }]);
    expect(formatTime(time, zone)).toBe(hour);
  },
);
