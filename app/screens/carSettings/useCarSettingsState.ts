import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CarExternalApiState } from '#/config/enumerations';
import { useDemoMode } from '#/demo/useDemoMode';
import { carsByIdSelector, getCarDetail, getSettingsCarId } from '#/redux/carsById/slice';
import {
  selectedCarStatusErrorSelector,
  selectedCarStatusFetchingSelector,
  selectedCarStatusIdSelector,
  statusByCarIdSelectedRequest,
} from '#/redux/statusByCarId/slice';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';

const { Authorised, Dumb, NotSetUp, UnAuthorised } = CarExternalApiState;

/** What the settings show of the car that is open there; its status loads along. */
export function useCarSettingsState() {
  const dispatch = useDispatch();
  const { isDemoMode } = useDemoMode();
  const carId = useSelector(getSettingsCarId);
  const list = useSelector(carsByIdSelector);
  const car = list.cars?.find(({ id }) => id === carId);
  const held = useSelector(selectedCarStatusIdSelector);
  const isFetchingStatus = useSelector(selectedCarStatusFetchingSelector);
  const statusError = useSelector(selectedCarStatusErrorSelector);
  // Which car it is, only the list may tell.
  const isFetching = carId ? isFetchingStatus : list.fetching;
  const error = carId ? statusError : list.error;
  // The last one to arrive may be another car's.
  const status = held?.vehicle_id === carId ? held : undefined;

  const loadStatus = useCallback(
    () => dispatch(statusByCarIdSelectedRequest({ carId })),
    [carId, dispatch],
  );
  useLoadWhenShown(carId ? loadStatus : undefined, true);

  const accountStatus = status?.external_api_state ?? car?.external_api_state;
  const make = getCarDetail(car, 'make').name ?? '';
  return {
    carId,
    carName: car?.description || status?.description || '',
    carNameEditable:
      !isDemoMode && (make !== 'Tesla' || accountStatus === Dumb || accountStatus === NotSetUp),
    accountStatus,
    /** Without a make, or in a state that this version doesn't know, nobody could renew the link. */
    accountStatusVisible:
      make !== '' && [Authorised, NotSetUp, UnAuthorised].some((one) => one === accountStatus),
    vehicleStatusVisible: status?.external_api_state === Authorised,
    vehicleOnline: status?.charge_level_percentage != null && status.vehicle_is_online === true,
    canUnlinkCar: status?.can_permanently_unlink ?? false,
    /** The list knows most of it. */
    isLoading: isFetching && !status && !car,
    loadError: isFetching || status ? null : error,
    make,
    model: getCarDetail(car, 'model').name,
    trimId: getCarDetail(car, 'trim').id,
    trimName: getCarDetail(car, 'trim').name,
    vin: car?.vin,
    pairVirtualKeyVisible: car?.virtual_key?.has_virtual_key === false,
    pairVirtualKeyUrl: car?.virtual_key?.url,
  };
}

export type CarSettingsState = ReturnType<typeof useCarSettingsState>;
