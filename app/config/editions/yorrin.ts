import { american } from './american';
import { sitePage } from './base';
import { energyProvider, energyProviderSteps } from './energyProvider';
import type { Edition } from './types';

/** An American energy provider with many solar roofs, whose owners store their energy at home. */
export const edition: Edition = {
  ...american,
  ...energyProvider,
  APP_ID: 'yorrin',
  APP_NAME: 'Yorrin',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000004',
  CHARGE_SESSION_EXPORT: true,
  CLIENT_POLICY_URL: sitePage('yorrin/policy'),
  EMAIL_SUPPORT: 'ev@yorrin.example',
  ENERGY_SUPPLIER: { prod: 'supplier-yorrin', staging: 'supplier-yorrin' },
  INVERTERS_BATTERIES_ENABLED: true,
  MARKETING_EMAIL_SUBSCRIPTION: false,
  SUPPLIER: 'yorrin',
  THEME: 'YorrinTheme',
};

export const ONBOARDING_STEPS_MAPPING = energyProviderSteps;
