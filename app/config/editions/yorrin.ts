import { SettingsItem } from '#/config/enumerations';
import { baseOnboardingSteps, closingSections, helpSection, sitePage } from './base';
import type { Edition } from './types';

/** A fleet's edition: it shows what was charged, the fleet itself steers the charging. */
export const edition: Edition = {
  APP_ID: 'yorrin',
  APP_NAME: 'Yorrin Drive',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000004',
  CHARGE_SESSION_EXPORT: true,
  CLIENT_POLICY_URL: sitePage('yorrin/policy'),
  DEMO_MODE: false,
  EMAIL_SUPPORT: 'drive@yorrin.example',
  MARKETING_EMAIL_SUBSCRIPTION: false,
  READ_ONLY: true,
  SETTINGS_ITEMS: [
    {
      data: [
        SettingsItem.CarSettings,
        SettingsItem.ChargerSettings,
        SettingsItem.ChargingLocation,
        SettingsItem.Tariff,
        SettingsItem.Account,
        SettingsItem.PushNotifications,
      ],
    },
    helpSection,
    ...closingSections(),
  ],
  THEME: 'YorrinTheme',
};

export const ONBOARDING_STEPS_MAPPING = baseOnboardingSteps;
