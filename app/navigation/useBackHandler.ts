import { useCallback } from 'react';
import { BackHandler } from 'react-native';
import { useDispatch } from 'react-redux';
import { useDemoMode } from '#/demo/useDemoMode';
import { exitApp } from '#/redux/device/slice';
import { useHardwareBackButton } from '#/utils/hooks/useHardwareBackButton';
import { getCurrentScene, navigationRef } from './navigationService';
import { AppStackRouteNames, TabRouteNames } from './routeNames';

const EXITS: string[] = [AppStackRouteNames.Dashboard, AppStackRouteNames.Landing];

/** Tabs that the back button doesn't leave. */
const TAB_ROOTS: string[] = [
  TabRouteNames.Stats,
  TabRouteNames.Rewards,
  TabRouteNames.Settings,
  TabRouteNames.BillCredits,
  TabRouteNames.Smart,
];

/** What the phone's back button does where no screen has a use for it. */
export function useBackHandler() {
  const dispatch = useDispatch();
  const { isDemoMode, closeDemo } = useDemoMode();
  const handlePress = useCallback(() => {
    const name = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
    if (!name) return true;
    if (EXITS.includes(name)) {
      if (isDemoMode) closeDemo();
      dispatch(exitApp());
      BackHandler.exitApp();
      return true;
    }
    // What it waits for goes on by itself, and would come back to an empty place.
    if (name === AppStackRouteNames.Loading) return navigationRef.canGoBack();
    return TAB_ROOTS.includes(name) && getCurrentScene() === AppStackRouteNames.TabStack;
  }, [dispatch, isDemoMode, closeDemo]);
  useHardwareBackButton(handlePress);
}
