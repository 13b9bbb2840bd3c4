import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { SNACKBAR_CONFIG } from '#/components/legacy/Snackbar/messages';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { ListItemTitle } from '#/components/Molecules/ListItem/ListItem';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { translate } from '#/i18n/translator';
import { useAddressCaptureRoute, useAddressCaptureSettingsNavigation } from '#/navigation/hooks';
import { AddressCaptureSettingsRouteNames } from '#/navigation/routeNames';
import type { UserAddressRecord } from '#/redux/userProfile/types';
import { ChargingLocation } from './ChargingLocation';
import { useHomeLocation } from './queries';

/** The address on one line; what is missing leaves no comma behind. */
export function formatAddressLine(address?: UserAddressRecord | null) {
  if (!address) return '';
  const { address1, address2, city, state, postal_code } = address;
  const line = [address1, address2, city, state].filter(Boolean).join(', ');
  return [line, postal_code].filter(Boolean).join(' ');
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
      onPress={onEditPress}
      testID={testID}
    />
  </Box>
);

/** Says once that the address has been saved, and whether the charger has moved along. */
function useSavedMessage(isChargeLocationSet: boolean, isLoaded: boolean) {
  const { setParams } = useAddressCaptureSettingsNavigation();
  const { isHomeLocationUpdated } = useAddressCaptureRoute<'SettingsChargeAddress'>().params;
  useEffect(() => {
    if (!isHomeLocationUpdated || !isLoaded) return;
    const { SUCCESS_GENERIC, SUCCESS_LOCATION_UPDATED } = SNACKBAR_CONFIG;
    SnackbarProvider.show(isChargeLocationSet ? SUCCESS_GENERIC : SUCCESS_LOCATION_UPDATED);
    setParams({ isHomeLocationUpdated: false });
  }, [isHomeLocationUpdated, isLoaded, isChargeLocationSet, setParams]);
}

/** The home address, and the exact place of the charger beside it. */
export function ChargingAddresses() {
  const { navigate } = useAddressCaptureSettingsNavigation();
  const home = useHomeLocation();
  useSavedMessage(home.isChargeLocationSet, home.isLoaded);
  const openMap = () => navigate(AddressCaptureSettingsRouteNames.Map);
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
                  onEditPress={openMap}
                  testID="edit-charger-button"
                />
                <Text variant="body.regularSmall">
                  {translate('chargingAddresses.chargerExplainer')}
                </Text>
              </Box>
              <ChargingLocation.MapCard
                mapType="hybrid"
                region={home.chargeLocation}
                title={translate('chargingAddresses.mapCard.title')}
                subtitle={
                  home.isChargeLocationSet
                    ? undefined
                    : translate('chargingAddresses.mapCard.locationDefaultedSubtitle')
                }
                onPress={openMap}
              />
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
