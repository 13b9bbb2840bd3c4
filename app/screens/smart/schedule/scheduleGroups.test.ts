/*
 * Checks the functions that turn an edit into the groups to send and that judge whether an edit
 * matters. The cases share a weekday group at 06:00 and a weekend group at 09:00, and spread over
 * them just the fields in question. Where a default time is passed it is 07:00, so in the first
 * table an expected 07:00 marks days that fell back to it.
 */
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
/**
 * Says the same as WEEKDAYS in the form of an edit, so each field that a case replaces is the only
 * difference.
 */
const EDIT: GroupEdit = {
  days: WEEKDAYS.days,
  removedDays: [],
  time: '06:00',
  keepBatteryWarm: true,
};

const WEEKEND: ScheduleGroup = {
  days: ['SAT', 'SUN'],
  ready_by_time: '09:00',
  keep_battery_warm: false,
};

// Each row holds a name, the touched fields, the current plan and the groups expected in their
// order: own days, added days, removed days. In the third row SAT isn't one of the opened days, so
// it gets 06:00 from the screen instead of its planned 09:00. In the last, only the battery
// setting is touched, so FRI keeps the 09:00 of the group it has moved to.
test.each<[string, Partial<GroupEdit>, ScheduleGroup[], ScheduleGroup[]]>([
  [
    'a day that is taken out gets the default time, and only once',
    { days: ['MON', 'TUE', 'THU', 'FRI'], removedDays: ['WED'] },
    [WEEKDAYS, WEEKEND],
    [
      { ...WEEKDAYS, days: ['MON', 'TUE', 'THU', 'FRI'] },
      { days: ['WED'], ready_by_time: '07:00', keep_battery_warm: false },
    ],
  ],
  [
    'a group that loses all its days is not sent',
    { days: [], removedDays: WEEKDAYS.days },
    [WEEKDAYS, WEEKEND],
    [{ days: WEEKDAYS.days, ready_by_time: '07:00', keep_battery_warm: false }],
  ],
  [
    'a day that joins takes over what the screen shows',
    { days: ['FRI', 'SAT'] },
    [WEEKDAYS, WEEKEND],
    [
      { ...WEEKDAYS, days: ['FRI'] },
      { ...WEEKDAYS, days: ['SAT'] },
    ],
  ],
  [
    'what was changed elsewhere stays, day by day',
    { keepBatteryWarm: false },
    [
      { ...WEEKDAYS, days: ['MON', 'TUE', 'WED', 'THU'], ready_by_time: '05:00' },
      { ...WEEKEND, days: ['FRI', 'SAT', 'SUN'] },
    ],
    [
      { days: ['MON', 'TUE', 'WED', 'THU'], ready_by_time: '05:00', keep_battery_warm: false },
      { days: ['FRI'], ready_by_time: '09:00', keep_battery_warm: false },
    ],
  ],
])('%s', (_, touched, planned, sent) => {
  const edit = { ...EDIT, ...touched };
  // The changes go in twice, merged into the full edit and on their own, because getNewGroups
  // treats an untouched field differently from one set to the same value.
  const edited = { edit, touched, group: WEEKDAYS, defaultTime: '07:00' };
  expect(getNewGroups(edited, planned)).toEqual(sent);
});

test('a group is unchanged when its days are the same in any order', () => {
  expect(isUnchanged(WEEKDAYS, { ...EDIT, days: WEEKDAYS.days.toReversed() })).toBe(true);
  expect(isUnchanged(WEEKDAYS, { ...EDIT, time: '06:30' })).toBe(false);
  expect(isUnchanged(WEEKDAYS, { ...EDIT, keepBatteryWarm: false })).toBe(false);
  expect(isUnchanged(WEEKDAYS, { ...EDIT, days: ['MON'] })).toBe(false);
});

const DEFAULT = { ...WEEKDAYS, ready_by_time: '07:00', keep_battery_warm: false };
/**
 * Takes three days out of DEFAULT and leaves the rest at the default time, which is the case where
 * nothing changes. Each row after the first breaks exactly one of the conditions for that.
 */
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
  // The new time is 08:00. SAT has it already and MON is in no group, so neither is enough; SAT
  // with SUN is, because SUN moves from 09:00 to 08:00.
  const add = (days: GroupEdit['days']) => addsSomething(groups, { ...EDIT, days, time: '08:00' });
  expect([add([]), add(['SAT']), add(['SAT', 'SUN']), add(['MON'])]).toEqual([
    false,
    false,
    true,
    false,
  ]);
});
