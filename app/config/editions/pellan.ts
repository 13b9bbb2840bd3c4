import { sitePage } from './base';
import { energyProvider, energyProviderSteps } from './energyProvider';
import type { Edition } from './types';

/** An American energy provider whose electricity is free of carbon. */
export const edition: Edition = {
  ...energyProvider,
  APP_ID: 'pellan',
  APP_NAME: 'Pellan',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000003',
  CLIENT_POLICY_URL: sitePage('pellan/policy'),
  EMAIL_SUPPORT: 'ev@pellan.example',
  ENERGY_SUPPLIER: { prod: 'supplier-pellan', staging: 'supplier-pellan' },
  FF_ZERO_CARBON: true,
  SUPPLIER: 'pellan',
  THEME: 'PellanTheme',
};

export const ONBOARDING_STEPS_MAPPING = energyProviderSteps;
