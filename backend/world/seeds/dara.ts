/*
 * Builds an American user with an address and one billing account, but no car or charger.
 */
import { billingAccount, makeUser } from './make.ts';

/**
 * The billing account is listed but not selected. Consent to the terms must be denied here,
 * because newUser grants it by default.
 */
export const makeDara = (now: number) =>
  makeUser(['Dara', 'Finch'], now, {
    profile: {
      legal_country: 'US',
      timezone: 4,
      timezone_name: 'US/Eastern',
      terms_consent: false,
      passwordless_account: true,
      toggle_features: ['SHOW_ONBOARDING_MAP'],
    },
    address: {
      address1: '88 Orchard Street',
      address2: '',
      city: 'Albany',
      country_code: 'US',
      postal_code: '12207',
      state: 'NY',
    },
    billingAccounts: {
      accounts: [
        billingAccount('1000300088', {
          street: '88 Orchard Street',
          city: 'Albany',
          state: 'NY',
          zip: '12207',
        }),
      ],
      selected_account_number: null,
    },
  });
