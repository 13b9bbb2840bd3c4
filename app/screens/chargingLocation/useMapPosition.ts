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

  const ask = async () => {
    isAsking.current = true;
    const status = await PermissionUtils.requestLocationPermission();
    isAsking.current = false;
    return status;
  };

  const findPosition = async () => {
    let status = await PermissionUtils.checkLocationPermission();
    if (!latest.current.isPicked) {
      if (status === 'denied') status = await ask();
      if (status === 'denied' || status === 'blocked') showPermissionsBlockedAlert();
    }
    if (status !== 'granted') return;
    // Where the phone's position is off, Android asks for it in a window of its own.
    isAsking.current = true;
    try {
      const { coords } = await readPosition();
      const place = { latitude: coords.latitude, longitude: coords.longitude };
      setCurrentLocation(place);
      latest.current.onRead(place);
    } catch (error) {
      logError(error as Error);
    }
    isAsking.current = false;
  };

  // The phone's own question takes the app out of the front, too.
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
