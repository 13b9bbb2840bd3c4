import { type Moment, moment } from '#/i18n/dates';
import { getPastPattern } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import type { CarStatus } from '#/redux/statusByCarId/types';

/** The later of what the car and the charger have reported. */
export function getCarLastUpdatedTime(status?: Partial<CarStatus> | null): Moment | null {
  const times = [status?.vehicle_modified_at_externally, status?.evse_modified_at_externally]
    .filter((time) => typeof time === 'string')
    .map((time) => moment(time))
    .filter((time) => time.isValid());
  return times.length > 0 ? moment.max(times) : null;
}

/** "14:05", "Yesterday 14:05", "(Last Monday) 14:05" or "14:05 (Mon 3rd Mar)", by its own clock. */
export const makeRelativeDateTime = (date: Moment) =>
  date.calendar({
    sameDay: 'LT',
    lastDay: `[${translate('Yesterday')}] LT`,
    lastWeek: `(${translate('lastWeekday')}) LT`,
    sameElse: `LT (${getPastPattern(date, 'shortDay')})`,
    nextDay: '[]',
    nextWeek: '[]',
  });
