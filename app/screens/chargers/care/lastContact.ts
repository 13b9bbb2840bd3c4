import { moment } from '#/i18n/dates';
import { formatLastContacted } from '#/i18n/formats';

/** When a charger was last heard of, by the calendar. */
export const getLastContact = (time?: string | null) =>
  time ? moment(time).calendar(formatLastContacted()) : undefined;
