import {
  useAddressCaptureOnboardingNavigation,
  useAddressCaptureSettingsNavigation,
} from '#/navigation/hooks';
import {
  AddressCaptureOnboardingRouteNames,
  AddressCaptureSettingsRouteNames,
} from '#/navigation/routeNames';
import { useUserQuery } from '#/screens/account/queries';
import { AddressCaptureForm } from './AddressCaptureForm';

export function OnboardingAddressCaptureForm() {
  const { navigate } = useAddressCaptureOnboardingNavigation();
  const { data: user } = useUserQuery();
  const { Map: PlaceOnMap, Success } = AddressCaptureOnboardingRouteNames;
  const hasMap = user?.toggle_features?.includes('SHOW_ONBOARDING_MAP');
  return (
    <AddressCaptureForm
      goOn={({ location }) => navigate(!location || hasMap ? PlaceOnMap : Success)}
    />
  );
}

export function SettingsAddressCaptureForm() {
  const { navigate } = useAddressCaptureSettingsNavigation();
  const { ChargingAddresses } = AddressCaptureSettingsRouteNames;
  return (
    <AddressCaptureForm
      goOn={() => navigate(ChargingAddresses, { isHomeLocationUpdated: true })}
      onUntouched={() => navigate(ChargingAddresses)}
    />
  );
}
