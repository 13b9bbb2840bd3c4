import { useRef, useState } from 'react';
import type { Place } from '#/config/mapRegions';
import { PermissionUtils, readPosition } from '#/platform/location';
import { logError } from '#/utils/crashReporting';
import { useAppState } from '#/utils/hooks/useAppState';
import { showPermissionsBlockedAlert } from '#/utils/location/permissionsAlert';

/**
 * Reads the user's position once the map stands, and again at each return to the app. Unless
 * `isPicked` says that there is a better place, the user is asked for it.
 */
export function useMapPosition(isPicked: boolean, onRead: (place: Place) => void) {
  const [currentLocation, setCurrentLocation] = useState<Place>();
  const latest = useRef({ isPicked, onRead });
  latest.current = { isPicked, onRead };
  const isAsking = useRef(false);
  const hasLeftForQuestion = useRef(false);

  const findPosition = async () => {
    isAsking.current = true;
    try {
      let status = await PermissionUtils.checkLocationPermission();
      if (!latest.current.isPicked) {
        if (status === 'denied') status = await PermissionUtils.requestLocationPermission();
        if (status === 'denied' || status === 'blocked') showPermissionsBlockedAlert();
      }
      if (status !== 'granted') return;
      const { coords } = await readPosition();
      const place = { latitude: coords.latitude, longitude: coords.longitude };
      setCurrentLocation(place);
      latest.current.onRead(place);
    } catch (error) {
      logError(error as Error);
    } finally {
      isAsking.current = false;
    }
  };

  // The phone's own questions take the app out of the front, too: for the permission, and on Android
  // for a position that is switched off.
  useAppState({
    onBackground: () => {
      hasLeftForQuestion.current = isAsking.current;
    },
    onForeground: () => {
      if (!hasLeftForQuestion.current) findPosition();
    },
  });
  return { currentLocation, findPosition };
}
