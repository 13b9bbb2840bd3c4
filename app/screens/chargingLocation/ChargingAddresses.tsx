import { useEffect } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ListItemTitle } from '#/components/Molecules/ListItem/ListItem';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { Note } from '#/components/Molecules/Note/Note';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { isDruskApp } from '#/config/appConfig';
import type { Place } from '#/config/mapRegions';
import { translate } from '#/i18n/translator';
import { useAddressCaptureRoute, useAddressCaptureSettingsNavigation } from '#/navigation/hooks';
import { AddressCaptureSettingsRouteNames } from '#/navigation/routeNames';
import type { UserAddressRecord } from '#/redux/userProfile/types';
import { getTownLine } from '../addresses/addressFormats';
import { ChargingLocation } from './ChargingLocation';
import { useHomeLocation } from './queries';

/** The address on one line; what is missing leaves no comma behind. */
export function formatAddressLine(address?: UserAddressRecord | null) {
  if (!address) return '';
  const { address1, address2, city, country_code, postal_code, state } = address;
  const town = { city, countryCode: country_code, postalCode: postal_code, stateCode: state };
  // The Dutch edition keeps the house number by itself.
  const street = [address1, address2].filter(Boolean).join(isDruskApp() ? ' ' : ', ');
  return [street, getTownLine(town)].filter(Boolean).join(', ');
}

type HeadingProps = { title: string; onEditPress: () => void; testID: string };

const Heading = ({ title, onEditPress, testID }: HeadingProps) => (
  <Box direction="row" alignItems="center" justifyContent="space-between" gap="8">
    <Box flex={1}>
      <ListItemTitle>{title}</ListItemTitle>
    </Box>
    <Button
      variant="text"
      action="primary"
      label={translate('Edit')}
      accessibilityLabel={`${translate('Edit')}: ${title}`}
      onPress={onEditPress}
      testID={testID}
    />
  </Box>
);

type Home = ReturnType<typeof useHomeLocation>;

/** Says once that the address has been saved, and whether the charger has moved along. */
function useSavedMessage({ isChargeLocationSet, isLoaded, place }: Home) {
  const { setParams } = useAddressCaptureSettingsNavigation();
  const { isHomeLocationUpdated } = useAddressCaptureRoute<'SettingsChargeAddress'>().params;
  const hasMoved = place !== undefined && !isChargeLocationSet;
  useEffect(() => {
    if (!isHomeLocationUpdated || !isLoaded) return;
    const { SUCCESS_ADDRESS_UPDATED, SUCCESS_LOCATION_UPDATED } = SNACKBAR_CONFIG;
    SnackbarProvider.show(hasMoved ? SUCCESS_LOCATION_UPDATED : SUCCESS_ADDRESS_UPDATED);
    setParams({ isHomeLocationUpdated: false });
  }, [isHomeLocationUpdated, isLoaded, hasMoved, setParams]);
}

type ChargerPlaceProps = { home: Home; openMap: (place?: Place) => void };

/** Where the charger stands, and what is wrong with it. */
function ChargerPlace({ home, openMap }: ChargerPlaceProps) {
  const { chargeLocation, farAddress, isChargeLocationSet, isPlaceOfAddressUnknown, place } = home;
  if (!place) {
    return (
      <Box gap="16">
        <Note variant="warning" message={translate('chargingAddresses.chargerIsUnknown')} />
        <Button
          variant="filled"
          action="primary"
          label={translate('locationSearchScreen.pickFromMap')}
          onPress={() => openMap()}
          testID="pick-charger-button"
        />
      </Box>
    );
  }
  return (
    <>
      {farAddress && (
        <Note
          variant="warning"
          message={translate('chargingAddresses.chargerIsFar')}
          onPress={() => openMap(farAddress)}
          trailingIcon={{ set: 'regular', name: 'ChevronRight' }}
          testID="far-charger-note"
        />
      )}
      {isPlaceOfAddressUnknown && (
        <Text variant="body.regularSmall">{translate('chargingAddresses.addressIsUnknown')}</Text>
      )}
      <ChargingLocation.MapCard
        mapType="hybrid"
        region={chargeLocation}
        title={translate('chargingAddresses.mapCard.title')}
        subtitle={
          isChargeLocationSet
            ? undefined
            : translate('chargingAddresses.mapCard.locationDefaultedSubtitle')
        }
        onPress={() => openMap()}
      />
    </>
  );
}

/** The home address, and the exact place of the charger beside it. */
export function ChargingAddresses() {
  const { navigate } = useAddressCaptureSettingsNavigation();
  const home = useHomeLocation();
  useSavedMessage(home);
  const openMap = (place?: Place) => navigate(AddressCaptureSettingsRouteNames.Map, { place });
  return (
    <ScreenFrame>
      <ChargingLocation.Header />
      <Box flex={1}>
        {home.isLoaded && (
          <ScrollView alwaysBounceVertical={false}>
            <Box px="16" pb="32" gap="24">
              <Text variant="title.md" accessibilityRole="header">
                {translate('chargingAddresses.title')}
              </Text>
              <Box>
                <Heading
                  title={translate('chargingAddresses.homeHeader')}
                  onEditPress={() => navigate(AddressCaptureSettingsRouteNames.Intro)}
                  testID="edit-address-button"
                />
                <Text variant="body.regular">{formatAddressLine(home.homeLocation)}</Text>
              </Box>
              <Box>
                <Heading
                  title={translate('chargingAddresses.chargerHeader')}
                  onEditPress={() => openMap()}
                  testID="edit-charger-button"
                />
                <Text variant="body.regularSmall">
                  {translate('chargingAddresses.chargerExplainer')}
                </Text>
              </Box>
              <ChargerPlace home={home} openMap={openMap} />
            </Box>
          </ScrollView>
        )}
        {!home.isLoaded && !home.isLoading && (
          <LoadFailure error={home.error} onRetry={home.refetch} />
        )}
        <LoadingOverlay visible={home.isLoading} />
      </Box>
    </ScreenFrame>
  );
}
