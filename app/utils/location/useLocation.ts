import { useCallback, useEffect, useRef, useState } from 'react';
import { translate } from '#/i18n/translator';
import { showAlert } from '#/platform/alert';
import { watchPosition } from '#/platform/location';
import type { PositionReading } from '#/platform/location.types';
import { showPermissionsBlockedAlert } from './permissionsAlert';
import { useLocationPermissions } from './useLocationPermissions';

/** Says why there is no position, once until there is one again. */
function watchAndTell(onReading: (reading: PositionReading) => void) {
  let told = '';
  return watchPosition({
    onReading: (reading) => {
      told = '';
      onReading(reading);
    },
    onError: (message) => {
      if (message !== told) showAlert(message, '', [{ text: translate('Okay') }]);
      told = message;
    },
  });
}

/**
 * Follows the user's position for as long as that is allowed. Only while `isAsking` the user is
 * asked for it without having pressed anything.
 */
export function useLocation(isAsking = true) {
  const { locationPermission, ...permissions } = useLocationPermissions();
  const [currentLocation, setCurrentLocation] = useState<PositionReading>();
  const hasAsked = useRef(false);
  const [timesAsked, setTimesAsked] = useState(0);

  const { requestPermission: request } = permissions;
  const requestPermission = useCallback(async () => {
    hasAsked.current = true;
    setTimesAsked((times) => times + 1);
    return locationPermission === 'granted' ? locationPermission : request();
  }, [locationPermission, request]);

  // Whoever asks once more may have turned the phone's position on since.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time
  useEffect(() => {
    if (locationPermission === 'granted') return watchAndTell(setCurrentLocation);
  }, [locationPermission, timesAsked]);

  useEffect(() => {
    if (!isAsking) return;
    if (locationPermission === 'denied') requestPermission();
    // Whoever has just refused needs no further question.
    if (locationPermission === 'blocked' && !hasAsked.current) showPermissionsBlockedAlert();
  }, [locationPermission, isAsking, requestPermission]);

  return { currentLocation, locationPermission, requestPermission };
}
