import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, Suspense } from 'react';
import {
  AddressCaptureOnboardingRouteNames as Onboarding,
  AddressCaptureSettingsRouteNames as Settings,
} from '#/navigation/routeNames';
import { screen } from '#/navigation/screens';
import { Loading } from '#/screens/session/Loading';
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
  <Stack.Navigator
    // A drag across the map doesn't go back.
    screenOptions={{ headerShown: false, fullScreenGestureEnabled: false }}
    screenLayout={({ children }) => <Suspense fallback={<Loading />}>{children}</Suspense>}
  >
    {Object.entries(screens).map(([name, component]) => (
      <Stack.Screen key={name} name={name} component={component} />
    ))}
  </Stack.Navigator>
);

/** Most addresses need no map. */
const loadMap = () => import('../chargingLocation/AddressMapSelection');

export const AddressCaptureOnboarding = stackOf({
  [Onboarding.Intro]: OnboardingAddressCaptureIntro,
  [Onboarding.Map]: screen(loadMap, 'OnboardingAddressMapSelection').component,
  [Onboarding.Form]: OnboardingAddressCaptureForm,
  [Onboarding.Success]: AddressCaptureSuccess,
  [Onboarding.Suggested]: SuggestedAddress,
});

export const AddressCaptureSettings = stackOf({
  [Settings.Intro]: SettingsAddressCaptureIntro,
  [Settings.Map]: screen(loadMap, 'SettingsAddressMapSelection').component,
  [Settings.Form]: SettingsAddressCaptureForm,
  [Settings.ChargingAddresses]: screen(
    () => import('../chargingLocation/ChargingAddresses'),
    'ChargingAddresses',
  ).component,
  [Settings.Suggested]: SuggestedAddress,
});
