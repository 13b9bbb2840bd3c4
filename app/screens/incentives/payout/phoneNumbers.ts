// Phone numbers as people type them.
import {
  isValidPhoneNumber as isValid,
  parsePhoneNumberFromString,
  validatePhoneNumberLength,
} from 'libphonenumber-js/min';

/** Venmo is American, whatever country the phone is set to. */
const REGION = 'US';

export const isValidPhoneNumber = (text: string) => text !== '' && isValid(text, REGION);

export const isValidPhoneNumberLength = (text: string) =>
  text !== '' && validatePhoneNumberLength(text, REGION) === undefined;

const parse = (text: string) =>
  isValidPhoneNumberLength(text) ? parsePhoneNumberFromString(text, REGION) : undefined;

/** "(202) 555-0123" at home; abroad the number keeps its country, or it would be read as another. */
export function formatPhoneNumber(text?: string | null) {
  if (!text) return undefined;
  const number = parse(text);
  if (!number) return text;
  return number.countryCallingCode === '1' ? number.formatNational() : number.formatInternational();
}

/** "+12025550123", or nothing where the text is no number. */
export const unformatPhoneNumber = (text: string): string | undefined => parse(text)?.number;
