import { OnboardingStep, SettingsItem } from '#/config/enumerations';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { baseOnboardingSteps, closingSections, helpSection, sitePage } from './base';
import type { Edition, OnboardingStepsMapping } from './types';

/** A Dutch motoring club: its members see what they charge and earn points, nothing steers it. */
export const edition: Edition = {
  APP_ID: 'drusk',
  APP_NAME: 'Drusk',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000002',
  CHARGE_SESSION_EXPORT: true,
  CLIENT_POLICY_URL: sitePage('drusk/policy'),
  CURRENCY: 'EUR',
  // The test drive shows how smart charging is steered.
  DEMO_MODE: false,
  EMAIL_BILLS: 'rekeningen@drusk.example',
  EMAIL_SUPPORT: 'laden@drusk.example',
  READ_ONLY: true,
  REGISTRATION_COUNTRY_CODE_LOCK: 'NL',
  SETTINGS_ITEMS: [
    {
      data: [
        SettingsItem.CarSettings,
        SettingsItem.ChargerSettings,
        SettingsItem.ChargingLocation,
        SettingsItem.Tariff,
        SettingsItem.Account,
        SettingsItem.Preferences,
        SettingsItem.PushNotifications,
      ],
    },
    helpSection,
    ...closingSections(),
  ],
  SHOW_NEW_ADDRESS_CAPTURE: true,
  THEME: 'DruskTheme',
  getTabs: () => [
    TabRouteNames.Dashboard,
    TabRouteNames.Stats,
    TabRouteNames.Rewards,
    TabRouteNames.Settings,
  ],
};

export const ONBOARDING_STEPS_MAPPING: OnboardingStepsMapping = {
  ...baseOnboardingSteps,
  [OnboardingStep.LocationSetup]: AppStackRouteNames.AddressCaptureOnboarding,
};
