import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { LargeChip } from '#/components/Molecules/Chip/Chip';
import { ListFact } from '#/components/Molecules/ListItem/ListFact';
import { ListItem, ListItemChevron } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { APP_CONFIG } from '#/config/appConfig';
import { CarExternalApiState } from '#/config/enumerations';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  accountLinkSuccessSelector,
  completeCarAuthSuccessSelector,
  linkAccountUnmount,
} from '#/redux/accountLink/slice';
import { carsByIdRequest } from '#/redux/carsById/slice';
import { createCarUnmount, updateCarRequest } from '#/redux/createCar/slice';
import { checkTrimOfCurrentCar, evConnectStart } from '#/redux/evSetup/slice';
import { getCarStatusSuccess, statusByCarIdSelectedRequest } from '#/redux/statusByCarId/slice';
import { createVehicleUnmount, isVehicleCreated } from '#/redux/vehicleCreation/slice';
import { useModal } from '#/utils/hooks/useModal';
import { useReturn } from '#/utils/hooks/useReturn';
import { openLink } from '#/utils/openLink';
import { UnlinkCarModal } from './UnlinkCarModal';
import { type CarSettingsState, useCarSettingsState } from './useCarSettingsState';
import { useLeaveCarSettings } from './useLeaveCarSettings';
import { useLeaveRemovedCar } from './useLeaveRemovedCar';

type RowProps = { car: CarSettingsState };

function NameRow({ car: { carName, carNameEditable } }: RowProps) {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const title = translate('Name');
  if (!carNameEditable) {
    return <ListFact title={title} value={carName} />;
  }
  const edit = () =>
    navigation.push(AppStackRouteNames.EditCarName, {
      value: carName,
      onConfirmPress: (name) => dispatch(updateCarRequest({ carData: { name } })),
      clearError: () => dispatch(createCarUnmount()),
    });
  return (
    <ListItem
      title={title}
      onPress={edit}
      trailingComponent={<ListItemChevron />}
      testID="row-car-name"
    />
  );
}

/** How the link to the maker's account is, with a way to mend it. */
function AccountRow({ car }: RowProps) {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const title = translate('carSettings.vehicleAccountTitle', { carMake: car.make });
  if (car.accountStatus === CarExternalApiState.Authorised) {
    const chip = <LargeChip>{translate('carSettings.connected')}</LargeChip>;
    return <ListItem title={title} trailingComponent={chip} />;
  }
  const { carId, make: carMakeName, trimId } = car;
  const reconnect = () => {
    dispatch(evConnectStart({ triggeredFrom: AppStackRouteNames.CarSettings }));
    if (!trimId) return;
    dispatch(checkTrimOfCurrentCar({ trim: { id: trimId } }));
    navigation.push(AppStackRouteNames.CarApiInfo, {
      carId,
      carMakeName,
      hideSkip: true,
      reconnectVehicle: true,
      trimId,
    });
  };
  const isNew = car.accountStatus === CarExternalApiState.NotSetUp;
  const label = translate(isNew ? 'carSettings.setup' : 'carSettings.reconnect');
  return (
    <ListItem
      title={title}
      onPress={reconnect}
      trailingComponent={<ListItemButton label={label} />}
      testID="row-car-account"
    />
  );
}

const StatusRow = ({ car: { vehicleOnline } }: RowProps) => (
  <ListItem
    title={translate('carSettings.vehicleStatusTitle')}
    trailingComponent={
      <LargeChip variant={vehicleOnline ? 'default' : 'caution'}>
        {translate(vehicleOnline ? 'carSettings.online' : 'carSettings.offline')}
      </LargeChip>
    }
  />
);

/** The key is paired outside the app: also after a moment there, the cars are looked at again. */
function PairingRow({ car: { pairVirtualKeyUrl: url } }: RowProps) {
  const dispatch = useDispatch();
  useReturn((isBrief) => {
    if (isBrief) dispatch(carsByIdRequest());
  });
  return (
    <ListItem
      title={translate('carSettings.vehiclePairingTitle')}
      onPress={() => url && openLink(url)}
      trailingComponent={
        <ListItemButton action="caution" label={translate('carSettings.vehiclePairingValue')} />
      }
      testID="row-car-pairing"
    />
  );
}

function Facts({ car }: RowProps) {
  const facts: [TranslationKey, string | undefined][] = [
    ['CarMake', car.make],
    ['CarModel', car.model],
    ['CarTrim', car.trimName],
    ['Vin', car.vin],
  ];
  return (
    <CardList>
      {facts.map(([key, value]) =>
        value ? <ListFact key={key} title={translate(key)} value={value} /> : null,
      )}
    </CardList>
  );
}

/** Says that the car has just been linked or added. */
function useNews({ vehicleOnline }: CarSettingsState) {
  const dispatch = useDispatch();
  const hasStatus = useSelector(getCarStatusSuccess);
  const isTeslaLinked = useSelector(accountLinkSuccessSelector);
  const isLinked = useSelector(completeCarAuthSuccessSelector) || isTeslaLinked;
  const isLinkedNow = isLinked && vehicleOnline && hasStatus;
  const isCreated = useSelector(isVehicleCreated);
  useEffect(() => {
    if (!isLinkedNow) return;
    SnackbarProvider.show({
      ...SNACKBAR_CONFIG.SUCCESS_CAR_LINKED,
      onClose: () => dispatch(linkAccountUnmount()),
    });
  }, [dispatch, isLinkedNow]);
  useEffect(() => {
    if (!isCreated) return;
    SnackbarProvider.show({
      ...SNACKBAR_CONFIG.SUCCESS_VEHICLE_ADDED,
      onClose: () => dispatch(createVehicleUnmount()),
    });
  }, [dispatch, isCreated]);
}

/** One car: its name, its link to the maker's account, and what it is. */
export function CarSettings() {
  const dispatch = useDispatch();
  const car = useCarSettingsState();
  const leave = useLeaveCarSettings();
  const unlinkModal = useModal();
  const { carId, carName, make, loadError } = car;
  useNews(car);
  useLeaveRemovedCar(carId);
  return (
    <ScreenFrame testID="screen-car-settings">
      <NavBar
        hasBackButton
        onBackPress={leave}
        title={APP_CONFIG.MULTIPLE_CARS_ENABLED ? carName : translate('carSettings.title')}
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}>
        {carId && (
          <CardList>
            <NameRow car={car} />
            {car.accountStatusVisible && <AccountRow car={car} />}
            {car.vehicleStatusVisible && <StatusRow car={car} />}
            {car.pairVirtualKeyVisible && <PairingRow car={car} />}
          </CardList>
        )}
        {loadError && (
          <LoadFailure
            error={loadError}
            onRetry={() =>
              dispatch(carId ? statusByCarIdSelectedRequest({ carId }) : carsByIdRequest())
            }
          />
        )}
        <Facts car={car} />
        {car.canUnlinkCar && (
          <Button
            variant="text"
            action="caution"
            label={translate('carSettings.unlinkCar')}
            onPress={unlinkModal.openModal}
            testID="button-unlink-car"
          />
        )}
      </ScrollView>
      <UnlinkCarModal
        carId={carId}
        carName={carName}
        carMake={make}
        visible={unlinkModal.visible}
        closeModal={unlinkModal.closeModal}
      />
      <LoadingOverlay visible={car.isLoading} />
    </ScreenFrame>
  );
}
