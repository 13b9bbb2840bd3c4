/** The dashboard's notices (ms). */
export const FIRMWARE_SNACKBAR_DELAY = 3000;
export const FIRMWARE_SNACKBAR_SHOW_INTERVAL = 24 * 60 * 60 * 1000;
export const FIRMWARE_SNACKBAR_SHOW_MAX_TIMES = 2;
export const CHARGER_LOG_SNACKBAR_DELAY = 4000;

/** When most cars have begun or ended the boost that they were told to (ms). */
export const CAR_REACTS_WITHIN = 15_000;

/** A charger counts as online while its last update is less than this many minutes old. */
export const EVSE_OFFLINE_THRESHOLD_MINUTES = 15;

/** Radius of the home location's circle on the map, in metres. */
export const HOME_LOCATION_RADIUS = 250;

/** Bounds of the price limit when the tariff gives none, in minor currency units per kWh. */
export const OFF_PEAK_RATE = { MIN: -10, MAX: 20 } as const;

/** Time-out of every request to the backend (ms). */
export const TIMEOUT = 60_000;
/** Time-out of the session's refresh, for which all other requests wait (ms). */
export const REFRESH_TIMEOUT = 12_000;
/** How long a request may still take that began before the network was back (ms). */
export const LAST_CHANCE = 3000;
/** How long the first try waits that the app makes by itself after a failure (ms). */
export const RETRY_PAUSE = 5000;
/**
 * A server may still be at work when the connection, or a gateway, has given up: how often the app
 * looks for what it has asked for, and how long it waits between two looks (ms).
 */
export const LOOKS = 6;
export const LOOK_PAUSE = 2000;
