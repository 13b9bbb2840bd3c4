import { OnboardingStep } from '#/config/enumerations';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { baseOnboardingSteps } from './base';
import { hallix } from './hallix';
import type { Edition, OnboardingStepsMapping } from './types';

/** New York: a monthly plan with an energy allowance, known from the utility's account. */
export const edition: Edition = {
  ...hallix,
  APP_ID: 'hallixny',
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID || '1000000006',
  SUPPLIER: 'hallix-ny',
  UTILITY_ACCOUNT_LOOKUP_BEFORE_WELCOME: true,
  getTabs: () => [
    TabRouteNames.Dashboard,
    TabRouteNames.SubscriptionPlan,
    TabRouteNames.Stats,
    TabRouteNames.Settings,
  ],
};

export const ONBOARDING_STEPS_MAPPING: OnboardingStepsMapping = {
  ...baseOnboardingSteps,
  [OnboardingStep.LocationSetup]: AppStackRouteNames.AddressCaptureOnboarding,
};
