import { SettingsItem } from '#/config/enumerations';
import { TabRouteNames } from '#/navigation/routeNames';
import { baseOnboardingSteps, closingSections, helpSection, sitePage } from './base';
import type { Edition } from './types';

/** A car maker's edition: one car, no rewards, several countries of the euro zone. */
export const edition: Edition = {
  APP_ID: 'pellan',
  APP_NAME: 'Pellan Smart Charging',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000003',
  CAN_SKIP_TARIFF_SETUP: true,
  CLIENT_POLICY_URL: sitePage('pellan/policy'),
  CURRENCY: 'EUR',
  EMAIL_SUPPORT: 'charging@pellan.example',
  SETTINGS_ITEMS: [
    {
      data: [
        SettingsItem.CarSettings,
        SettingsItem.ChargerSettings,
        SettingsItem.ChargingLocation,
        SettingsItem.Tariff,
        SettingsItem.Solar,
        SettingsItem.Account,
        SettingsItem.Preferences,
        SettingsItem.PushNotifications,
      ],
    },
    helpSection,
    ...closingSections(),
  ],
  SMART_SCHEDULE: true,
  THEME: 'PellanTheme',
  getTabs: () => [
    TabRouteNames.Dashboard,
    TabRouteNames.Smart,
    TabRouteNames.Stats,
    TabRouteNames.Settings,
  ],
};

export const ONBOARDING_STEPS_MAPPING = baseOnboardingSteps;
