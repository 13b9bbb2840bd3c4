import type { LocationPermissionStatus, PositionReading, PositionWatch } from './location.types';

const STATUSES: Record<PermissionState, LocationPermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

/** Pages that came without encryption have none. */
const findPermission = async () => navigator.permissions?.query({ name: 'geolocation' });

async function checkLocationPermission(): Promise<LocationPermissionStatus> {
  const permission = await findPermission();
  return permission ? STATUSES[permission.state] : 'unavailable';
}

/** Browsers ask when somebody wants the position, and may take long to find it. */
async function requestLocationPermission() {
  const permission = await findPermission();
  if (permission?.state !== 'prompt') return checkLocationPermission();
  await new Promise((resolve) => {
    permission.addEventListener('change', resolve, { once: true });
    navigator.geolocation.getCurrentPosition(resolve, resolve);
  });
  return checkLocationPermission();
}

export const PermissionUtils = { checkLocationPermission, requestLocationPermission };

const OPTIONS = { enableHighAccuracy: true, maximumAge: 0 };

export function watchPosition({ onReading, onError }: PositionWatch, options = OPTIONS) {
  const watch = navigator.geolocation.watchPosition(
    onReading,
    ({ message }) => onError(message),
    options,
  );
  return () => navigator.geolocation.clearWatch(watch);
}

export const readPosition = () =>
  new Promise<PositionReading>((resolve, reject) => {
    const fail = ({ message }: GeolocationPositionError) => reject(new Error(message));
    navigator.geolocation.getCurrentPosition(resolve, fail, OPTIONS);
  });

/** Whoever stands still gives no new reading, so the last one has to do. */
const FROM_LAST_READING = { ...OPTIONS, maximumAge: Number.POSITIVE_INFINITY };

/** Follows the position for as long as the user allows it, and never asks. */
export function followPosition(onReading: PositionWatch['onReading']) {
  let stop: (() => void) | undefined;
  let permission: PermissionStatus | undefined;
  let isOver = false;
  const follow = () => {
    stop?.();
    const isAllowed = !isOver && permission?.state === 'granted';
    stop = isAllowed
      ? watchPosition({ onReading, onError: () => {} }, FROM_LAST_READING)
      : undefined;
  };
  findPermission().then((found) => {
    permission = found;
    permission?.addEventListener('change', follow);
    follow();
  });
  return () => {
    isOver = true;
    permission?.removeEventListener('change', follow);
    follow();
  };
}
