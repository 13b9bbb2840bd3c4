import type { ScheduleGroup } from '#/redux/smartSchedule/types';
import {
  addsSomething,
  changesNothing,
  type GroupEdit,
  getNewGroups,
  isUnchanged,
} from './scheduleGroups';

const WEEKDAYS: ScheduleGroup = {
  days: ['MON', 'TUE', 'WED', 'THU', 'FRI'],
  ready_by_time: '06:00',
  keep_battery_warm: true,
};
const EDIT: GroupEdit = {
  days: WEEKDAYS.days,
  removedDays: [],
  time: '06:00',
  keepBatteryWarm: true,
};

test('a day that is taken out gets the default time, and only once', () => {
  const edit: GroupEdit = { ...EDIT, days: ['MON', 'TUE', 'THU', 'FRI'], removedDays: ['WED'] };
  expect(getNewGroups(edit, '07:00')).toEqual([
    { ...WEEKDAYS, days: ['MON', 'TUE', 'THU', 'FRI'] },
    { days: ['WED'], ready_by_time: '07:00', keep_battery_warm: false },
  ]);
});

test('a group that loses all its days is not sent', () => {
  const edit: GroupEdit = { ...EDIT, days: [], removedDays: WEEKDAYS.days };
  expect(getNewGroups(edit, '07:00')).toEqual([
    { days: WEEKDAYS.days, ready_by_time: '07:00', keep_battery_warm: false },
  ]);
});

test('a group is unchanged when its days are the same in any order', () => {
  expect(isUnchanged(WEEKDAYS, { ...EDIT, days: WEEKDAYS.days.toReversed() })).toBe(true);
  expect(isUnchanged(WEEKDAYS, { ...EDIT, time: '06:30' })).toBe(false);
  expect(isUnchanged(WEEKDAYS, { ...EDIT, keepBatteryWarm: false })).toBe(false);
  expect(isUnchanged(WEEKDAYS, { ...EDIT, days: ['MON'] })).toBe(false);
});

const DEFAULT = { ...WEEKDAYS, ready_by_time: '07:00', keep_battery_warm: false };
const LESS: GroupEdit = {
  days: ['MON', 'TUE'],
  removedDays: ['WED', 'THU', 'FRI'],
  time: '07:00',
  keepBatteryWarm: false,
};

test.each<[boolean, string, ScheduleGroup, Partial<GroupEdit>]>([
  [true, 'days leave a group that has the default time', DEFAULT, {}],
  [false, 'no day leaves', DEFAULT, { removedDays: [] }],
  [false, 'another day comes', DEFAULT, { days: ['MON', 'SAT'] }],
  [false, 'the time was another before', { ...DEFAULT, ready_by_time: '06:00' }, {}],
  [false, 'the group keeps the battery warm', { ...DEFAULT, keep_battery_warm: true }, {}],
  [false, 'the rest now keeps the battery warm', DEFAULT, { keepBatteryWarm: true }],
])('nothing changes: %p when %s', (expected, _, group, edit) => {
  expect(changesNothing(group, { ...LESS, ...edit }, '07:00')).toBe(expected);
});

test('a new group must bring a day another time', () => {
  const groups: ScheduleGroup[] = [
    { days: ['SAT'], ready_by_time: '08:00', keep_battery_warm: false },
    { days: ['SUN'], ready_by_time: '09:00', keep_battery_warm: false },
  ];
  const add = (days: GroupEdit['days']) => addsSomething(groups, { ...EDIT, days, time: '08:00' });
  expect([add([]), add(['SAT']), add(['SAT', 'SUN']), add(['MON'])]).toEqual([
    false,
    false,
    true,
    false,
  ]);
});
