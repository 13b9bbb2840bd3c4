import { inZone } from '#/i18n/dates';
import { getPastPattern } from '#/i18n/formats';
import { translate } from '#/i18n/translator';

/** When a device last reported, by the clock of the home: "Today, 14:05", "Last Monday, 14:05". */
export function formatLastUpdated(time?: string | null, zone?: string | null) {
  if (!time) return undefined;
  const date = inZone(time, zone);
  return date.calendar({
    sameDay: `[${translate('Today')}], LT`,
    lastDay: `[${translate('Yesterday')}], LT`,
    lastWeek: `${translate('lastWeekday')}, LT`,
    sameElse: `${getPastPattern(date, 'shortDay')}, LT`,
  });
}
