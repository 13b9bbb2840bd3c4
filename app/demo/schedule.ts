import { moment } from '#/i18n/dates';
import { readTime } from '#/i18n/sessionFormats';
import type {
  ScheduleChanges,
  ScheduleDay,
  ScheduleGroup,
  SmartScheduleRecord,
} from '#/redux/smartSchedule/types';

/** The named days leave their old groups, and join one that has the same settings. */
function regroup(groups: ScheduleGroup[], { days, ...settings }: ScheduleGroup) {
  const others = groups.map((group) => ({
    ...group,
    days: group.days.filter((day) => !days.includes(day)),
  }));
  const same = others.find(
    (group) =>
      group.ready_by_time === settings.ready_by_time &&
      group.keep_battery_warm === settings.keep_battery_warm,
  );
  if (same) same.days.push(...days);
  else others.push({ ...settings, days });
  return others.filter((group) => group.days.length > 0);
}

/** The demo's plan with a change, as the server would make it. */
export function changeDemoSchedule(
  schedule: SmartScheduleRecord,
  { next_ready_by_time, new_schedule_groups = [] }: ScheduleChanges,
): SmartScheduleRecord {
  const groups = new_schedule_groups.reduce(regroup, schedule.schedule_groups);
  const next = moment(schedule.next_ready_by_time);
  const day = next.clone().locale('en').format('ddd').toUpperCase() as ScheduleDay;
  const planned = groups.find(({ days }) => days.includes(day))?.ready_by_time;
  return {
    ...schedule,
    next_ready_by_time: next.set(readTime(next_ready_by_time ?? planned)).format(),
    schedule_groups: groups,
  };
}
