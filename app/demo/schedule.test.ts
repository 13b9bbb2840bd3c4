import { getDemoSmartSchedule } from './chargingSettings';
import { changeDemoSchedule } from './schedule';

const WEEKDAYS = ['MON', 'TUE', 'WED', 'THU', 'FRI'];

// A Friday, by the phone's clock.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-01-02T08:00:00') }));
afterEach(() => jest.useRealTimers());

const planOf = (changes: Parameters<typeof changeDemoSchedule>[1]) => {
  const plan = changeDemoSchedule(getDemoSmartSchedule(), changes);
  return {
    groups: plan.schedule_groups.map((group) => [group.days.join(), group.ready_by_time]),
    next: plan.next_ready_by_time.slice(0, 16),
  };
};

test('the demo’s plan changes as a user’s does', () => {
  const groups = [
    [WEEKDAYS.join(), '06:00'],
    ['SAT', '08:00'],
    ['SUN', '09:00'],
  ];
  expect(planOf({ next_ready_by_time: '05:30' })).toEqual({ groups, next: '2026-01-03T05:30' });
  expect(planOf({ next_ready_by_time: '11:00' })).toEqual({ groups, next: '2026-01-02T11:00' });

  const group = { keep_battery_warm: false, ready_by_time: '09:00' };
  expect(planOf({ new_schedule_groups: [{ ...group, days: ['FRI', 'SAT'] }] })).toEqual({
    groups: [
      ['MON,TUE,WED,THU', '06:00'],
      ['FRI,SAT,SUN', '09:00'],
    ],
    next: '2026-01-02T09:00',
  });
});
