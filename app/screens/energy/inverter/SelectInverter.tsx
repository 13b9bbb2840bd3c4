import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { getCurrentScene, navigate } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { EquipmentList } from '../EquipmentList';
import { openInverterOnboarding } from './openInverterOnboarding';
import { useGetInverterMakes, useGetInverterModels, usePostInverter } from './queries';

export function SelectInverterMake() {
  const navigation = useAppStackNavigation();
  return (
    <EquipmentList
      title={translate('solarInverter.selectMakeTitle')}
      query={useGetInverterMakes()}
      placeholderIcon="Sun"
      onPick={(make) => {
        if (make.onboarding_url) openInverterOnboarding(make.onboarding_url);
        else navigation.navigate(AppStackRouteNames.SelectInverterModel, { make });
      }}
    />
  );
}

export function SelectInverterModel() {
  const { make } = useAppRoute<'SelectInverterModel'>().params;
  const { mutate: link, isPending } = usePostInverter({
    // Whoever has left and opened the models again would link another one without this news.
    onSuccess: () => {
      const { CreateInverterSuccess, SelectInverterModel: Models } = AppStackRouteNames;
      if (getCurrentScene() === Models) navigate(CreateInverterSuccess);
    },
    onError: SnackbarProvider.showFailure,
  });
  return (
    <EquipmentList
      title={translate('solarInverter.selectModelTitle')}
      heading={make.name}
      query={useGetInverterModels(make.id)}
      isSaving={isPending}
      onPick={(model) => {
        SnackbarProvider.hide();
        if (model.onboarding_url) openInverterOnboarding(model.onboarding_url);
        else link(model);
      }}
    />
  );
}
