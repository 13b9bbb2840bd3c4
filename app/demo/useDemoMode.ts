import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { getDeviceTimeZone } from '#/platform/locales';
import { carsByIdSetDemoMode } from '#/redux/carsById/slice';
import { chargingSettingsSetDemoMode } from '#/redux/chargingSettings/slice';
import { oauthLogout } from '#/redux/oauth/slice';
import { setSmartScheduleDemoMode } from '#/redux/smartSchedule/slice';
import { statusByCarIdSetDemoMode } from '#/redux/statusByCarId/slice';
import { patchUserProfileSuccess } from '#/redux/userProfile/slice';
import type { UserProfile } from '#/redux/userProfile/types';
import { logError } from '#/utils/crashReporting';
import { demoStore } from './demoStore';

/** The demo is the normal dashboard over a made-up car; nothing of it reaches the server. */
export function useDemoMode() {
  const dispatch = useDispatch();
  const isDemoMode = demoStore.use.isDemoMode();

  const setupDemoData = useCallback(() => {
    demoStore.getState().setIsDemoMode(true);
    try {
      dispatch(carsByIdSetDemoMode());
      dispatch(chargingSettingsSetDemoMode());
      dispatch(setSmartScheduleDemoMode());
      dispatch(statusByCarIdSetDemoMode());
      // The car stands where the phone is.
      const profile = { timezone_name: getDeviceTimeZone() } as UserProfile;
      dispatch(patchUserProfileSuccess({ profile }));
    } catch (error) {
      logError(error);
    }
  }, [dispatch]);

  const closeDemo = useCallback(() => {
    SnackbarProvider.hide();
    try {
      dispatch(oauthLogout({ isDemoMode: true }));
    } catch (error) {
      logError(error);
    }
    demoStore.getState().setIsDemoMode(false);
  }, [dispatch]);

  return { isDemoMode, setupDemoData, closeDemo };
}
