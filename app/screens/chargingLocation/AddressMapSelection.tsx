import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { Note } from '#/components/Molecules/Note/Note';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { getHasMaps } from '#/config/build';
import {
  around,
  getDistance,
  isMiddleOf,
  type MapRegion,
  type Place,
  showsStreets,
} from '#/config/mapRegions';
import { translate } from '#/i18n/translator';
import {
  useAddressCaptureOnboardingNavigation,
  useAddressCaptureRoute,
  useAddressCaptureSettingsNavigation,
} from '#/navigation/hooks';
import {
  AddressCaptureOnboardingRouteNames,
  AddressCaptureSettingsRouteNames,
} from '#/navigation/routeNames';
import { getDeviceCountryCode } from '#/platform/locales';
import { tellsGestures } from '#/platform/MapView';
import { useLocation } from '#/utils/location/useLocation';
import { AddressCaptureMap, isChecked } from './AddressCaptureMap';
import { formatAddressLine } from './ChargingAddresses';
import { useHomeLocation } from './queries';
import { useCountryRegion } from './useCountryRegion';
import { useSaveHome } from './useSaveHome';

const AddressCaptureMapHelpModal = () => (
  <>
    <Text variant="modal.header" textAlign="center" accessibilityRole="header">
      {translate('addressCapture.addressCaptureModal.title')}
    </Text>
    <Text variant="modal.body" textAlign="center">
      {translate('addressCapture.addressCaptureModal.description1')}
    </Text>
    <Button
      variant="filled"
      action="primary"
      label={translate('addressCapture.addressCaptureModal.primaryButton')}
      onPress={BottomModalProvider.hide}
    />
  </>
);

const showHelp = () =>
  BottomModalProvider.show({
    children: <AddressCaptureMapHelpModal />,
    options: { withCloseIcon: true },
  });

/** How exactly a map comes to rest at its place, in kilometres. */
const FOUND_WITHIN = 0.002;

type AddressMapSelectionProps = {
  /** Where the charger is to be moved. */
  newPlace?: Place;
  onConfirmed: () => void;
};

/** The user shows on a map where the home charger stands. */
function AddressMapSelection({ newPlace, onConfirmed }: AddressMapSelectionProps) {
  const home = useHomeLocation();
  const place = newPlace ?? home.place;
  const { currentLocation, locationPermission, requestPermission } = useLocation(
    home.isLoaded && !place,
  );
  const [selectedLocation, setSelectedLocation] = useState<MapRegion>();
  const [isMoved, setIsMoved] = useState(false);
  const [isTouched, setIsTouched] = useState(Boolean(newPlace));
  const { updateHomeChargeLocation, isPending } = useSaveHome(onConfirmed);

  const currentLocationRegion = currentLocation && around(currentLocation.coords);
  const userAddressRegion = place && around(place);
  const defaultLocationRegion = useCountryRegion(
    home.homeLocation?.country_code || getDeviceCountryCode(),
  );
  const chosen =
    selectedLocation ?? userAddressRegion ?? currentLocationRegion ?? defaultLocationRegion;
  // A map that doesn't tell whose move it was has its place to tell it.
  const isAsFound = tellsGestures || (place && getDistance(place, chosen) < FOUND_WITHIN);
  const isUntouched = !isTouched && Boolean(isAsFound);
  const isClose = showsStreets(chosen);
  const isTooFar = !isClose && !home.isLoading;
  const mapNote = isTooFar ? 'addressCapture.zoomIn' : 'addressCapture.mapNote';
  const canConfirm =
    isClose &&
    (isMoved || place || locationPermission === 'granted') &&
    !isMiddleOf(defaultLocationRegion, chosen);

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        testIDBackButton="back-button"
        title={translate('addressCapture.title')}
        onRightIconPress={showHelp}
        testIDRightIcon="nav-help-button"
      />
      <Box flex={1}>
        <AddressCaptureMap
          address={newPlace ? undefined : formatAddressLine(home.homeLocation)}
          currentLocationRegion={currentLocationRegion}
          userAddressRegion={userAddressRegion}
          defaultLocationRegion={defaultLocationRegion}
          locationPermission={locationPermission}
          requestPermission={requestPermission}
          isTouched={isTouched}
          onTouch={() => setIsTouched(true)}
          onMove={(region, move) => {
            setSelectedLocation(region);
            if (move.isGesture) setIsTouched(true);
            if (isChecked(region, move, currentLocationRegion ?? defaultLocationRegion)) {
              setIsMoved(true);
            }
          }}
        />
        <Box style={styles.note} pointerEvents="none">
          <Note
            variant={isTooFar ? 'warning' : 'success'}
            message={translate(getHasMaps() ? mapNote : 'addressCapture.noMap')}
          />
        </Box>
        <Box style={styles.buttons} pointerEvents="box-none">
          <StickyBottomNav withShadow={false}>
            <Button
              variant="filled"
              action="primary"
              label={translate('Confirm')}
              inactive={!canConfirm}
              loading={isPending}
              onPress={() => updateHomeChargeLocation({ ...chosen, isUntouched })}
              testID="continue-location-button"
            />
          </StickyBottomNav>
        </Box>
      </Box>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  note: { position: 'absolute', top: 12, left: 16, right: 16 },
  buttons: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});

export function OnboardingAddressMapSelection() {
  const { navigate } = useAddressCaptureOnboardingNavigation();
  return (
    <AddressMapSelection onConfirmed={() => navigate(AddressCaptureOnboardingRouteNames.Success)} />
  );
}

export function SettingsAddressMapSelection() {
  const { navigate } = useAddressCaptureSettingsNavigation();
  const { place } = useAddressCaptureRoute<'SettingsACMap'>().params;
  const { ChargingAddresses } = AddressCaptureSettingsRouteNames;
  return <AddressMapSelection newPlace={place} onConfirmed={() => navigate(ChargingAddresses)} />;
}
