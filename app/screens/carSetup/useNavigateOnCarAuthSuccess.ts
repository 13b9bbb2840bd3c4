import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { APP_CONFIG } from '#/config/appConfig';
import { popTo, replaceFrom } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  accountLinkSuccessSelector,
  completeCarAuthSuccessSelector,
  getAuthenticatedNewCarsSelector,
  linkAccountUnmount,
} from '#/redux/accountLink/slice';
import { userSelectCar } from '#/redux/carsById/slice';
import { isOnboardingInProgress } from '#/redux/onboarding/slice';
import { useLeaveCarSetup } from './useLeaveCarSetup';

const { CarApiInfo, CarSettings, ConfirmCarDetails, ConfirmMultiCarDetails } = AppStackRouteNames;

type Options = {
  /** The car whose link is renewed. */
  carId?: number;
  reconnectVehicle?: boolean;
};

/** Moves on from the connection screen, and from all that lies above it, once a link succeeds. */
export function useNavigateOnCarAuthSuccess({ carId, reconnectVehicle }: Options) {
  const dispatch = useDispatch();
  const leave = useLeaveCarSetup();
  const isTeslaLinked = useSelector(accountLinkSuccessSelector);
  const isLinked = useSelector(completeCarAuthSuccessSelector) || isTeslaLinked;
  const cars = useSelector(getAuthenticatedNewCarsSelector) ?? [];
  const isOnboarding = useSelector(isOnboardingInProgress);

  const openSettings = (selectedCarId?: number) => {
    if (selectedCarId) dispatch(userSelectCar({ selectedCarId }));
    if (!popTo(CarSettings)) replaceFrom([CarApiInfo], CarSettings);
  };
  // The maker's account may hold another car by now than the one that was to be linked again.
  const relinked = cars.find(({ id }) => id === carId) ?? cars[0];
  const moveOn = () => {
    if (reconnectVehicle) openSettings(relinked?.id ?? carId);
    else if (APP_CONFIG.ADD_CAR_ENABLED) {
      replaceFrom([CarApiInfo], cars.length > 1 ? ConfirmMultiCarDetails : ConfirmCarDetails);
    } else if (isOnboarding) replaceFrom([CarApiInfo], ConfirmCarDetails);
    else if (isTeslaLinked) openSettings(cars[0]?.id);
    else leave();
  };

  const latest = useRef(moveOn);
  latest.current = moveOn;
  const hasOpened = useRef(false);
  useEffect(() => {
    // What an earlier link has left behind says nothing of this one.
    if (!hasOpened.current) dispatch(linkAccountUnmount());
    else if (isLinked) latest.current();
    hasOpened.current = true;
  }, [dispatch, isLinked]);
}
