// What every form asks of its fields. They judge a text as it was typed: nothing is trimmed.
import { PRIVACY_CONSENT_TYPE } from '#/config/enumerations';
import { safeObjectValue } from './safeObjectValue';

/** The one e-mail rule of the app: that of browsers, but the host has a dot. */
export const EMAIL_PATTERN =
  /^[a-zA-Z0-9.!#$%&'*+/=?^_`{|}~-]+@[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?(?:\.[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?)+$/;

export const MIN_PASSWORD_LENGTH = 8;
const MIN_ACCOUNT_NUMBER_LENGTH = 10;

/** A vehicle identification number; its letters never look like digits. */
const VIN_PATTERN = /^[A-HJ-NPR-Z\d]{17}$/i;

export const validateEmail = (text: string) => EMAIL_PATTERN.test(text);
export const validatePassword = (text: string) => text.length >= MIN_PASSWORD_LENGTH;
export const passwordsMatch = (first: string, second: string) => first === second;
export const validateName = (text?: string | null) => Boolean(text);
/** The number of an account with an energy supplier. */
export const validateAccountNumber = (text: string) => text.length >= MIN_ACCOUNT_NUMBER_LENGTH;
export const isVINValid = (value: unknown) => typeof value === 'string' && VIN_PATTERN.test(value);

type ErrorValue = string | { userMessage?: string; message?: string } | null | undefined;

/** What an error banner says of this error. */
export function getErrorMessage(error: ErrorValue): string {
  if (!error || typeof error === 'string') return error || '';
  return error.userMessage || error.message || '';
}

/** The same where only words that were written for the user may show. */
export const getUserErrorMessage = (error?: { userMessage?: string } | null) =>
  error?.userMessage || '';

/** The fields of a meter's address. */
export const ADDRESS_FIELDS = {
  CITY: 'City',
  COUNTRY: 'Country',
  LINE1: 'Line1',
  LINE2: 'Line2',
  POSTCODE: 'Postcode',
  STATE: 'State',
  ZIPCODE: 'Zipcode',
} as const;
export type AddressField = (typeof ADDRESS_FIELDS)[keyof typeof ADDRESS_FIELDS];

type AddressForm = { fields: AddressField[]; required: AddressField[] };

/** What each kind of consent asks of the address, in the form's order. */
export const COUNTRY_ADDRESS: Record<PRIVACY_CONSENT_TYPE, AddressForm> = {
  [PRIVACY_CONSENT_TYPE.UK]: {
    fields: ['Line1', 'Line2', 'City', 'Postcode'],
    required: ['Line1', 'Postcode'],
  },
  [PRIVACY_CONSENT_TYPE.TEXAS]: {
    fields: ['Line1', 'Line2', 'City', 'State', 'Zipcode'],
    required: ['Line1', 'State', 'Zipcode'],
  },
};

export const getInputFields = (consentType?: number | null): AddressForm =>
  safeObjectValue(COUNTRY_ADDRESS, consentType ?? PRIVACY_CONSENT_TYPE.UK) ??
  COUNTRY_ADDRESS[PRIVACY_CONSENT_TYPE.UK];

type FieldValue = string | null | undefined;
type AddressRules = Partial<Record<AddressField, (value: FieldValue) => boolean>>;

const hasLength = (length: number) => (value: FieldValue) => (value?.length ?? 0) >= length;

/** A field without a rule is always valid. */
export const addressFieldValidator: AddressRules = {
  Line1: hasLength(1),
  Postcode: hasLength(5),
  Zipcode: hasLength(5),
  State: (value) => value !== undefined && value !== null,
};

/** Whether the address will do, and which fields won't; null when there is nothing to judge. */
export function isAddressValid(
  address: Partial<Record<AddressField, FieldValue>> | null = {},
  required?: readonly AddressField[],
  rules = addressFieldValidator,
): [isValid: boolean | null, invalid: AddressField[]] {
  if (!address || !required?.length) return [null, []];
  const invalid = required.filter((field) => rules[field]?.(address[field]) === false);
  return [invalid.length === 0, invalid];
}
