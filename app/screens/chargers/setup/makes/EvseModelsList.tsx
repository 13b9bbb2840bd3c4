import { useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { SelectListItem } from '#/components/Organisms/SelectList/SelectListItem';
import { ChargerMakes } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { pop } from '#/navigation/navigationService';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { useUserQuery } from '#/screens/account/queries';
import { useLoadCharger } from '../../useLoadCharger';
import { getOnboardingRedirectUrl, useGetEvseModels } from '../queries';
import type { EvseModel } from '../types';
import { useChargerStep } from '../useChargerStep';
import { ChargerSelectList } from './ChargerSelectList';
import {
  defaultOcppNavigationStateChangeHandler,
  onZaptecNavigationStateChange,
  openExternalGenericOcppLogin,
} from './ocppLogin';

/** The models of a make whose chargers are connected on their maker's pages. */
export function EvseModelsList() {
  const navigation = useAppStackNavigation();
  const loadCharger = useLoadCharger();
  const { selectedEvseMakeId } = useAppRoute<'EvseModelsList'>().params;
  const user = useUserQuery();
  const models = useGetEvseModels(selectedEvseMakeId, user.data?.v2id);
  const { isOnboarding, finishStep } = useChargerStep();

  const completeSetUp = () => {
    loadCharger();
    if (isOnboarding) {
      // Nothing goes back to the maker's pages.
      pop();
      finishStep();
    } else {
      navigation.navigate(AppStackRouteNames.TabStack, { screen: TabRouteNames.Dashboard });
    }
  };

  const { mutate: connect, isPending: isConnecting } = useMutation({
    // An earlier failure must not lie over the maker's pages.
    onMutate: SnackbarProvider.hide,
    mutationFn: ({ id }: EvseModel) => getOnboardingRedirectUrl(id),
    onSuccess: (address, { make }) => {
      if (!navigation.isFocused()) return;
      const isZaptec = make?.name?.toLowerCase() === ChargerMakes.Zaptec;
      openExternalGenericOcppLogin(address, (current) =>
        isZaptec
          ? onZaptecNavigationStateChange(current)
          : defaultOcppNavigationStateChangeHandler(current, selectedEvseMakeId, completeSetUp),
      );
    },
    onError: SnackbarProvider.showFailure,
  });

  const hasNone = models.data?.length === 0 && !models.isFetching;
  useEffect(() => {
    if (hasNone) navigation.replace(AppStackRouteNames.ConfirmChargerEmail);
  }, [hasNone, navigation]);

  return (
    <ChargerSelectList
      title={translate('evseModelListScreen.navTitle')}
      data={hasNone ? undefined : models.data}
      itemTitleKey="display_name"
      renderItem={({ item }) => (
        <SelectListItem
          title={item.display_name}
          onPressItem={() => connect(item)}
          testID={`text-chargerItem-make--${item.id}`}
        />
      )}
      isBusy={user.isLoading || models.isLoading || isConnecting}
      error={user.error ?? models.error}
      onRetry={user.error ? user.refetch : models.refetch}
    />
  );
}
