import { moment } from '#/i18n/dates';
import { translate } from '#/i18n/translator';

/** When a device last reported: "Today, 14:05" or "Last Monday, 14:05". */
export function formatLastUpdated(time?: string | null) {
  if (!time) return undefined;
  return moment(time).calendar({
    sameDay: `[${translate('Today')}], LT`,
    lastDay: `[${translate('Yesterday')}], LT`,
    lastWeek: `${translate('lastWeekday')}, LT`,
    sameElse: `${translate('shortDay')}, LT`,
  });
}
