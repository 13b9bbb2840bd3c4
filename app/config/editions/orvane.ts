import { SITE_URL } from '#/config/build';
import { OnboardingStep, SettingsItem } from '#/config/enumerations';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { baseOnboardingSteps, closingSections, helpSection } from './base';
import type { Edition, OnboardingStepsMapping } from './types';

/** Our own brand, with most of what the app can do. */
export const edition: Edition = {
  APP_ID: 'Orvane',
  APP_NAME: 'Orvane',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000001',
  ADD_CAR_ENABLED: true,
  CHARGE_LIMIT_ENABLED_IN_DEMO_MODE: true,
  CHARGE_SESSION_EXPORT: true,
  CHARGER_LOCK: true,
  CHARGER_SECURITY_LOGS: true,
  ENERGY_PRICE_GUARANTEE_HELP_URL: `${SITE_URL}/help/energy-price-guarantee`,
  FF_IN_PARTNERSHIP_FEATURES: true,
  INTEGRATION_CAR_URL: `${SITE_URL}/cars`,
  INVERTERS_BATTERIES_ENABLED: false,
  INVITE_FRIEND_CODE_ENTRY_SCREEN: AppStackRouteNames.Register,
  INVITE_FRIEND_ENABLED: true,
  IS_CORE_APP: true,
  MULTIPLE_CARS_ENABLED: true,
  ONBOARDING: [
    OnboardingStep.LocationSetup,
    OnboardingStep.CarSetup,
    OnboardingStep.ChargerSetup,
    OnboardingStep.TariffSetup,
  ],
  PICTURES: {
    appIconDark: require('../../../assets/images/orvane/alternateIcons/orvane-darkMode.png'),
    appIconDefault: require('../../../assets/images/orvane/alternateIcons/orvane-default.png'),
    appIconOriginal: require('../../../assets/images/orvane/alternateIcons/orvane-classic.png'),
    appIconPride: require('../../../assets/images/orvane/alternateIcons/orvane-pride.png'),
  },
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
        SettingsItem.InviteAFriend,
      ],
    },
    helpSection,
    ...closingSections(),
  ],
  SHOULD_REQUEST_ATT_FLAG: true,
  SHOW_NEW_ADDRESS_CAPTURE: true,
  SMART_SCHEDULE: true,
  SOLAR_SMART_CHARGING_BLOG_URL: `${SITE_URL}/blog/charging-with-solar`,
  SUNPOWER_AUTH_URL: `${SITE_URL}/partner-sign-in?RelayState=InAppBrowser`,
  TRICKLE_CHARGE: true,
  UK_GOVERNMENT_URL: `${SITE_URL}/help/energy-bills-support`,
  USE_NEW_PROGRAM_PARTNER_INFO_SCREEN: false,
  VEHICLE_OFFLINE_URL: `${SITE_URL}/help/car-connection`,
  getTabs: (showIncentives) => [
    TabRouteNames.Dashboard,
    TabRouteNames.Smart,
    TabRouteNames.Stats,
    showIncentives ? TabRouteNames.Incentives : TabRouteNames.Rewards,
  ],
};

export const ONBOARDING_STEPS_MAPPING: OnboardingStepsMapping = {
  ...baseOnboardingSteps,
  [OnboardingStep.LocationSetup]: AppStackRouteNames.AddressCaptureOnboarding,
};
