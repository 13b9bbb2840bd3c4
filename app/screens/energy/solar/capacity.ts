import {
  convertLocalisedStringToNumber,
  convertNumberToLocalisedString,
  formatWithUnit,
  toPlainDigits,
} from '#/i18n/formats';
import { translate } from '#/i18n/translator';

const MIN_KW = 1;
const MAX_KW = 50;

const SEPARATOR_AT_END = /[.,]$/;

/** Keeps digits and separators, of which only the first can still be typed. */
export function removeExcessSymbolsFromNumberInput(text: string) {
  const kept = toPlainDigits(text).replace(/[^0-9.,]/g, '');
  const separators = kept.replace(/[0-9]/g, '').length;
  return separators > 1 ? kept.replace(SEPARATOR_AT_END, '') : kept;
}

/**
 * No size has thousands, so either mark stands for the decimals: some keyboards offer only one of
 * them, which needn't be the locale's.
 */
function readSize(text: string) {
  const decimal = convertNumberToLocalisedString(0.5)[1];
  return convertLocalisedStringToNumber(text.replace(/[.,]/, decimal));
}

/**
 * Corrects the size of the panels while it is typed: 1 to 50 kW, with one decimal. A zero after the
 * mark stays: without it, the next digit would make 95 of 9.05.
 */
export function formatInputOnChange(text: string) {
  const kept = removeExcessSymbolsFromNumberInput(text);
  const value = readSize(kept);
  // A zero begins "0.8", which would else become 1.8.
  if (!value || SEPARATOR_AT_END.test(kept)) return kept;
  const within = Math.min(Math.max(value, MIN_KW), MAX_KW);
  return convertNumberToLocalisedString(within, 1, /[.,]/.test(kept) ? 1 : 0);
}

/** The size that was typed, if it can be saved. */
export function readCapacity(text: string) {
  const value = readSize(text);
  return value >= MIN_KW && value <= MAX_KW ? value : undefined;
}

export const formatCapacity = (kW?: number | null) =>
  formatWithUnit(kW, translate('unit.KW_PEAK'), 2);
