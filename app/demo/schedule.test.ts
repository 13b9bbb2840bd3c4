import { getDemoSmartSchedule } from './chargingSettings';
import { changeDemoSchedule } from './schedule';

const WEEKDAYS = ['MON', 'TUE', 'WED', 'THU', 'FRI'];
// A Friday, by the phone's clock.
const FRIDAY = { ...getDemoSmartSchedule(), next_ready_by_time: '2026-01-02T07:00:00' };

const planOf = (changes: Parameters<typeof changeDemoSchedule>[1]) => {
  const plan = changeDemoSchedule(FRIDAY, changes);
  return {
    groups: plan.schedule_groups.map((group) => [group.days.join(), group.ready_by_time]),
    next: plan.next_ready_by_time.slice(11, 16),
  };
};

test('the demo’s plan changes as a user’s does', () => {
  const groups = [
    [WEEKDAYS.join(), '06:00'],
    ['SAT', '08:00'],
    ['SUN', '09:00'],
  ];
  expect(planOf({ next_ready_by_time: '05:30' })).toEqual({ groups, next: '05:30' });

  const group = { keep_battery_warm: false, ready_by_time: '09:00' };
  expect(planOf({ new_schedule_groups: [{ ...group, days: ['FRI', 'SAT'] }] })).toEqual({
    groups: [
      ['MON,TUE,WED,THU', '06:00'],
      ['FRI,SAT,SUN', '09:00'],
    ],
    next: '09:00',
  });
});
