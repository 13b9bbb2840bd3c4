import { useState } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '#/i18n/translator';
import { carsByIdSelector } from '#/redux/carsById/slice';
import type { Car } from '#/redux/carsById/types';
import type { RequestState } from '#/redux/requestState';
import {
  carStatusByIdSelector,
  isEVSEOnline,
  statusByCarIdSelector,
} from '#/redux/statusByCarId/slice';

const NO_CARS: Car[] = [];

const isSettled = ({ fetching, success, error }: RequestState) =>
  !fetching && (success || Boolean(error));

/** The current car as the dashboard sees it. */
export function useGetDashboard() {
  const carsById = useSelector(carsByIdSelector);
  const statusByCarId = useSelector(statusByCarIdSelector);
  const status = useSelector(carStatusByIdSelector);
  const { cars, error, selectedCarById: carId } = carsById;
  const vehicleState = status?.vehicle_state;
  return {
    carId,
    cars: cars ?? NO_CARS,
    error,
    /** No list has come: whether there is a car isn't known. */
    hasNoList: Boolean(error) && !carsById.fetching && !carId,
    /** Nobody waits for a reload, nor without a car for a status. Of new cars one is soon chosen. */
    loaded:
      (cars ? cars.length === 0 || Boolean(carId) : isSettled(carsById)) &&
      (!carId || Boolean(status) || isSettled(statusByCarId)),
    loadingCarStatus: statusByCarId.fetching,
    readyByTime: status?.ready_by_time,
    carName: status?.description,
    evseOnline: isEVSEOnline(status),
    isConnected: vehicleState !== 'UNPLUGGED' && vehicleState !== 'UNDEFINED',
    vehicleState,
  };
}

export type DashboardViewModel = ReturnType<typeof useGetDashboard>;

/** True from the first state of a car on. What the user doesn't see yet is loaded after it. */
export function useHasCarState() {
  const { loaded } = useGetDashboard();
  const [hasState, setHasState] = useState(loaded);
  if (loaded && !hasState) setHasState(true);
  return hasState;
}

/** What stands in place of a car's name: that it is on its way, or that there is none. */
export function useMissingCarName() {
  const { loaded } = useGetDashboard();
  if (!loaded) return `${translate('Loading')}...`;
  return translate('errorMessage.noCarData');
}
