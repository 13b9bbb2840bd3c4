import { OnboardingStep, SettingsItem } from '#/config/enumerations';
import { closingSections, helpSection, sitePage } from './base';
import type { Edition } from './types';

/** What the American utility's two editions share. */
export const hallix: Omit<Edition, 'APP_ID' | 'APPLE_APP_ID' | 'SUPPLIER'> = {
  APP_NAME: 'Hallix EV',
  BILL_CREDITS_INCENTIVE: true,
  CLIENT_POLICY_URL: sitePage('hallix/policy'),
  CLIENT_PROGRAM_URL: sitePage('hallix/program'),
  CURRENCY: 'USD',
  DEMO_MODE: false,
  ELIGIBILITY_URL: sitePage('hallix/eligibility'),
  EMAIL_SUPPORT: 'ev@hallix.example',
  FF_CARBON_INTENSITY: false,
  HIDE_GREEN: true,
  HIDE_SIGNUP_EMAIL_TOOLTIP: true,
  MEASUREMENT_SYSTEM: 'imperial',
  // The second part of the id is the edition's country.
  OAUTH_CLIENT_ID: process.env.EXPO_PUBLIC_OAUTH_CLIENT_ID || 'app.us.orvane.example',
  ONBOARDING: [OnboardingStep.LocationSetup, OnboardingStep.CarSetup, OnboardingStep.ChargerSetup],
  REGISTRATION_COUNTRY_CODE_LOCK: 'US',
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
  SHOW_ALL_COST_IN_MAJOR_CURRENCY_UNIT: true,
  SHOW_NEW_ADDRESS_CAPTURE: true,
  SMART_SCHEDULE: true,
  THEME: 'HallixTheme',
  UTILITY_ACCOUNT_LOOKUP: true,
};
