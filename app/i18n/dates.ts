import moment from 'moment-timezone/builds/moment-timezone-with-data-10-year-range';
import 'moment/locale/de';
import 'moment/locale/en-gb';
import 'moment/locale/es';
import 'moment/locale/it';
import 'moment/locale/nl';
import 'moment/locale/pt';
import { getLocales } from '#/platform/locales';

// Importing a language's calendar makes it the current one.
moment.locale('en');

export { moment };
export type Moment = moment.Moment;

/** Dates speak the language of the texts, in the device's own variant of it. */
export function setDateLocale(textLanguage: string, forced?: string) {
  const [language] = textLanguage.split('-');
  const device = getLocales().find(({ languageCode }) => languageCode === language);
  const known = moment.locales();
  const wanted = forced ? [forced] : [device?.languageTag.toLowerCase() ?? '', language];
  moment.locale(wanted.find((name) => known.includes(name)) ?? 'en');
}

/** The zone of every time that names none of its own. */
export function setDefaultTimeZone(zone?: string) {
  if (zone && moment.tz.zone(zone)) moment.tz.setDefault(zone);
}

/** A moment by the clock of this zone; of the phone's while none is known. */
export const inZone = (time?: string | Moment, zone?: string | null) =>
  zone ? moment(time).tz(zone) : moment(time);
