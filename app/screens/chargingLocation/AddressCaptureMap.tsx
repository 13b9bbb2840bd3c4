import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '#/components/Atoms/Box/Box';
import { FloatingActionButton } from '#/components/Atoms/Button/FloatingActionButton';
import { LocationIcon } from '#/components/Molecules/LocationIcon/LocationIcon';
import { MapPin } from '#/components/Molecules/MapView/MapPin';
import { MapView } from '#/components/Molecules/MapView/MapView';
import { useMapView } from '#/components/Molecules/MapView/useMapView';
import type { MapRegion } from '#/config/mapRegions';
import { translate } from '#/i18n/translator';
import type { LocationPermissionStatus } from '#/platform/location.types';
import { tellsGestures, useCentreShift } from '#/platform/MapView';
import type { MapMove } from '#/platform/MapView.types';
import { showPermissionsBlockedAlert } from '#/utils/location/permissionsAlert';
import { useFollowedPlace } from './useFollowedPlace';

type AddressCaptureMapProps = {
  address?: string;
  currentLocationRegion?: MapRegion;
  userAddressRegion?: MapRegion;
  defaultLocationRegion: MapRegion;
  locationPermission?: LocationPermissionStatus;
  requestPermission: () => Promise<LocationPermissionStatus>;
  /** Whether the user has begun to choose a place. */
  isTouched: boolean;
  onTouch: () => void;
  onMove: (region: MapRegion, move: MapMove) => void;
};

/** Where the map goes by itself as soon as it is known: the user's home at first, if there is one. */
type Aim = 'home' | 'position';

/** A map that moves below its pin. */
export function AddressCaptureMap(props: AddressCaptureMapProps) {
  const { currentLocationRegion, userAddressRegion, defaultLocationRegion } = props;
  const { locationPermission, requestPermission, isTouched, onTouch, onMove } = props;
  const { mapViewRef, animateToRegion } = useMapView();
  const { bottom } = useSafeAreaInsets();
  const [aim, setAim] = useState<Aim | undefined>('home');

  const home = userAddressRegion ?? currentLocationRegion;
  const target = aim && (aim === 'home' ? home : currentLocationRegion);
  useEffect(() => {
    if (!target) return;
    animateToRegion(target);
    setAim(undefined);
  }, [target, animateToRegion]);

  useFollowedPlace(userAddressRegion, animateToRegion, isTouched);

  // Which country it is, and where that lies, may become known only after the map has opened.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each country
  useEffect(() => {
    if (aim === 'home' && !home) animateToRegion(defaultLocationRegion);
  }, [defaultLocationRegion]);

  const focus = async () => {
    onTouch();
    if (locationPermission === 'blocked') showPermissionsBlockedAlert();
    else if (locationPermission !== 'denied') {
      setAim('position');
      if (locationPermission === 'granted' && !currentLocationRegion) requestPermission();
    } else if ((await requestPermission()) === 'granted') setAim('home');
  };

  return (
    <>
      <MapView
        ref={mapViewRef}
        style={{ flex: 1 }}
        address={props.address}
        mapType="hybrid"
        showsUserLocation
        showsMyLocationButton={false}
        showsPointsOfInterests
        initialRegion={home ?? defaultLocationRegion}
        onMapReady={() => animateToRegion(home ?? defaultLocationRegion)}
        onRegionChange={onMove}
        onRegionChangeComplete={onMove}
        onTouchStart={() => {
          setAim(undefined);
          onTouch();
        }}
        testID="view-location-map"
      />
      <MapPin raisedBy={useCentreShift()} testID="view-location-homeIcon">
        <LocationIcon location="home" />
      </MapPin>
      <Box position="absolute" right={16} bottom={115 + bottom}>
        <FloatingActionButton
          icon={{ set: 'solid', name: 'LocationArrow', size: 'xl' }}
          label={translate('addressCapture.focusButton')}
          onPress={focus}
          testID="focus-location-button"
        />
      </Box>
    </>
  );
}

const toDigits = (degrees: number) => degrees.toFixed(6);

/**
 * Whether a move shows that the user has looked at the place. A map that doesn't tell whose move it
 * was must have left the place where it could have gone by itself.
 */
export const isChecked = (
  region: MapRegion,
  { isGesture }: MapMove,
  reference: MapRegion,
  isTold = tellsGestures,
) =>
  isTold
    ? Boolean(isGesture)
    : toDigits(region.latitude) !== toDigits(reference.latitude) &&
      toDigits(region.longitude) !== toDigits(reference.longitude);
