/*
 * Shows the user's current tariff with its prices and offers a button to change it. The data comes
 * from one query hook, while the program tier in redux decides whether a change is locked. A lock
 * both disables the button and raises a snackbar with a way to contact support. The back button
 * doesn't simply pop the stack but picks its target, since the user may have come through several
 * screens.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { APP_CONFIG, getEnergySupplier } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { isOpen } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { currentProgramTierSelector } from '#/redux/config/slice';
import { useGetSupportEmail } from '#/screens/account/supportEmail';
import { refetchFailures } from '#/utils/queryClient';
import { tariffStore } from '#/utils/stores/tariffStore';
import { useGetUserTariffInfo } from '../queries';
import { PriceDetailsCard } from './TariffDescription';
import { TariffNameCard } from './TariffNameCard';

/** Says that the tariff can't be changed. */
function useNotice(isLocked: boolean) {
  const sendEmailToSupport = useGetSupportEmail();
  // biome-ignore lint/correctness/useExhaustiveDependencies: said once, whatever the address
  useEffect(() => {
    // Runs after the first render and again when isLocked changes. A tier that arrives late thus
    // still triggers the message, and ordinary renders in between don't repeat it.
    if (!isLocked) return;
    SnackbarProvider.show({
      ...SNACKBAR_CONFIG.UNABLE_TO_CHANGE_TIER,
      onPress: sendEmailToSupport,
    });
  }, [isLocked]);
}

/** Leads back to where the user's way to the tariff began: the settings, or the tab that was open. */
function useLeave() {
  const { navigate } = useAppStackNavigation();
  const { Settings, TabStack } = AppStackRouteNames;
  // Asks isOpen at the moment of the press rather than while rendering, so the answer fits the
  // stack as it is then.
  return () => navigate(isOpen(Settings) ? Settings : TabStack);
}

/** The user's tariff, and the way to another one. */
export function TariffDetails() {
  const navigation = useAppStackNavigation();
  // A tariff that is already there takes precedence over an error: LoadFailure appears just when
  // there is an error and no tariff to show.
  const { tariff, supplier, isLoading, error } = useGetUserTariffInfo();
  const tier = useSelector(currentProgramTierSelector);
  // Only an explicit true locks the change. Without a tier, or with the field missing, the
  // comparison gives false and the button stays active.
  const isLocked = tier?.disable_changing_tariff === true;
  const leave = useLeave();
  useNotice(isLocked);

  const update = () => {
    // Records that the change began on this screen. It is written before navigating, so that the
    // value is already in the store when the next screen mounts.
    tariffStore.getState().setTariffRequestOrigin(AppStackRouteNames.TariffDetails);
    // A supplier fixed by the configuration makes the choice of one needless, so the user goes
    // straight to its tariffs. Without one, the list of suppliers comes first.
    const supplierId = getEnergySupplier();
    if (supplierId) navigation.navigate(AppStackRouteNames.SelectTariff, { supplierId });
    else navigation.navigate(AppStackRouteNames.SelectSupplier);
  };

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        onBackPress={leave}
        testIDBackButton="back-button"
        title={translate('tariffDetails.title')}
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 8 }}>
        {tariff && (
          <>
            <TariffNameCard supplierName={supplier?.name} tariffName={tariff.name} />
            <PriceDetailsCard tariff={tariff} />
          </>
        )}
        {error && !tariff && <LoadFailure error={error} onRetry={refetchFailures} />}
        <Text variant="footnote.body" color="secondary.11" textAlign="center">
          {translate('tariffDetails.caption')}
        </Text>
        {APP_CONFIG.UPDATE_TARIFF_ENABLED && (
          <Box mt="24" direction="row">
            <Button
              variant="filled"
              action="primary"
              label={translate('tariffDetails.buttonTitle')}
              inactive={isLocked}
              onPress={update}
              testID="update-button"
            />
          </Box>
        )}
      </ScrollView>
      <LoadingOverlay visible={isLoading} />
    </ScreenFrame>
  );
}
