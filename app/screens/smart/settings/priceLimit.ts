import { roundTo } from '#/i18n/currency';
import { convertNumberToLocalisedString, toPlainDigits } from '#/i18n/formats';

/** Prices in minor units per kWh. */
export type PriceRange = { lowest: number; highest: number };

/** The whole numbers strictly between the tariff's prices: at its ends a limit would do nothing. */
export const getPriceRange = (min: number, max: number): PriceRange => ({
  lowest: Math.floor(min) + 1,
  highest: Math.ceil(max) - 1,
});

/** Whoever types 0.18 means euros, not cents; a range that begins below zero would let it pass. */
export const isInRange = (value: number, { lowest, highest }: PriceRange) =>
  value >= lowest && value <= highest && (value === 0 || Math.abs(value) >= 1);

/** What has been typed, with a comma or a point in every language. An empty field is no price. */
export const readPrice = (text: string) =>
  text.trim() === '' ? Number.NaN : Number(toPlainDigits(text).replace(',', '.'));

/** A price as the field shows it. */
export const writePrice = (value: number) => convertNumberToLocalisedString(value, 2);

/** The typed price within the range, with two decimals and the separator that was typed. */
export function normalisePrice(text: string, { lowest, highest }: PriceRange) {
  const value = roundTo(2, Math.min(Math.max(readPrice(text), lowest), highest));
  return { value, text: text.includes(',') ? String(value).replace('.', ',') : String(value) };
}
