import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  type LocationSubscription,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import type { LocationPermissionStatus, PositionReading, PositionWatch } from './location.types';

type Answer = Pick<LocationPermissionResponse, 'android' | 'canAskAgain' | 'granted' | 'status'>;

/** Android may have granted the approximate position alone: too little where it has to be exact. */
export function toStatus(answer: Answer, isExact: boolean): LocationPermissionStatus {
  const { android, canAskAgain, granted, status } = answer;
  if (granted && !(isExact && android?.accuracy === 'coarse')) return 'granted';
  return canAskAgain || status === 'undetermined' ? 'denied' : 'blocked';
}

export const PermissionUtils = {
  checkLocationPermission: async (isExact = false) =>
    toStatus(await getForegroundPermissionsAsync(), isExact),
  /** Shows the phone's own question where it still may. */
  requestLocationPermission: async (isExact = false) =>
    toStatus(await requestForegroundPermissionsAsync(), isExact),
};

/** The phone's position is off, and the user has just told Android to leave it so. */
const isLeftOff = (error: { code?: string }) => error.code === 'ERR_LOCATION_SETTINGS_UNSATISFIED';

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Follows the phone until the returned function is called. */
export function watchPosition({ onReading, onError }: PositionWatch) {
  let subscription: LocationSubscription | undefined;
  let isOver = false;
  const stop = () => {
    isOver = true;
    subscription?.remove();
  };
  const options = { accuracy: Accuracy.High, distanceInterval: 5, timeInterval: 2000 };
  watchPositionAsync(options, onReading, onError)
    .then((started) => {
      subscription = started;
      if (isOver) stop();
    })
    .catch((error) => !isOver && !isLeftOff(error) && onError(messageOf(error)));
  return stop;
}

export const readPosition = (): Promise<PositionReading> =>
  getCurrentPositionAsync({ accuracy: Accuracy.High });
