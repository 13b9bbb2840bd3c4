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

function getFractionDigits(code: string) {
  if (ZERO_DECIMAL.includes(code)) return 0;
  return Math.ceil(Math.log10(getCurrency(code).majorValueInMinorUnits));
}

/** Long lists write hundreds of amounts, and making a format takes a phone a while. */
const formats = new Map<string, Intl.NumberFormat>();

export function getNumberFormat(options: Intl.NumberFormatOptions = {}) {
  const locale = getNumberLocale();
  const key = JSON.stringify([locale, options]);
  const format = formats.get(key) ?? new Intl.NumberFormat(locale, options);
  formats.set(key, format);
  return format;
}

/** In the locale's form. What rounds to zero has no sign. */
export function formatNumber(value: number, options?: Intl.NumberFormatOptions) {
  if (Number.isNaN(value)) return UNKNOWN;
  const format = getNumberFormat(options);
  const text = format.format(value);
  return value <= 0 && text === format.format(-0) ? format.format(0) : text;
}

export function formatCurrency(
  amount?: number | null,
  code: string | null = APP_CONFIG.CURRENCY,
  isPlainDecimal = false,
  fractionDigits?: number,
) {
  if (!isKnown(amount)) return UNKNOWN;
  if (!code || !/^[A-Z]{3}$/.test(code)) return String(amount);
  const digits = fractionDigits ?? getFractionDigits(code);
  return formatNumber(amount, {
    ...(isPlainDecimal ? {} : { style: 'currency', currency: code }),
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });
}

export const convertCurrencyToMinorUnits = (
  amount?: number | string | null,
  code: string = APP_CONFIG.CURRENCY,
) =>
  amount === undefined || amount === null
    ? Number.NaN
    : Number(amount) * getCurrency(code).majorValueInMinorUnits;

/** An amount in minor units: "25p", or "23.5p" where it is no whole number. */
export function formatMinorUnits(
  amount: number,
  code?: string | null,
  fractionDigits = Number.isInteger(amount) ? 0 : 1,
) {
  const currency = getCurrency(code);
  return `${formatCurrency(amount, currency.code, true, fractionDigits)}${currency.symbolMinor}`;
}

/** A price per unit of energy: "23.5p" below one pound, unless pounds are asked for. */
export function formatPrice(value: number | string, code?: string | null, isMajorForced = false) {
  const amount = Number.parseFloat(String(value));
  const currency = getCurrency(code).code;
  if (!isKnown(amount) || amount >= 1 || isMajorForced) return formatCurrency(amount, currency);
  const minor = convertCurrencyToMinorUnits(amount, currency);
  return formatMinorUnits(Math.round(minor * 10) / 10, currency);
}
