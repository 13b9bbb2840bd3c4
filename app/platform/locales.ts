import { getCalendars, getLocales as getPlatformLocales, useCalendars } from 'expo-localization';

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
    languageTag,
  }));

/** The device's locales in its order of preference: one at least. */
export function getLocales(source = readLocales): DeviceLocale[] {
  const locales = source();
  return locales.length > 0 ? locales : [DEFAULT];
}

export const getPrimaryLocale = (source?: () => DeviceLocale[]) => getLocales(source)[0];
export const getDeviceLanguage = (source?: () => DeviceLocale[]) =>
  getPrimaryLocale(source).languageTag;
export const getDeviceCountryCode = (
  source = () => getPlatformLocales()[0]?.regionCode || DEFAULT.countryCode,
) => source();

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
