import type { Edition } from './types';

/** What all American editions share. */
export const american = {
  CURRENCY: 'USD',
  MEASUREMENT_SYSTEM: 'imperial',
  // The second part of the id is the edition's country.
  OAUTH_CLIENT_ID: process.env.EXPO_PUBLIC_OAUTH_CLIENT_ID || 'app.us.orvane.example',
  REGISTRATION_COUNTRY_CODE_LOCK: 'US',
} satisfies Partial<Edition>;
