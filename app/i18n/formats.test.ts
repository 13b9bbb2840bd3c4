import { getLocales, type Locale } from 'expo-localization';
import { BUILD_INFO } from '#/config/build';
import { moment } from './dates';
import {
  convertLocalisedStringToNumber,
  convertNumberToLocalisedString,
  convertWeightUnits,
  formatAppVersion,
  formatCo2,
  formatDay,
  formatEnelXId,
  formatScheduleDays,
  formatServiceAddressAsAppAddress,
  formatTodayTomorrow,
  formatWeightInGrams,
  formatZipCode,
  normalizeCoordinate,
} from './formats';
import { setLocale } from './translator';

jest.mock('#/platform/device', () => ({ getDeviceLocale: () => undefined }));
jest.mock('expo-localization', () => ({ getLocales: jest.fn(() => []) }));

const setDeviceLanguage = (languageTag: string) =>
  jest
    .mocked(getLocales)
    .mockReturnValue([{ languageTag, languageCode: languageTag.split('-')[0] } as Locale]);

beforeEach(() => {
  setDeviceLanguage('en-GB');
  setLocale('en');
});

test.each([
  ['en-GB', '1,234.6'],
  ['en-US', '1,234.6'],
  ['de-DE', '1.234,6'],
  ['es-ES', '1234,6'],
  ['it-IT', '1234,6'],
  ['nl-NL', '1.234,6'],
  ['pt-PT', '1234,6'],
  ['ar-EG', '١٬٢٣٤٫٦'],
])('writes a number in %s as %s and reads it again', (tag, expected) => {
  setDeviceLanguage(tag);
  expect(convertNumberToLocalisedString(1234.56)).toBe(expected);
  expect(convertLocalisedStringToNumber(expected)).toBe(1234.6);
});

test.each([
  ['de-DE', '1.5', 15],
  ['es-ES', '12.345,5', 12345.5],
  ['en-GB', ' 7.5 kWh', 7.5],
  ['en-GB', 'none', Number.NaN],
])('in %s, a person who types "%s" means %d', (tag, text, expected) => {
  setDeviceLanguage(tag);
  expect(convertLocalisedStringToNumber(text)).toBe(expected);
});

test('writes carbon with its unit, zero too', () => {
  expect(formatCo2(0, 'kg')).toBe('0\u00a0kg CO₂');
  expect(formatCo2(12.34, 'oz_co2')).toBe('12.3\u00a0oz/kWh CO₂');
  expect(formatCo2(1)).toBe('');
});

test.each([
  [1000, 'g', 'lb', 2.2046],
  [100, 'g', 'oz', 3.5274],
  [1, 'kg', 'lb', 2.2046],
  [0, 'g', 'lb', 0],
  [5, 'lb', 'kg', 5],
])('%d %s in %s', (value, from, to, expected) => {
  expect(convertWeightUnits(value, from, to)).toBeCloseTo(expected, 4);
});

test('converts no weight to a unit that it does not know', () => {
  expect(convertWeightUnits(1, 'kg', 'kg')).toBeUndefined();
});

test('writes a kilogram and more in kilograms', () => {
  expect(formatWeightInGrams(999.4)).toEqual({ total: '999', unit: 'g' });
  expect(formatWeightInGrams(1250)).toEqual({ total: '1.3', unit: 'kg' });
  expect(formatWeightInGrams(0)).toEqual({});
});

test.each([
  ['MON', 'Monday'],
  ['TUE', 'Tuesday'],
  ['WED', 'Wednesday'],
  ['THU', 'Thursday'],
  ['FRI', 'Friday'],
  ['SAT', 'Saturday'],
  ['SUN', 'Sunday'],
  ['MON TUE WED THU FRI SAT SUN', 'Every day'],
  ['SUN SAT', 'Weekends'],
  ['MON TUE WED THU FRI', 'Weekdays'],
  ['MON TUE WED THU SAT', 'Mon, Tue, Wed, Thu and Sat'],
  ['MON SAT', 'Mon and Sat'],
  ['FRI MON WED', 'Fri, Mon and Wed'],
])('calls %s "%s"', (days, expected) => {
  expect(formatScheduleDays(days.split(' '))).toBe(expected);
});

test('calls no days nothing', () => {
  expect(formatScheduleDays([])).toBe('');
  expect(formatScheduleDays(null)).toBe('');
});

test.each([
  ['dayAndMonth', '2 March', 'March 2'],
  ['shortDay', 'Mon 2nd Mar', 'Mon, Mar 2'],
  ['rowDay', 'Mon 02 Mar', 'Mon, Mar 2'],
  ['rowDayAndYear', 'Mon 02 Mar 2026', 'Mon, Mar 2, 2026'],
  ['longMoment', 'Monday 02 March 2026 - 18:05', 'Monday, March 2, 2026 - 18:05'],
] as const)(
  'writes a day by the pattern %s as "%s", and as "%s" in American English',
  (pattern, ...texts) => {
    const written = ['en', 'en-US'].map((language) => {
      setLocale(language);
      return formatDay('2026-03-02T18:05:00Z', pattern, 'Europe/London');
    });
    expect(written).toEqual(texts);
  },
);

test('says "Today" and "Tomorrow" without a time', () => {
  expect(formatTodayTomorrow(moment())).toBe('Today');
  expect(formatTodayTomorrow(moment().add(1, 'day'))).toBe('Tomorrow');
  expect(formatTodayTomorrow(moment('2020-01-31'))).toBe('31 Jan 2020');
});

test.each([
  [' 94105 ', '1234', '94105-1234'],
  ['94105', '  ', '94105'],
  ['94105', null, '94105'],
  ['  ', '1234', ''],
  [null, null, ''],
])('the ZIP code %j with %j is "%s"', (zip, extension, expected) => {
  expect(formatZipCode(zip, extension)).toBe(expected);
});

test.each([
  ['ABCD-EFGH-IJKL-MNOP', 'ABCDEFGHIJKLMN OP'],
  ['ABCD-EFGH IJKL-MN', 'ABCDEFGHIJKLMN'],
  [' 12-34 ', '1234'],
])('the charger id "%s" is written "%s"', (id, expected) => {
  expect(formatEnelXId(id)).toBe(expected);
});

test("reads the utility's address, whose fields may be empty", () => {
  const address = { address_street_name: '1 Main St', address_street_name_1: 'Unit 2' };
  expect(formatServiceAddressAsAppAddress({ ...address, zip_code: '94105' }, 'US')).toEqual({
    address1: '1 Main St, Unit 2',
    address2: '',
    city: '',
    countryCode: 'US',
    postalCode: '94105',
  });
  const empty = { address_street_name: null, address_street_name_1: 'Unit 2', city: null };
  expect(formatServiceAddressAsAppAddress(empty, 'US')).toMatchObject({ address1: '', city: '' });
});

test('gives the map numbers, or no place at all', () => {
  const place = { latitude: '51.5', longitude: -0.12, name: 'Home' };
  expect(normalizeCoordinate(place)).toEqual({ latitude: 51.5, longitude: -0.12, name: 'Home' });
  expect(normalizeCoordinate({ latitude: null, longitude: 1 })).toBeUndefined();
});

test('names the build, and the update that runs on it', () => {
  const build = { ...BUILD_INFO, SEMVER_NUMBER: '3.7.0', BUILD_NUMBER: 12, COMMIT_HASH: 'abc' };
  expect(formatAppVersion({ ...build, STAGING: false })).toBe(' v3.7.0 [12] abc\n');
  expect(formatAppVersion({ ...build, STAGING: true }, 'u4')).toBe('Staging v3.7.0 [12] u4\n');
});
