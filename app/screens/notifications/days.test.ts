import { moment, setDefaultTimeZone } from '#/i18n/dates';
import { formatTime, groupNotificationData } from './days';
import type { NotificationRecord } from './types';

beforeAll(() => {
  setDefaultTimeZone('Europe/London');
  jest.useFakeTimers({ now: new Date('2026-02-11T12:00:00Z') });
});
afterAll(() => {
  jest.useRealTimers();
  moment.tz.setDefault();
});

const at = (event_time: string) => ({ event_time }) as NotificationRecord;

test.each([
  ['2026-02-11T00:10:00Z', 'Today'],
  ['2026-02-10T23:30:00Z', 'Yesterday'],
  ['2026-02-05T08:00:00Z', 'Thursday'],
  ['2026-02-04T08:00:00Z', 'Wed 4th Feb'],
])('what happened at %s stands under “%s”', (time, title) => {
  expect(groupNotificationData([at(time)])).toEqual([{ title, data: [at(time)] }]);
});

test('the day is the phone’s, the time that of the profile’s zone', () => {
  const late = at('2026-02-10T23:30:00Z');
  expect(groupNotificationData([late])[0].title).toBe('Yesterday');
  expect(formatTime(late.event_time, 'Europe/Berlin')).toBe('00:30');
});
