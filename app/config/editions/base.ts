import { getBaseApiUrl, getDeveloperMenuEnabled, SITE_URL } from '#/config/build';
import { OnboardingStep, SettingsItem } from '#/config/enumerations';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import type { BaseConfig, OnboardingStepsMapping, SettingsSection } from './types';

/** A page that the app shows in its own frame, so without the site's header. */
export const sitePage = (path: string) => `${SITE_URL}/${path}?header=false`;

export const baseConfig: BaseConfig = {
  AVO_KEYS: {
    prod: process.env.EXPO_PUBLIC_ANALYTICS_KEY || '',
    staging: process.env.EXPO_PUBLIC_ANALYTICS_KEY_STAGING || '',
  },
  CHARGEPOINT_AUTHORIZATION_URL: `${SITE_URL}/chargepoint/authorise`,
  CHARGEPOINT_SUPPORT_URL: sitePage('help/chargepoint'),
  CHARGER_DATA_INCORRECT_URL: sitePage('help/wrong-charger'),
  CHARGER_ONBOARDING_INFO_URL: sitePage('help/supported-cars-and-chargers'),
  CHARGER_VEHICLE_OFFLINE_FAQ: sitePage('help/offline'),
  CURRENCY: 'GBP',
  DEMO_MODE: true,
  EASEE_API_URL: process.env.EXPO_PUBLIC_EASEE_API_URL || `${getBaseApiUrl()}/easee/api/`,
  EASEE_PARTNER_ID: 51,
  EMAIL_BILLS: 'bills@orvane.example',
  EMAIL_SUPPORT: 'support@orvane.example',
  ENERGY_SUPPLIERS_URL: sitePage('help/energy-suppliers'),
  FAQS_URL: sitePage('help'),
  FF_CARBON_SAVINGS: false,
  GENERIC_OCPP_LANDING_URL: `${getBaseApiUrl()}/evse-onboarding/generic-ocpp/progress-view`,
  IMPRINT_URL: sitePage('legal/imprint'),
  INTELLIGENT_TARIFF_FAQ_URL: `${SITE_URL}/help/intelligent-tariffs`,
  INTERNAL_URL_SCHEME: 'Orvane://',
  INVITE_FRIEND_URL: `${SITE_URL}/invite`,
  LOSING_OUT_FLAT_RATE_URL: sitePage('help/flat-rate'),
  MEASUREMENT_SYSTEM: 'metric',
  OAUTH_CLIENT_ID: process.env.EXPO_PUBLIC_OAUTH_CLIENT_ID || 'app.orvane.example',
  OCPP_SERVER_URL: process.env.EXPO_PUBLIC_OCPP_SERVER_URL || 'wss://ocpp.orvane.example',
  ONBOARDING: [
    OnboardingStep.CarSetup,
    OnboardingStep.ChargerSetup,
    OnboardingStep.LocationSetup,
    OnboardingStep.TariffSetup,
  ],
  PRIVACY_HELP_URL: sitePage('help/your-data'),
  PRIVACY_POLICY_DATA_SHARING_URL: `${sitePage('legal/privacy')}#section-6`,
  PRIVACY_POLICY_URL: { default: sitePage('legal/privacy'), DE: sitePage('legal/privacy-de') },
  READ_ONLY: false,
  REDUCE_CARBON_EMISSIONS_BULLET_POINT: false,
  SMART_CHARGING_ALGORITHM_URL: sitePage('help/how-smart-charging-works'),
  SMART_CHARGING_URL: sitePage('blog/smart-charging'),
  SMARTENIT_INSTRUCTIONS_URL: sitePage('help/smartenit'),
  SOLAR_INFO_URL: `${getBaseApiUrl()}/redirect/solar-help`,
  TARIFF_NOT_SUPPORTED_URL: sitePage('help/tariff-not-supported'),
  TERMS_CONDITIONS_URL: { default: sitePage('legal/terms'), DE: sitePage('legal/terms-de') },
  THEME: 'OrvaneTheme',
  UPDATE_TARIFF_ENABLED: true,
  WALLBOX_SUPPORT_URL: `${SITE_URL}/help/wallbox`,
  ZAPTEC_SUPPORT_URL: `${SITE_URL}/help/zaptec`,
  getTabs: () => [TabRouteNames.Dashboard, TabRouteNames.Stats, TabRouteNames.Settings],
};

export const baseOnboardingSteps: OnboardingStepsMapping = {
  [OnboardingStep.CarSetup]: AppStackRouteNames.EVSetup,
  [OnboardingStep.LocationSetup]: AppStackRouteNames.LocationSearch,
  [OnboardingStep.ChargerSetup]: AppStackRouteNames.HowYouChargeAtHome,
  [OnboardingStep.TariffSetup]: AppStackRouteNames.EnergySetup,
};

/** The settings list's legal rows, and the developer's where the build has them. */
export function closingSections(): SettingsSection[] {
  const legal: SettingsSection = {
    title: 'Legal',
    data: [SettingsItem.Impress, SettingsItem.TermsAndConditions, SettingsItem.PrivacyPolicy],
  };
  const developer: SettingsSection = {
    title: 'accountScreen.developer.title',
    data: [SettingsItem.DeveloperMenu],
  };
  return getDeveloperMenuEnabled() ? [legal, developer] : [legal];
}

export const helpSection: SettingsSection = {
  title: 'accountScreen.aboutSectionTitle',
  data: [SettingsItem.HelpAndFAQs, SettingsItem.ChatToUs, SettingsItem.EmailUs],
};
