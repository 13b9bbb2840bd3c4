import { OnboardingStep } from '#/config/enumerations';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { hallix, hallixSteps } from './hallix';
import type { Edition, OnboardingStepsMapping } from './types';

/** Massachusetts: smart charging earns credits on the electricity bill. */
export const edition: Edition = {
  ...hallix,
  APP_ID: 'hallixma',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000005',
  ADD_REWARDS_BALANCE_TO_BILL_CREDITS: true,
  ENROLLMENT_INCENTIVE_AMOUNT: 50,
  MAX_BILL_CREDIT_VALUE_PER_MONTH: 20,
  ONBOARDING: [
    OnboardingStep.LocationSetup,
    OnboardingStep.CarSetup,
    OnboardingStep.ChargerSetup,
    OnboardingStep.TariffSetup,
  ],
  SHOW_BILL_CREDITS_IN_STATS: true,
  SHOW_BILL_CREDITS_MONTHLY_SUBITEM: true,
  UTILITY_ACCOUNT_LOOKUP: true,
  getTabs: () => [
    TabRouteNames.Dashboard,
    TabRouteNames.Smart,
    TabRouteNames.Stats,
    TabRouteNames.BillCredits,
    TabRouteNames.Settings,
  ],
};

/** The customer's account tells the tariff. */
export const ONBOARDING_STEPS_MAPPING: OnboardingStepsMapping = {
  ...hallixSteps,
  [OnboardingStep.TariffSetup]: AppStackRouteNames.AccountNumber,
};
