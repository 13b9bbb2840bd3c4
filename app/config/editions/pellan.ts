import { SettingsItem } from '#/config/enumerations';
import { american } from './american';
import { sitePage } from './base';
import { energyProvider, energyProviderSteps } from './energyProvider';
import type { Edition, SettingsSection } from './types';

/** The units of measure, its only preference, are for carbon. */
const withoutUnits = (section: SettingsSection): SettingsSection => ({
  ...section,
  data: section.data.filter((item) => item !== SettingsItem.Preferences),
});

/** An American energy provider whose electricity is free of carbon, whenever a car charges. */
export const edition: Edition = {
  ...american,
  ...energyProvider,
  APP_ID: 'pellan',
  APP_NAME: 'Pellan',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000003',
  CLIENT_POLICY_URL: sitePage('pellan/policy'),
  EMAIL_SUPPORT: 'ev@pellan.example',
  ENERGY_SUPPLIER: { prod: 'supplier-pellan', staging: 'supplier-pellan' },
  HIDE_GREEN: true,
  SETTINGS_ITEMS: energyProvider.SETTINGS_ITEMS.map(withoutUnits),
  SUPPLIER: 'pellan',
  THEME: 'PellanTheme',
};

export const ONBOARDING_STEPS_MAPPING = energyProviderSteps;
