import type { ScheduleDay, ScheduleGroup } from '#/redux/smartSchedule/types';

/** What the user has made of a group of days, or of a new one. */
export type GroupEdit = {
  days: ScheduleDay[];
  /** Days of the group that were taken out. */
  removedDays: ScheduleDay[];
  /** "HH:MM" */
  time: string;
  keepBatteryWarm: boolean;
};

const isSameSet = (a: ScheduleDay[], b: ScheduleDay[]) =>
  a.length === b.length && a.every((day) => b.includes(day));

export const isUnchanged = (group: ScheduleGroup, edit: GroupEdit) =>
  isSameSet(group.days, edit.days) &&
  group.ready_by_time === edit.time &&
  Boolean(group.keep_battery_warm) === edit.keepBatteryWarm;

const isSamePlan = (a: ScheduleGroup, b: ScheduleGroup) =>
  a.ready_by_time === b.ready_by_time &&
  Boolean(a.keep_battery_warm) === Boolean(b.keep_battery_warm);

/** Whether the plan still has the group, as it was. */
export const isStillPlanned = (groups: ScheduleGroup[], group: ScheduleGroup) =>
  groups.some((other) => isSameSet(other.days, group.days) && isSamePlan(other, group));

/** Whether the plan holds what was sent, in whatever groups its days are now. */
export const isStored = (groups: ScheduleGroup[], sent: ScheduleGroup[]) =>
  sent.every((wanted) =>
    wanted.days.every((day) =>
      groups.some((group) => group.days.includes(day) && isSamePlan(group, wanted)),
    ),
  );

/** A new group must bring at least one day another time than it has. */
export const addsSomething = (groups: ScheduleGroup[], { days, time }: GroupEdit) =>
  groups.some(
    (group) => group.ready_by_time !== time && group.days.some((day) => days.includes(day)),
  );

/** What is sent to the server: it moves these days and leaves all others as they are. */
export function getNewGroups(edit: GroupEdit, defaultTime?: string): ScheduleGroup[] {
  const groups: ScheduleGroup[] = [
    { days: edit.days, keep_battery_warm: edit.keepBatteryWarm, ready_by_time: edit.time },
  ];
  if (defaultTime) {
    groups.push({
      days: edit.removedDays,
      keep_battery_warm: false,
      ready_by_time: defaultTime,
    });
  }
  return groups.filter(({ days }) => days.length > 0);
}

/** Days taken out of a group that has the default time anyway: they keep what they had. */
export const changesNothing = (group: ScheduleGroup, edit: GroupEdit, defaultTime?: string) =>
  edit.removedDays.length > 0 &&
  edit.time === defaultTime &&
  edit.time === group.ready_by_time &&
  !edit.keepBatteryWarm &&
  !group.keep_battery_warm &&
  edit.days.every((day) => group.days.includes(day));
