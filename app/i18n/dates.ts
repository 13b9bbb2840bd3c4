import moment from 'moment-timezone/moment-timezone';
import 'moment/locale/de';
import 'moment/locale/en-au';
import 'moment/locale/en-ca';
import 'moment/locale/en-gb';
import 'moment/locale/en-ie';
import 'moment/locale/en-il';
import 'moment/locale/en-in';
import 'moment/locale/en-nz';
import 'moment/locale/en-sg';
import 'moment/locale/es';
import 'moment/locale/es-us';
import 'moment/locale/it';
import 'moment/locale/nl';
import 'moment/locale/pt';
import { getLocales } from '#/platform/locales';
import { timeZones } from './timeZones.generated';

moment.tz.load(timeZones);

// Importing a language's calendar makes it the current one.
moment.locale('en');

export { moment };
export type Moment = moment.Moment;

/**
 * For devices whose own variant has no calendar. The plain English one is American, other English texts
 * are British, and most Americans who speak Spanish put the day before the month.
 */
const CALENDARS: Record<string, string> = { en: 'en-gb', 'en-US': 'en', 'es-US': 'es' };

/** Dates speak the language of the texts, in the device's own variant of it. */
export function setDateLocale(textLanguage: string) {
  const [language] = textLanguage.split('-');
  const device = getLocales().find(({ languageCode }) => languageCode === language);
  const tag = device?.languageTag.toLowerCase();
  const variant = moment.locales().find((name) => name === tag && name !== language);
  moment.locale(variant ?? CALENDARS[textLanguage] ?? textLanguage);
}

/** Whether hours are told as "4 PM". */
export const hasHalfDays = () => moment.localeData().longDateFormat('LT').includes('A');

/** The zone of every time that names none of its own. */
export function setDefaultTimeZone(zone?: string) {
  if (zone && moment.tz.zone(zone)) moment.tz.setDefault(zone);
}

/** A moment by the clock of this zone; of the phone's while none is known, or none of this name. */
export const inZone = (time?: string | Moment, zone?: string | null) =>
  zone && moment.tz.zone(zone) ? moment(time).tz(zone) : moment(time);

/**
 * The month that begins at this moment, whichever zone its midnight was in: fourteen hours later it
 * has begun in all of them.
 */
export const getMonthFrom = (start: string) => moment.utc(start, moment.ISO_8601).add(14, 'hours');
