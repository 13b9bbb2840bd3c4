import { getNextMoment, readTime } from '#/i18n/sessionFormats';
import type {
  ScheduleChanges,
  ScheduleDay,
  ScheduleGroup,
  SmartScheduleRecord,
} from '#/redux/smartSchedule/types';

const WEEK: ScheduleDay[] = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'];

/** The named days leave their old groups, and join one that has the same settings. */
function regroup(groups: ScheduleGroup[], changed: ScheduleGroup) {
  const isSame = (group: ScheduleGroup) =>
    group.ready_by_time === changed.ready_by_time &&
    group.keep_battery_warm === changed.keep_battery_warm;
  const others = groups.filter((group) => !isSame(group));
  const joined = [changed, ...groups.filter(isSame)].flatMap(({ days }) => days);
  return [
    ...others.map((group) => ({
      ...group,
      days: group.days.filter((day) => !changed.days.includes(day)),
    })),
    { ...changed, days: WEEK.filter((day) => joined.includes(day)) },
  ]
    .filter(({ days }) => days.length > 0)
    .sort((a, b) => WEEK.indexOf(a.days[0]) - WEEK.indexOf(b.days[0]));
}

/** The demo's plan with a change, as the server would make it. */
export function changeDemoSchedule(
  schedule: SmartScheduleRecord,
  { next_ready_by_time, new_schedule_groups = [] }: ScheduleChanges,
): SmartScheduleRecord {
  const groups = new_schedule_groups.reduce(regroup, schedule.schedule_groups);
  const next = getNextMoment((date) => {
    const day = WEEK[date.isoWeekday() - 1];
    const planned = groups.find(({ days }) => days.includes(day))?.ready_by_time;
    return readTime(next_ready_by_time ?? planned);
  });
  return {
    ...schedule,
    next_ready_by_time: next.format(),
    schedule_groups: groups,
  };
}
