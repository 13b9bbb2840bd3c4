// A meter's address in the server's words and in those of the form.
import { PRIVACY_CONSENT_COUNTRY, PRIVACY_CONSENT_TYPE } from '#/config/enumerations';
import { safeObjectValue } from '#/utils/safeObjectValue';
import type { Consent, ConsentAddress, MeterRecord, PrivacyConsentRequest } from './types';

const CONSENT_METER_KEYS = {
  Line1: 'first_line_address',
  Line2: 'second_line_address',
  City: 'city',
  State: 'state',
  Postcode: 'postal_code',
  Zipcode: 'postal_code',
} as const;

/** The address that the server knows, without what is empty; null when nothing is left. */
export function getKnownConsentAddress(
  stored: MeterRecord | null | undefined,
  consentType: PRIVACY_CONSENT_TYPE,
): ConsentAddress | null {
  const meter: MeterRecord = stored ?? {};
  const isTexan = consentType === PRIVACY_CONSENT_TYPE.TEXAS;
  const address: ConsentAddress = {
    City: meter.city,
    Line1: meter.first_line_address,
    Line2: meter.second_line_address,
    Postcode: isTexan ? '' : meter.postal_code,
    State: meter.state,
    Zipcode: isTexan ? meter.postal_code : '',
  };
  const known = Object.entries(address).filter(([, value]) => value);
  return known.length > 0 ? Object.fromEntries(known) : null;
}

/** The address as one text, each part on a line of its own. */
export const getConsentAddressAsString = (address: ConsentAddress, separator = '\n') =>
  Object.values(address).join(separator);

/** The consent as the server takes it. */
export function formatConsentToPayload({
  consent_type,
  meter,
  user,
}: Consent): PrivacyConsentRequest {
  const typed = Object.entries(meter).map(([field, value]) => [
    safeObjectValue(CONSENT_METER_KEYS, field) ?? field,
    value,
  ]);
  return {
    consent_type,
    meter: {
      country: PRIVACY_CONSENT_COUNTRY[consent_type],
      postal_code: '',
      ...Object.fromEntries(typed),
    },
    user,
  };
}
