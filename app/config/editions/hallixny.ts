import { OnboardingStep } from '#/config/enumerations';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { hallix, hallixSteps } from './hallix';
import type { Edition, OnboardingStepsMapping } from './types';

/** New York: a monthly plan with an energy allowance, known from the utility's account. */
export const edition: Edition = {
  ...hallix,
  APP_ID: 'hallixny',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000006',
  // The account is chosen before the welcome, which shows its step as done.
  ONBOARDING: [
    OnboardingStep.TariffSetup,
    OnboardingStep.LocationSetup,
    OnboardingStep.CarSetup,
    OnboardingStep.ChargerSetup,
    OnboardingStep.SubscriptionTierSelection,
  ],
  PICTURES: {
    ...hallix.PICTURES,
    save: require('../../../assets/images/hallix/smartCharge/piggySavings.png'),
    smartCharging: require('../../../assets/images/hallix/smartCharge/smartChargingOn.png'),
    tierSelectionImage: require('../../../assets/images/hallix/subscription/tierSelection.png'),
  },
  UTILITY_ACCOUNT_LOOKUP_BEFORE_WELCOME: true,
  getTabs: () => [
    TabRouteNames.Dashboard,
    TabRouteNames.Smart,
    TabRouteNames.SubscriptionPlan,
    TabRouteNames.Stats,
    TabRouteNames.Settings,
  ],
};

export const ONBOARDING_STEPS_MAPPING: OnboardingStepsMapping = {
  ...hallixSteps,
  [OnboardingStep.TariffSetup]: AppStackRouteNames.BillingAccounts,
  [OnboardingStep.SubscriptionTierSelection]: AppStackRouteNames.SubscriptionTierSelection,
};
