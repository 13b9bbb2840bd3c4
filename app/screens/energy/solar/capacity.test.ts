import { getLocales, type Locale } from 'expo-localization';
import { formatInputOnChange, readCapacity } from './capacity';

jest.mock('#/platform/device', () => ({ getDeviceLocale: () => undefined }));
jest.mock('expo-localization', () => ({ getLocales: jest.fn(() => []) }));

const setDeviceLanguage = (languageTag: string) =>
  jest
    .mocked(getLocales)
    .mockReturnValue([{ languageTag, languageCode: languageTag.split('-')[0] } as Locale]);

test.each([
  ['en-GB', '0', '0'],
  ['en-GB', '75', '50'],
  ['en-GB', '4.25', '4.3'],
  ['en-GB', '4.0', '4.0'],
  ['en-GB', '4.05', '4.1'],
  ['en-GB', '4.', '4.'],
  ['en-GB', '4.5.', '4.5'],
  ['en-GB', '4,5', '4.5'],
  ['en-GB', '4.5 kW', '4.5'],
  ['en-GB', 'kW', ''],
  ['de-DE', '4,5', '4,5'],
  ['de-DE', '4.5', '4,5'],
])('in %s, "%s" becomes "%s" while it is typed', (tag, typed, shown) => {
  setDeviceLanguage(tag);
  expect(formatInputOnChange(typed)).toBe(shown);
});

test.each([
  ['en-GB', '5.04', 5],
  ['en-GB', '5.045', 5.1],
  ['en-GB', '9.96', 10],
  ['en-GB', '9.985', 10.1],
  ['de-DE', '5,04', 5],
  ['fa-DE', '12.5', 12.5],
  ['de-DE', '0,8', 1],
])('in %s, the keys of "%s" give %s', (tag, keys, saved) => {
  setDeviceLanguage(tag);
  const text = [...keys].reduce((shown, key) => formatInputOnChange(shown + key), '');
  expect(readCapacity(text)).toBe(saved);
});

test.each([
  ['en-GB', '4.5', 4.5],
  ['de-DE', '4,5', 4.5],
  ['de-DE', '4.5', 4.5],
  ['en-GB', '50.', 50],
  ['en-GB', '60.', undefined],
  ['en-GB', '0.', undefined],
  ['en-GB', '.', undefined],
  ['en-GB', '', undefined],
])('in %s, "%s" is saved as %s', (tag, typed, saved) => {
  setDeviceLanguage(tag);
  expect(readCapacity(typed)).toBe(saved);
});
