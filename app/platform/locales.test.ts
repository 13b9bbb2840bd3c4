import { type Calendar, getCalendars, getLocales, type Locale } from 'expo-localization';
import { Platform } from 'react-native';
import { getDeviceCountryCode, getDeviceLanguage } from './locales';

jest.mock('expo-localization', () => ({ getCalendars: jest.fn(), getLocales: jest.fn() }));

function setPhone(languageTag: string, regionCode: string, timeZone: string) {
  jest.mocked(getLocales).mockReturnValue([{ languageTag, regionCode } as Locale]);
  jest.mocked(getCalendars).mockReturnValue([{ timeZone } as Calendar]);
}

test.each([
  ['android', 'US', 'Europe/London', 'GB'],
  ['android', 'GB', 'Atlantic/Canary', 'ES'],
  ['android', 'CA', 'America/Toronto', 'CA'],
  ['ios', 'GB', 'America/New_York', 'GB'],
] as const)('on %s, with a region of %s in %s, the country is %s', (os, region, zone, country) => {
  jest.replaceProperty(Platform, 'OS', os);
  setPhone('en', region, zone);
  expect(getDeviceCountryCode()).toBe(country);
});

test("the user's own first day of the week is no part of the language", () => {
  setPhone('en-US-u-fw-mon', 'US', 'America/New_York');
  expect(getDeviceLanguage()).toBe('en-US');
});
