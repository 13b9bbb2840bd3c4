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

/** What the plan says of the group's days by now; undefined once they no longer belong together. */
export const findPlan = (planned: ScheduleGroup[], { days }: ScheduleGroup) =>
  planned.find((other) => days.every((day) => other.days.includes(day)));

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

type Edited = {
  edit: GroupEdit;
  /** What the user has changed themselves. */
  touched: Partial<GroupEdit>;
  /** Whose days were opened; none for a new group. */
  group?: ScheduleGroup;
  defaultTime?: string;
};

/**
 * What is sent to the server: it moves these days and leaves all others as they are. The group's own
 * days keep what is planned for them, except for what the user has changed.
 */
export function getNewGroups(
  { edit, touched, group, defaultTime }: Edited,
  planned: ScheduleGroup[],
): ScheduleGroup[] {
  const own = planned.map((now) => ({
    days: edit.days.filter((day) => group?.days.includes(day) && now.days.includes(day)),
    keep_battery_warm: touched.keepBatteryWarm ?? Boolean(now.keep_battery_warm),
    ready_by_time: touched.time ?? now.ready_by_time,
  }));
  const added = {
    days: edit.days.filter((day) => !own.some(({ days }) => days.includes(day))),
    keep_battery_warm: edit.keepBatteryWarm,
    ready_by_time: edit.time,
  };
  const removed = defaultTime && {
    days: edit.removedDays,
    keep_battery_warm: false,
    ready_by_time: defaultTime,
  };
  return [...own, added, ...(removed ? [removed] : [])].filter(({ days }) => days.length > 0);
}

/** Days taken out of a group that has the default time anyway: they keep what they had. */
export const changesNothing = (group: ScheduleGroup, edit: GroupEdit, defaultTime?: string) =>
  edit.removedDays.length > 0 &&
  edit.time === defaultTime &&
  edit.time === group.ready_by_time &&
  !edit.keepBatteryWarm &&
  !group.keep_battery_warm &&
  edit.days.every((day) => group.days.includes(day));
