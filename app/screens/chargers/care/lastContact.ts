import { inZone } from '#/i18n/dates';
import { getPastPattern } from '#/i18n/formats';
import { translate } from '#/i18n/translator';

/** When a charger was last heard of, by the calendar and the clock of the home. */
export function getLastContact(time?: string | null, zone?: string | null) {
  if (!time) return undefined;
  const date = inZone(time, zone);
  return date.calendar({
    sameDay: 'LT',
    lastDay: `[${translate('Yesterday')}] LT`,
    lastWeek: `${translate('lastWeekday')} LT`,
    sameElse: `${getPastPattern(date, 'shortDay')} LT`,
  });
}
