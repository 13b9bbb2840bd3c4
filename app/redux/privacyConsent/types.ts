import type { PRIVACY_CONSENT_TYPE } from '#/config/enumerations';
import type { AddressField } from '#/utils/validators';

/** The address of a meter as the server writes it. */
export type MeterRecord = {
  first_line_address?: string;
  second_line_address?: string;
  city?: string;
  state?: string;
  postal_code?: string;
};

/** What the server knows of the user's meter. */
export type PrivacyConsentKnownData = { name?: { name?: string }; meter?: MeterRecord | null };

/** The address of a meter as it is typed. The order of its keys is the order on the screen. */
export type ConsentAddress = Partial<Record<AddressField, string>>;

export type Consent = {
  consent_type: PRIVACY_CONSENT_TYPE;
  meter: ConsentAddress;
  user: { name?: string };
};

export type PrivacyConsentRequest = Omit<Consent, 'meter'> & {
  meter: MeterRecord & { country: string };
};
