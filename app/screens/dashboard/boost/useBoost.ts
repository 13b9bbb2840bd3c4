import { useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { CAR_REACTS_WITHIN } from '#/config/constants';
import { useDemoMode } from '#/demo/useDemoMode';
import { navigate } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getSelectedCarById } from '#/redux/carsById/slice';
import type { RootState } from '#/redux/rootReducer';
import { selectors } from '#/redux/selectors';
import {
  getCarStatusFetching,
  setBoostChargingDemoMode,
  setSmartChargingDemoMode,
  statusByCarIdRequest,
} from '#/redux/statusByCarId/slice';
import type { CarStatus } from '#/redux/statusByCarId/types';
import { isSolarOnly, useGetSolarSettings } from '#/screens/energy/queries';
import { chargeHistoryKeys } from '#/screens/sessions/queries';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { reload } from '#/utils/queries';
import { post } from '#/utils/rest/client';
import { isUnanswered } from '#/utils/rest/errors';

const BOOST_CHARGING_VEHICLE_STATES: string[] = ['BOOST_NOW', 'BOOST_PREPARE'];
const BOOST_BUTTON_PRESSABLE_VEHICLE_STATES: string[] = [
  'SMART_SCHEDULED',
  'SMART_SOLAR_SCHEDULED',
  'SMART_NOW',
  'SMART_SOLAR_NOW',
  'SMART_PREPARE',
  ...BOOST_CHARGING_VEHICLE_STATES,
];

type Status = Partial<CarStatus> | null | undefined;

const isBoosting = (status: Status) =>
  BOOST_CHARGING_VEHICLE_STATES.includes(status?.vehicle_state ?? '');

/** Only a car that charges smart, in an edition that steers it, can be boosted. */
export const getBoostButtonConfig = (status: Status) => ({
  isBoostCharging: isBoosting(status),
  isBoostButtonDisabled:
    APP_CONFIG.READ_ONLY ||
    !status?.smart_charge_enabled ||
    !BOOST_BUTTON_PRESSABLE_VEHICLE_STATES.includes(status.vehicle_state ?? ''),
});

type Boost = { carId: number; isStart: boolean };

/**
 * Starts or ends the boost: on the server, or in the demo's car. It is busy until the car's new state
 * is there: a press on the old one would undo the boost.
 */
export function useBoost(status: Status) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { isDemoMode } = useDemoMode();
  const lockMode = useSelector(selectors.getChargerLockMode);
  const { data: solar } = useGetSolarSettings(!isDemoMode);

  const isFetching = useSelector(getCarStatusFetching);
  // For a car that the user has left it would only end the load of the new one's status.
  const loadStatus = (carId: number) => {
    if (getSelectedCarById(store.getState()) === carId) dispatch(statusByCarIdRequest({ carId }));
  };
  const look = ({ carId, isStart }: Boost) => {
    loadStatus(carId);
    // Whoever ends a boost wants to see what it has cost.
    if (!isStart) reload(chargeHistoryKeys.lists());
  };
  // A car takes some seconds to do as it was told, and a slow one longer.
  const follow = (change: Boost) => {
    look(change);
    for (const time of [1, 2]) setTimeout(look, time * CAR_REACTS_WITHIN, change);
  };
  const boost = useMutation({
    mutationFn: ({ carId, isStart }: Boost) => {
      const { getStartBoostEndpoint, getStopBoostEndpoint } = API_CONFIG;
      return post({ endpoint: (isStart ? getStartBoostEndpoint : getStopBoostEndpoint)(carId) });
    },
    onMutate: SnackbarProvider.hideFailure,
    onSuccess: (_, change) => {
      follow(change);
      if (change.isStart && isSolarOnly(solar))
        SnackbarProvider.show(SNACKBAR_CONFIG.ERROR_SOLAR_GRID);
    },
    onError: (error, change) => {
      SnackbarProvider.showFailure(error);
      // Without an answer nobody knows whether the car has begun or ended its boost.
      if (isUnanswered(error)) follow(change);
    },
  });

  const { isSuccess, reset } = boost;
  useEffect(() => {
    if (isSuccess && !isFetching) reset();
  }, [isSuccess, isFetching, reset]);

  // The user may have changed to another car meanwhile.
  const isOwn = boost.variables?.carId === status?.vehicle_id;
  const isBusy = isOwn && (boost.isPending || isSuccess);

  const press = useDebouncedPress(() => {
    const { vehicle_id: carId, vehicle_state, ready_by_time: readyByTime } = status ?? {};
    if (!vehicle_state || !carId) return;
    if (isDemoMode) {
      const change = isBoosting(status) ? setSmartChargingDemoMode : setBoostChargingDemoMode;
      if (readyByTime) dispatch(change({ readyByTime }));
    } else if (lockMode === 'LOCKED') {
      SnackbarProvider.show({
        ...SNACKBAR_CONFIG.ERROR_HOLIDAY_LOCK,
        onPress: () => navigate(AppStackRouteNames.ChargerLock),
      });
    } else if (!isBusy) {
      boost.mutate({ carId, isStart: !isBoosting(status) });
    }
  });
  return { isBusy, onPress: press };
}
