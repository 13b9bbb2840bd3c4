import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { EquipmentList } from '../EquipmentList';
import { useGetHomeBatteryMakes, useGetHomeBatteryModels, useSaveHomeBattery } from './queries';

/** Leads those on whose battery isn't listed. */
const getOther = () => ({ id: -1, name: translate('homeBattery.other') });

export function SelectBatteryMake() {
  const navigation = useAppStackNavigation();
  const other = getOther();
  return (
    <EquipmentList
      title={translate('homeBattery.selectMakeTitle')}
      query={useGetHomeBatteryMakes()}
      lastEntry={other}
      placeholderIcon="Sun"
      onPick={(make) => {
        const { CreateOtherBattery, SelectBatteryModel } = AppStackRouteNames;
        if (make.id === other.id) navigation.push(CreateOtherBattery);
        else navigation.push(SelectBatteryModel, { make });
      }}
    />
  );
}

export function SelectBatteryModel() {
  const navigation = useAppStackNavigation();
  const { make } = useAppRoute<'SelectBatteryModel'>().params;
  const other = getOther();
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
      lastEntry={other}
      isSaving={isPending}
      onPick={({ id }) => {
        SnackbarProvider.hide();
        if (id === other.id) navigation.push(AppStackRouteNames.CreateOtherBattery, { make });
        else save({ model: id });
      }}
    />
  );
}
