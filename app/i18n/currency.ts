import { APP_CONFIG } from '#/config/appConfig';
import { getDeviceLocale } from '#/platform/device';
import { getLanguageTag, getPrimaryLocale } from '#/platform/locales';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { currencies } from './currencies.generated';
import { translate } from './translator';

export type CurrencyInfo = {
  code: string;
  majorValueInMinorUnits: number;
  symbol: string;
  symbolMinor: string;
};

const ZERO_DECIMAL = 'BIF CLP DJF GNF JPY KMF KRW MGA PYG RWF UGX VND VUV XAF XOF XPF'.split(' ');

/** The currency of this code; the edition's own for a code that isn't known. */
export function getCurrency(code?: string | null): CurrencyInfo {
  const known = (code && safeObjectValue(currencies, code)) || undefined;
  const shownCode = known && code ? code : APP_CONFIG.CURRENCY;
  const { symbol, minor, minorUnits } = known ?? currencies[APP_CONFIG.CURRENCY];
  // Nobody pays in sen any more: the yen is its own smallest unit.
  if (ZERO_DECIMAL.includes(shownCode)) {
    return { code: shownCode, majorValueInMinorUnits: 1, symbol, symbolMinor: symbol || shownCode };
  }
  return {
    code: shownCode,
    majorValueInMinorUnits: minorUnits,
    symbol,
    symbolMinor: shownCode === 'EUR' ? translate('currency.centsShort') : minor,
  };
}

/** What stands where the server knows no figure: zero is one. */
export const UNKNOWN = '–';

export const isKnown = (value?: number | null): value is number =>
  typeof value === 'number' && !Number.isNaN(value);

/**
 * How all numbers and amounts are written: as the device's own locale has it, or the first preferred
 * one where its id is no language tag.
 */
function getNumberLocale() {
  const tag = getLanguageTag(getDeviceLocale());
  try {
    return tag ? Intl.getCanonicalLocales(tag)[0] : getPrimaryLocale().languageTag;
  } catch {
    return getPrimaryLocale().languageTag;
  }
}

const getFractionDigits = (code: string) =>
  Math.ceil(Math.log10(getCurrency(code).majorValueInMinorUnits));

/** Without a currency, an amount is a number like others: it would be false in any. */
const isCurrency = (code?: string | null): code is string => /^(?!XXX)[A-Z]{3}$/.test(code ?? '');

/** Long lists write hundreds of amounts, and making a format takes a phone a while. */
const formats = new Map<string, Intl.NumberFormat>();

export function getNumberFormat(options: Intl.NumberFormatOptions = {}) {
  const locale = getNumberLocale();
  const key = JSON.stringify([locale, options]);
  const format = formats.get(key) ?? new Intl.NumberFormat(locale, options);
  formats.set(key, format);
  return format;
}

/** Rounds halves away from zero, on the value as it is written: 0.35 gives 0.4. */
export function roundTo(digits: number, value: number) {
  const scale = 10 ** digits;
  const rounded = Math.round(Number((Math.abs(value) * scale).toPrecision(15))) / scale;
  return value < 0 ? -rounded : rounded;
}

/** Left to itself, an iPhone rounds halves to the even digit. */
function roundFor({ style, maximumFractionDigits = 3 }: Intl.NumberFormatOptions, value: number) {
  return roundTo(maximumFractionDigits + (style === 'percent' ? 2 : 0), value);
}

/** In the locale's form. What rounds to zero has no sign. */
export function formatNumber(value: number, options: Intl.NumberFormatOptions = {}) {
  if (Number.isNaN(value)) return UNKNOWN;
  const format = getNumberFormat(options);
  const text = format.format(roundFor(options, value));
  return value <= 0 && text === format.format(-0) ? format.format(0) : text;
}

export function formatCurrency(
  amount?: number | null,
  code?: string | null,
  isPlainDecimal = false,
  fractionDigits?: number,
) {
  if (!isKnown(amount)) return UNKNOWN;
  const hasCurrency = isCurrency(code);
  const digits = fractionDigits ?? (hasCurrency ? getFractionDigits(code) : 2);
  return formatNumber(amount, {
    ...(hasCurrency && !isPlainDecimal && { style: 'currency', currency: code }),
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });
}

export const convertCurrencyToMinorUnits = (
  amount?: number | string | null,
  code?: string | null,
) =>
  amount === undefined || amount === null
    ? Number.NaN
    : Number(amount) * getCurrency(code).majorValueInMinorUnits;

export const convertMinorUnitsToCurrency = (amount: number, code?: string | null) =>
  amount / getCurrency(code).majorValueInMinorUnits;

/** An amount in minor units: "25p", "23.5p" where it is no whole number, and "90 øre" in words. */
export function formatMinorUnits(
  amount: number,
  code?: string | null,
  fractionDigits = Number.isInteger(amount) ? 0 : 1,
) {
  const { code: shownCode, majorValueInMinorUnits, symbolMinor } = getCurrency(code);
  const isMajor = majorValueInMinorUnits === 1;
  const text = formatCurrency(amount, shownCode, !isMajor, fractionDigits);
  if (isMajor) return text;
  return `${text}${symbolMinor.length > 2 ? '\u00a0' : ''}${symbolMinor}`;
}

/** A price per unit of energy: "23.5p" below one pound, unless pounds are asked for. */
export function formatPrice(value: number | string, code?: string | null, isMajorForced = false) {
  const amount = Number.parseFloat(String(value));
  const currency = getCurrency(code).code;
  if (!isKnown(amount) || amount >= 1 || isMajorForced) return formatCurrency(amount, currency);
  const minor = convertCurrencyToMinorUnits(amount, currency);
  return formatMinorUnits(roundTo(1, minor), currency);
}
