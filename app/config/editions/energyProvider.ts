import { OnboardingStep, SettingsItem } from '#/config/enumerations';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { baseOnboardingSteps, closingSections, helpSection } from './base';
import type { Edition, OnboardingStepsMapping } from './types';

/** What the editions of energy providers share: their customers pay their tariffs. */
export const energyProvider = {
  // The lists offer no tariff of anybody else.
  CAN_SKIP_TARIFF_SETUP: false,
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
      ],
    },
    helpSection,
    ...closingSections(),
  ],
  SMART_SCHEDULE: true,
  getTabs: () => [
    TabRouteNames.Dashboard,
    TabRouteNames.Smart,
    TabRouteNames.Stats,
    TabRouteNames.Settings,
  ],
} satisfies Partial<Edition>;

/** The provider itself tells the tariff, once the user has allowed it. */
export const energyProviderSteps: OnboardingStepsMapping = {
  ...baseOnboardingSteps,
  [OnboardingStep.TariffSetup]: AppStackRouteNames.EnergySetupUtilityAPI,
};
