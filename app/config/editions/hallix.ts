import { OnboardingStep, SettingsItem } from '#/config/enumerations';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { american } from './american';
import { baseOnboardingSteps, closingSections, helpSection, sitePage } from './base';
import type { Edition, OnboardingStepsMapping } from './types';

/** What the American utility's two editions share. */
export const hallix: Omit<Edition, 'APP_ID' | 'APPLE_APP_ID'> = {
  ...american,
  APP_NAME: 'Hallix',
  BILL_CREDITS_INCENTIVE: true,
  CLIENT_POLICY_URL: sitePage('hallix/policy'),
  CLIENT_PROGRAM_URL: sitePage('hallix/program'),
  DEMO_MODE: false,
  ELIGIBILITY_URL: sitePage('hallix/eligibility'),
  EMAIL_SUPPORT: 'ev@hallix.example',
  HIDE_GREEN: true,
  HIDE_SIGNUP_EMAIL_TOOLTIP: true,
  PICTURES: {
    utilityLogo: require('../../../assets/images/hallix/logo/LogoNavBar.png'),
  },
  SETTINGS_ITEMS: [
    {
      data: [
        SettingsItem.CarSettings,
        SettingsItem.ChargerSettings,
        SettingsItem.ChargingLocation,
        SettingsItem.Tier,
        SettingsItem.BillingAccounts,
        SettingsItem.ProgramParticipationAgreement,
        SettingsItem.Account,
        SettingsItem.PushNotifications,
      ],
    },
    helpSection,
    ...closingSections(),
  ],
  SHOW_NEW_ADDRESS_CAPTURE: true,
  SMART_SCHEDULE: true,
  THEME: 'HallixTheme',
  USE_NEW_PROGRAM_PARTNER_INFO_SCREEN: true,
};

export const hallixSteps: OnboardingStepsMapping = {
  ...baseOnboardingSteps,
  [OnboardingStep.LocationSetup]: AppStackRouteNames.AddressCaptureOnboarding,
};
