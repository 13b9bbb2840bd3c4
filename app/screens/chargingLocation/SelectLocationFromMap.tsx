import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { FloatingActionButton } from '#/components/Atoms/Button/FloatingActionButton';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ModalOverlay } from '#/components/legacy/ModalOverlay/ModalOverlay';
import { Dialog } from '#/components/Molecules/Dialog/Dialog';
import { LocationIcon } from '#/components/Molecules/LocationIcon/LocationIcon';
import { MapPin } from '#/components/Molecules/MapView/MapPin';
import { Circle, MapView } from '#/components/Molecules/MapView/MapView';
import { useMapView } from '#/components/Molecules/MapView/useMapView';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { Coverable } from '#/components/Molecules/ScreenFrame/Coverable';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { getHasMaps } from '#/config/build';
import { HOME_LOCATION_RADIUS } from '#/config/constants';
import { around, isMiddleOf, type MapRegion, showsStreets } from '#/config/mapRegions';
import { translate } from '#/i18n/translator';
import { useCentreShift } from '#/platform/MapView';
import type { MapMove } from '#/platform/MapView.types';
import { getSearchedLocation } from '#/redux/locationSearch/slice';
import { getLegalCountry } from '#/redux/userProfile/slice';
import { addOpacity } from '#/utils/colours';
import { type ModalControls, useModal } from '#/utils/hooks/useModal';
import { formatAddressLine } from './ChargingAddresses';
import { useGetChargingLocations, useHomeLocation } from './queries';
import { useCountryRegion } from './useCountryRegion';
import { useFollowedPlace } from './useFollowedPlace';
import { useMapPosition } from './useMapPosition';
import { useSaveHome } from './useSaveHome';

/** The place under the pin: what was picked in the search, else home, until the map moves. */
function useSelection(animateToRegion: (region: MapRegion, milliseconds?: number) => void) {
  const country = useCountryRegion(useSelector(getLegalCountry));
  const picked = useSelector(getSearchedLocation);
  const { data, isLoading } = useGetChargingLocations();
  const [shown, setShown] = useState<MapRegion>();
  const [isMoved, setIsMoved] = useState(false);

  useEffect(() => {
    if (!picked) return;
    animateToRegion(around(picked), 1);
    setIsMoved(true);
  }, [picked, animateToRegion]);

  useFollowedPlace(data?.homeLocation, animateToRegion, isMoved || Boolean(picked));

  const known = picked ?? data?.homeLocation;
  const start = known ? around(known) : country;
  const selected = shown ?? start;
  const isClose = showsStreets(selected);
  // Where the country lies may become known only after the map has opened.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each country
  useEffect(() => {
    if (!known && !isMoved && !(shown && showsStreets(shown))) animateToRegion(country);
  }, [country]);

  return {
    start,
    selected,
    isClose,
    isLoading,
    isPicked: Boolean(picked),
    // Nothing moves the map away from where the user has put it.
    hasPlace: Boolean(known) || isMoved,
    // Who has a home already changes nothing by a press alone.
    canConfirm: isClose && (isMoved || !data?.homeLocation) && !isMiddleOf(country, selected),
    markMoved: () => setIsMoved(true),
    follow: (region: MapRegion, { isGesture }: MapMove) => {
      setShown(region);
      if (isGesture) setIsMoved(true);
    },
  };
}

const HelpModal = ({ visible, closeModal }: Pick<ModalControls, 'visible' | 'closeModal'>) => (
  <Dialog
    title={translate('confirmLocationScreen.modalTitle')}
    visible={visible}
    onRequestClose={closeModal}
    testID="modal-location-help"
  >
    <ModalOverlay
      title={translate('confirmLocationScreen.modalTitle')}
      text={translate('confirmLocationScreen.modalText')}
      buttonText={translate('confirmLocationScreen.modalButtonTitle')}
      onButtonPress={closeModal}
      button1TestID="button-location-modalHelp"
    />
  </Dialog>
);

type ButtonsProps = { onSearchPress?: () => void; onLocatePress?: () => void };

const MapButtons = ({ onSearchPress, onLocatePress }: ButtonsProps) => (
  <Box alignItems="flex-end" gap="8" pointerEvents="box-none">
    {onSearchPress && (
      <FloatingActionButton
        size={56}
        icon={{ set: 'regular', name: 'MagnifyingGlass' }}
        label={translate('Search')}
        onPress={onSearchPress}
        testID="button-searchInput-open"
      />
    )}
    {onLocatePress && (
      <FloatingActionButton
        size={56}
        icon={{ set: 'solid', name: 'LocationArrow' }}
        label={translate('addressCapture.focusButton')}
        onPress={onLocatePress}
        testID="button-location-locate"
      />
    )}
  </Box>
);

type SelectLocationFromMapProps = { openSearch?: () => void; onSaved: () => void };

/** The map moves under the pin, and shows how far home reaches. */
export function SelectLocationFromMap({ openSearch, onSaved }: SelectLocationFromMapProps) {
  const help = useModal();
  const { mapViewRef, animateToRegion } = useMapView();
  const selection = useSelection(animateToRegion);
  const { selected } = selection;
  const { homeLocation } = useHomeLocation();
  const mapNote =
    selection.isClose || selection.isLoading
      ? 'confirmLocationScreen.mapNote'
      : 'addressCapture.zoomIn';
  const [isMapReady, setIsMapReady] = useState(false);
  const { currentLocation, findPosition } = useMapPosition(selection.isPicked, (place) => {
    if (!selection.hasPlace) animateToRegion(around(place));
  });
  const { updateHomeChargeLocation, isPending } = useSaveHome(() => {
    // Whoever comes back may go on from here once more.
    selection.markMoved();
    onSaved();
  });

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        testIDBackButton="back-button"
        title={translate('confirmLocationScreen.title')}
        onRightIconPress={help.openModal}
        testIDRightIcon="icon-location-help"
      />
      <Coverable px="16" pb="16">
        <Text variant="body.regular" textAlign="center" testID="text-location-note">
          {translate(getHasMaps() ? mapNote : 'addressCapture.noMap')}
        </Text>
      </Coverable>
      <Coverable flex={1}>
        {!selection.isLoading && (
          <MapView
            ref={mapViewRef}
            style={styles.map}
            address={selection.isPicked ? undefined : formatAddressLine(homeLocation)}
            showsUserLocation
            showsMyLocationButton={false}
            initialRegion={selection.start}
            onMapReady={() => {
              setIsMapReady(true);
              findPosition();
            }}
            onRegionChange={selection.follow}
            onRegionChangeComplete={selection.follow}
            onPanDrag={selection.markMoved}
            testID="view-location-map"
          >
            {isMapReady && (
              <Circle
                center={selected}
                radius={HOME_LOCATION_RADIUS}
                fillColor={addOpacity('BRAND_PRIMARY', 0.2)}
                strokeColor={addOpacity('BRAND_PRIMARY', 0.4)}
                testID="view-location-radius"
              />
            )}
          </MapView>
        )}
        <MapPin raisedBy={useCentreShift()} testID="view-location-homeIcon">
          <LocationIcon location="home" />
        </MapPin>
        <View style={styles.controls} pointerEvents="box-none">
          <Box px="16" pointerEvents="box-none">
            <MapButtons
              onSearchPress={openSearch}
              onLocatePress={currentLocation && (() => animateToRegion(around(currentLocation)))}
            />
          </Box>
          <StickyBottomNav withShadow={false}>
            <Button
              variant="filled"
              action="primary"
              label={translate('confirmLocationScreen.confirmButtonTitle')}
              inactive={!selection.canConfirm}
              onPress={() =>
                updateHomeChargeLocation({
                  latitude: selected.latitude,
                  longitude: selected.longitude,
                })
              }
              testID="button-location-confirm"
            />
          </StickyBottomNav>
        </View>
      </Coverable>
      <LoadingOverlay visible={selection.isLoading || isPending} />
      <HelpModal visible={help.visible} closeModal={help.closeModal} />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  controls: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
