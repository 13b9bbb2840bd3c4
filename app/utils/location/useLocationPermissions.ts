import { useCallback, useState } from 'react';
import { PermissionUtils } from '#/platform/location';
import type { LocationPermissionStatus } from '#/platform/location.types';
import { useAppState } from '../hooks/useAppState';
import { useMount } from '../hooks/useMount';

/** Whether the app may know where the user is; there is no status before the first check. */
export function useLocationPermissions() {
  const [locationPermission, setLocationPermission] = useState<LocationPermissionStatus>();
  const checkPermissionStatus = useCallback(async () => {
    setLocationPermission(await PermissionUtils.checkLocationPermission());
  }, []);
  const requestPermission = useCallback(async () => {
    const status = await PermissionUtils.requestLocationPermission();
    setLocationPermission(status);
    return status;
  }, []);
  useMount(() => {
    checkPermissionStatus();
  });
  // The user may come back from the phone's settings.
  useAppState({ onForeground: checkPermissionStatus });
  return { locationPermission, checkPermissionStatus, requestPermission };
}
