import { getLocales, type Locale } from 'expo-localization';
import { getPriceRange, isInRange, normalisePrice, readPrice, writePrice } from './priceLimit';

jest.mock('#/platform/device', () => ({ getDeviceLocale: () => undefined }));
jest.mock('expo-localization', () => ({ getLocales: jest.fn(() => []) }));

test.each(['fa-IR', 'bn-BD', 'ar-EG', 'sv-SE', 'de-DE'])(
  'the field of a phone in %s takes the price of its own slider',
  (languageTag) => {
    jest.mocked(getLocales).mockReturnValue([{ languageTag } as Locale]);
    expect(readPrice(writePrice(-12.5))).toBe(-12.5);
  },
);

test.each([
  [9, 28, 10, 27],
  [9.5, 30.5, 10, 30],
  [-10, 20, -9, 19],
])('between %p and %p the limit is %p to %p', (min, max, lowest, highest) => {
  expect(getPriceRange(min, max)).toEqual({ lowest, highest });
});

test.each([
  ['15', true, 15, '15'],
  ['15,5', true, 15.5, '15,5'],
  ['15.5', true, 15.5, '15.5'],
  ['12.345', true, 12.35, '12.35'],
  ['1.005', false, 10, '10'],
  ['99', false, 27, '27'],
  ['', false, Number.NaN, 'NaN'],
  ['abc', false, Number.NaN, 'NaN'],
])('the typed limit %p', (typed, isValid, value, text) => {
  const range = { lowest: 10, highest: 27 };
  expect(isInRange(readPrice(typed), range)).toBe(isValid);
  expect(normalisePrice(typed, range)).toEqual({ value, text });
});

test.each([
  ['', false],
  ['0,18', false],
  ['0', true],
  ['-1.5', true],
])('where energy may cost less than nothing, "%s" is a limit: %p', (typed, isValid) => {
  expect(isInRange(readPrice(typed), { lowest: -2, highest: 35 })).toBe(isValid);
});
