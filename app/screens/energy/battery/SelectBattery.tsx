import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { EquipmentList } from '../EquipmentList';
import { useGetHomeBatteryMakes, useGetHomeBatteryModels, useSaveHomeBattery } from './queries';

/** Leads those on whose battery isn't listed. */
const getOther = () => ({ id: -1, name: translate('homeBattery.other') });

/** The server may list such an entry of its own. */
const isOther = ({ id, name }: { id: number; name: string }) => id === -1 || name === 'Other';

export function SelectBatteryMake() {
  const navigation = useAppStackNavigation();
  return (
    <EquipmentList
      title={translate('homeBattery.selectMakeTitle')}
      query={useGetHomeBatteryMakes()}
      lastEntry={getOther()}
      placeholderIcon="Sun"
      onPick={(make) => {
        const { CreateOtherBattery, SelectBatteryModel } = AppStackRouteNames;
        if (isOther(make)) navigation.push(CreateOtherBattery);
        else navigation.push(SelectBatteryModel, { make });
      }}
    />
  );
}

export function SelectBatteryModel() {
  const navigation = useAppStackNavigation();
  const { make } = useAppRoute<'SelectBatteryModel'>().params;
  const { mutate: save, isPending } = useSaveHomeBattery({
    onSuccess: () => {
      if (navigation.isFocused()) navigation.push(AppStackRouteNames.CreateBatterySuccess);
    },
    onError: SnackbarProvider.showFailure,
  });
  return (
    <EquipmentList
      title={translate('homeBattery.selectModelTitle')}
      heading={make.name.toUpperCase()}
      query={useGetHomeBatteryModels(make.name)}
      lastEntry={getOther()}
      isSaving={isPending}
      onPick={(model) => {
        SnackbarProvider.hide();
        if (isOther(model)) navigation.push(AppStackRouteNames.CreateOtherBattery, { make });
        else save({ model: model.id });
      }}
    />
  );
}
