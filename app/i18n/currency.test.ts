import { convertCurrencyToMinorUnits, formatCurrency, formatPrice, getCurrency } from './currency';

let mockLocaleId: string | undefined;
jest.mock('#/platform/device', () => ({ getDeviceLocale: () => mockLocaleId }));
jest.mock('expo-localization', () => ({
  getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en' }],
}));

const format = (localeId: string | undefined, ...args: Parameters<typeof formatCurrency>) => {
  mockLocaleId = localeId;
  return formatCurrency(...args).replaceAll('\u00a0', ' ');
};

test.each([
  ['en_GB', 12.5, 'GBP', '£12.50'],
  ['en_US', 1234.5, 'USD', '$1,234.50'],
  ['de_DE', 1234.5, 'EUR', '1.234,50 €'],
  ['de_DE@euro', 12.5, 'EUR', '12,50 €'],
  ['es_ES', 12.5, 'EUR', '12,50 €'],
  ['it_IT', 12.5, 'EUR', '12,50 €'],
  ['nl_NL', 12.5, 'EUR', '€ 12,50'],
  ['pt_PT', 12.5, 'EUR', '12,50 €'],
  ['en_GB', 1000, 'JPY', 'JP¥1,000'],
  ['en_GB', 1.5, 'BHD', 'BHD 1.500'],
  ['en_GB', -0.004, 'GBP', '£0.00'],
  ['en_GB', -0.006, 'GBP', '-£0.01'],
  ['it_IT', 0.5, null, '0,50'],
  ['en_GB', 12.5, undefined, '12.50'],
  ['en_GB', 12.5, 'gbp', '12.50'],
  ['en_GB', 12.5, 'XXX', '12.50'],
  ['sr__#Latn', 12.5, 'GBP', '£12.50'],
  [undefined, 12.5, 'GBP', '£12.50'],
])('on a device in %s, %d %s is %s', (localeId, amount, code, expected) => {
  expect(format(localeId, amount, code)).toBe(expected);
});

test.each([
  [2.125, '£2.13'],
  [1.005, '£1.01'],
  [-0.125, '-£0.13'],
])('an iPhone, which rounds halves to even, shows %d as others do', (amount, expected) => {
  const { NumberFormat } = Intl;
  const rounding = { roundingMode: 'halfEven' } as object;
  const native = jest
    .spyOn(Intl, 'NumberFormat')
    .mockImplementation((locale, options) => new NumberFormat(locale, { ...options, ...rounding }));
  // A locale of its own, since formats are kept.
  expect(format('en_IE', amount, 'GBP')).toBe(expected);
  native.mockRestore();
});

test('shows as many digits as asked for, with or without the symbol', () => {
  expect(format('en_GB', 12, 'GBP', false, 0)).toBe('£12');
  expect(format('de_DE', 12.5, 'EUR', true)).toBe('12,50');
});

test('knows the minor units', () => {
  expect(getCurrency('GBP')).toMatchObject({ symbol: '£', symbolMinor: 'p' });
  expect(getCurrency('???')).toEqual(getCurrency('GBP'));
  expect(convertCurrencyToMinorUnits(0.2, 'EUR')).toBeCloseTo(20);
  expect(convertCurrencyToMinorUnits(1.5, 'BHD')).toBeCloseTo(1500);
  expect(convertCurrencyToMinorUnits(30, 'JPY')).toBe(30);
  expect(convertCurrencyToMinorUnits(undefined)).toBeNaN();
});

test.each([
  ['en_GB', 0.235, 'GBP', false, '23.5p'],
  ['en_GB', '0.2', 'GBP', false, '20p'],
  ['en_GB', -0.015, 'GBP', false, '-1.5p'],
  ['en_GB', 0.235, 'GBP', true, '£0.24'],
  ['en_GB', 1.5, 'GBP', false, '£1.50'],
  ['de_DE', 0.235, 'GBP', false, '23,5p'],
  ['en_GB', 0.9, 'SEK', false, '90 öre'],
  ['en_GB', 30, 'JPY', false, 'JP¥30'],
  ['en_GB', 0.5, 'JPY', false, 'JP¥0.5'],
])(
  'on a device in %s the price %p in %s, major units forced: %p, is %s',
  (localeId, value, code, isForced, text) => {
    mockLocaleId = localeId;
    expect(formatPrice(value, code, isForced).replace('\u00a0', ' ')).toBe(text);
  },
);
