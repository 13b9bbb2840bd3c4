import { SITE_URL } from '#/config/build';
import { SettingsItem } from '#/config/enumerations';
import { TabRouteNames } from '#/navigation/routeNames';
import { baseOnboardingSteps, closingSections, helpSection } from './base';
import type { Edition } from './types';

/** A British energy supplier's edition: its customers charge on its own tariffs. */
export const edition: Edition = {
  APP_ID: 'drusk',
  APP_NAME: 'Drusk Charge',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000002',
  CHARGE_SESSION_EXPORT: true,
  CLIENT_POLICY_URL: `${SITE_URL}/drusk/policy`,
  EMAIL_BILLS: 'bills@drusk.example',
  EMAIL_SUPPORT: 'ev@drusk.example',
  ENERGY_SUPPLIER: { prod: 'drusk', staging: 'drusk' },
  MARKETING_EMAIL_SUBSCRIPTION: false,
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
  SMART_SCHEDULE: true,
  THEME: 'DruskTheme',
  UPDATE_TARIFF_ENABLED: false,
  getTabs: () => [
    TabRouteNames.Dashboard,
    TabRouteNames.Smart,
    TabRouteNames.Stats,
    TabRouteNames.Settings,
  ],
};

export const ONBOARDING_STEPS_MAPPING = baseOnboardingSteps;
