// Phone numbers as people type them, read for the device's country.
import {
  type CountryCode,
  getCountryCallingCode,
  isSupportedCountry,
  isValidPhoneNumber as isValid,
  parsePhoneNumberFromString,
  validatePhoneNumberLength,
} from 'libphonenumber-js/min';
import { getDeviceCountryCode } from '#/platform/locales';

function getRegion(): CountryCode | undefined {
  const code = getDeviceCountryCode();
  return isSupportedCountry(code) ? code : undefined;
}

export const isValidPhoneNumber = (text: string) => text !== '' && isValid(text, getRegion());

export const isValidPhoneNumberLength = (text: string) =>
  text !== '' && validatePhoneNumberLength(text, getRegion()) === undefined;

const parse = (text: string) =>
  isValidPhoneNumberLength(text) ? parsePhoneNumberFromString(text, getRegion()) : undefined;

/** "(202) 555-0123" at home; abroad the number keeps its country, or it would be read as another. */
export function formatPhoneNumber(text?: string | null) {
  if (!text) return undefined;
  const number = parse(text);
  if (!number) return text;
  const region = getRegion();
  const isLocal = region && number.countryCallingCode === getCountryCallingCode(region);
  return isLocal ? number.formatNational() : number.formatInternational();
}

/** "+12025550123", or nothing where the text is no number. */
export const unformatPhoneNumber = (text: string): string | undefined => parse(text)?.number;
