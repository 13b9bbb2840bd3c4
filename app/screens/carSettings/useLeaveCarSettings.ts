/*
 * Decides where the way back from the car settings leads and clears the selected car when they
 * close. The returned handler only navigates; the clearing hangs on the unmount, so it also
 * happens when the screen is left without that handler.
 */
import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { APP_CONFIG } from '#/config/appConfig';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { isOpen } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useIsSmartTabEnabled } from '#/navigation/tabs/useTabBarConfig';
import { clearUserSelectedCar } from '#/redux/carsById/slice';
import { evSetUpTriggeredFromSelector, evSetupComplete } from '#/redux/evSetup/slice';
import type { RootState } from '#/redux/rootReducer';
import { statusByCarIdSelectedUnmount } from '#/redux/statusByCarId/slice';

const { CarSettings, Settings } = AppStackRouteNames;

/** However the screen is left, the next one begins with the app's current car again. */
function useForgetCar() {
  const { dispatch, getState } = useStore<RootState>();
  useEffect(
    () => () => {
      // The cleanup also runs when one of several open settings screens goes; the remaining one
      // still needs the selected car.
      if (isOpen(CarSettings)) return;
      dispatch(statusByCarIdSelectedUnmount());
      dispatch(clearUserSelectedCar());
      // Read from the store at this moment, since a value captured at mount could be outdated.
      if (evSetUpTriggeredFromSelector(getState())) dispatch(evSetupComplete());
    },
    [dispatch, getState],
  );
}

/** The way back: after a set-up to the screen on which that was started. */
export function useLeaveCarSettings() {
  const navigation = useAppStackNavigation();
  const { fromScene } = useAppRoute<'CarSettings'>().params;
  const hasSmartTab = useIsSmartTabEnabled();
  const origin = useSelector(evSetUpTriggeredFromSelector);
  useForgetCar();
  return () => {
    const start = origin === CarSettings ? undefined : (origin ?? fromScene);
    const list = APP_CONFIG.MULTIPLE_CARS_ENABLED ? undefined : Settings;
    // With the smart tab, no origin and several cars allowed, the target is undefined and the
    // handler simply goes back.
    const target = hasSmartTab ? (start ?? list) : Settings;
    if (!target || !navigation.popTo(target)) navigation.goBack();
  };
}
