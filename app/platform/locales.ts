import { getCalendars, getLocales as getPlatformLocales, useCalendars } from 'expo-localization';
import { Platform } from 'react-native';

export type DeviceLocale = {
  countryCode: string;
  isRTL: boolean;
  languageCode: string;
  languageTag: string;
};

const DEFAULT: DeviceLocale = {
  countryCode: 'GB',
  isRTL: false,
  languageCode: 'en',
  languageTag: 'en-GB',
};

const readLocales = (): DeviceLocale[] =>
  getPlatformLocales().map(({ languageCode, languageTag, regionCode, textDirection }) => ({
    countryCode: regionCode ?? '',
    isRTL: textDirection === 'rtl',
    languageCode: languageCode ?? '',
    // Android adds the user's own first day of the week and the like: "en-US-u-fw-mon".
    languageTag: languageTag.split('-u-')[0],
  }));

/** The device's locales in its order of preference: one at least. */
export function getLocales(source = readLocales): DeviceLocale[] {
  const locales = source();
  return locales.length > 0 ? locales : [DEFAULT];
}

export const getPrimaryLocale = (source?: () => DeviceLocale[]) => getLocales(source)[0];
export const getDeviceLanguage = (source?: () => DeviceLocale[]) =>
  getPrimaryLocale(source).languageTag;

/**
 * Android's country is that of its language: many Europeans have a phone in American or British
 * English, many Americans one in Mexican Spanish. The time zone tells better where they live.
 */
const TIME_ZONES: Record<string, string> = {
  AT: 'Europe/Vienna',
  BE: 'Europe/Brussels',
  BG: 'Europe/Sofia',
  CH: 'Europe/Zurich',
  CY: 'Asia/Nicosia',
  CZ: 'Europe/Prague',
  DE: 'Europe/Berlin',
  DK: 'Europe/Copenhagen',
  EE: 'Europe/Tallinn',
  ES: 'Europe/Madrid Atlantic/Canary',
  FI: 'Europe/Helsinki',
  FR: 'Europe/Paris',
  GB: 'Europe/London',
  GR: 'Europe/Athens',
  HR: 'Europe/Zagreb',
  HU: 'Europe/Budapest',
  IE: 'Europe/Dublin',
  IS: 'Atlantic/Reykjavik',
  IT: 'Europe/Rome',
  LT: 'Europe/Vilnius',
  LU: 'Europe/Luxembourg',
  LV: 'Europe/Riga',
  MT: 'Europe/Malta',
  NL: 'Europe/Amsterdam',
  NO: 'Europe/Oslo',
  PL: 'Europe/Warsaw',
  PT: 'Europe/Lisbon Atlantic/Azores Atlantic/Madeira',
  RO: 'Europe/Bucharest',
  SE: 'Europe/Stockholm',
  SI: 'Europe/Ljubljana',
  SK: 'Europe/Bratislava',
  US: 'America/New_York America/Chicago America/Denver America/Phoenix America/Los_Angeles',
};

function findCountryByTimeZone() {
  const zone = getDeviceTimeZone() ?? '';
  return Object.keys(TIME_ZONES).find((code) => TIME_ZONES[code].split(' ').includes(zone));
}

/** An iPhone has a region of its own. */
const readCountry = () =>
  (Platform.OS !== 'ios' && findCountryByTimeZone()) ||
  getPlatformLocales()[0]?.regionCode ||
  DEFAULT.countryCode;

export const getDeviceCountryCode = (source = readCountry) => source();

/** Spanish is American everywhere but in Spain. */
const getVariant = (tag: string) => (/^es-(?!ES)/.test(tag) ? 'es-US' : tag);

/** The first of the device's locales that one of these languages fits. */
export function findBestLanguage(tags: string[], locales = readLocales()) {
  for (const { languageTag, languageCode } of locales) {
    const match =
      tags.find((tag) => tag === getVariant(languageTag)) ??
      tags.find((tag) => tag === languageCode);
    if (match) return match;
  }
  return undefined;
}

/** A device's locale id as a language tag: en_GB is "en-GB", de_DE@euro is "de-DE". */
export const getLanguageTag = (identifier?: string) =>
  identifier?.replace('_', '-').split('@')[0].split('_')[0];

export const getDeviceTimeZone = () => getCalendars()[0]?.timeZone ?? undefined;

export const uses24HourClock = () => getCalendars()[0]?.uses24hourClock !== false;

/** The phone's time zone; it follows the user's travels. */
export const useDeviceTimeZone = () => useCalendars()[0]?.timeZone ?? undefined;
