import { SettingsItem } from '#/config/enumerations';
import { TabRouteNames } from '#/navigation/routeNames';
import { baseOnboardingSteps, closingSections, helpSection, sitePage } from './base';
import type { Edition } from './types';

/** A British supplier of zero-carbon electricity: its customers charge on its own tariffs. */
export const edition: Edition = {
  APP_ID: 'drusk',
  APP_NAME: 'Drusk Charge',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000002',
  CHARGE_SESSION_EXPORT: true,
  CLIENT_POLICY_URL: sitePage('drusk/policy'),
  EMAIL_BILLS: 'bills@drusk.example',
  EMAIL_SUPPORT: 'ev@drusk.example',
  ENERGY_SUPPLIER: { prod: 'supplier-1', staging: 'supplier-1' },
  FF_ZERO_CARBON: true,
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
