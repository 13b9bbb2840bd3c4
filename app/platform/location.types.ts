import type { Place } from '#/config/mapRegions';

/**
 * "denied" may be asked again, "blocked" only the settings can change. Whatever else a device
 * answers is neither granted nor to be asked for.
 */
export type LocationPermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type PositionReading = { coords: Place };

export type PositionWatch = {
  onReading: (reading: PositionReading) => void;
  onError: (message: string) => void;
};
