import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import {
  AddressCaptureOnboardingRouteNames as Onboarding,
  AddressCaptureSettingsRouteNames as Settings,
} from '#/navigation/routeNames';
import { Placeholder } from '../placeholder/Placeholder';
import { OnboardingAddressCaptureIntro, SettingsAddressCaptureIntro } from './AddressCaptureIntro';
import { AddressCaptureSuccess } from './AddressCaptureSuccess';
import {
  OnboardingAddressCaptureForm,
  SettingsAddressCaptureForm,
} from './form/AddressCaptureForms';
import { SuggestedAddress } from './SuggestedAddress';

const Stack = createNativeStackNavigator();

/** A stack inside one route of the app; it opens on its first screen. */
const stackOf = (screens: Record<string, ComponentType>) => () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    {Object.entries(screens).map(([name, component]) => (
      <Stack.Screen key={name} name={name} component={component} />
    ))}
  </Stack.Navigator>
);

export const AddressCaptureOnboarding = stackOf({
  [Onboarding.Intro]: OnboardingAddressCaptureIntro,
  [Onboarding.Map]: Placeholder,
  [Onboarding.Form]: OnboardingAddressCaptureForm,
  [Onboarding.Success]: AddressCaptureSuccess,
  [Onboarding.Suggested]: SuggestedAddress,
});

export const AddressCaptureSettings = stackOf({
  [Settings.Intro]: SettingsAddressCaptureIntro,
  [Settings.Map]: Placeholder,
  [Settings.Form]: SettingsAddressCaptureForm,
  [Settings.ChargingAddresses]: Placeholder,
  [Settings.Suggested]: SuggestedAddress,
});
