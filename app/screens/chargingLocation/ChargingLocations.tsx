import { useDispatch } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { searchLocationUnmount } from '#/redux/locationSearch/slice';
import { useMount } from '#/utils/hooks/useMount';
import { ChargingLocation } from './ChargingLocation';
import { useHomeLocation } from './queries';

/** Where the car charges smartly, and the way to the map that changes it. */
export function ChargingLocations() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { isHomeLocationUpdated } = useAppRoute<'ChargingLocations'>().params;
  const home = useHomeLocation();
  useMount(() => {
    if (isHomeLocationUpdated) SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_LOCATION_UPDATED);
  });
  const openMap = () => {
    // The map is to open at home, not at what was searched for last.
    dispatch(searchLocationUnmount());
    navigation.navigate(AppStackRouteNames.ConfirmLocation);
  };
  return (
    <ScreenFrame>
      <ChargingLocation.Header />
      <Box flex={1}>
        <ScrollView alwaysBounceVertical={false}>
          <Box px="16" pb="16">
            <ChargingLocation.Title />
            {home.isLoaded && home.place && (
              <ChargingLocation.MapCard
                region={home.chargeLocation}
                title={translate('chargingLocationScreen.locationName')}
                onPress={openMap}
              />
            )}
            {!home.isLoaded && !home.isLoading && (
              <LoadFailure error={home.error} onRetry={home.refetch} />
            )}
            <Box mt="24">
              <ChargingLocation.UpdateLocationButton onPress={openMap} />
            </Box>
          </Box>
        </ScrollView>
        <LoadingOverlay visible={home.isLoading} />
      </Box>
    </ScreenFrame>
  );
}
