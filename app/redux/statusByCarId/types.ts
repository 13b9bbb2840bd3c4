import type { CarExternalApiState, LEGACY_VEHICLE_STATE } from '#/config/enumerations';

export const CHARGING_STATE = {
  UNPLUGGED_SMART: 'UNPLUGGED_SMART',
  UNPLUGGED_UNMANAGED: 'UNPLUGGED_UNMANAGED',
  SMART_SCHEDULED: 'SMART_SCHEDULED',
  SMART_PREPARE: 'SMART_PREPARE',
  SMART_NOW: 'SMART_NOW',
  SMART_SOLAR_SCHEDULED: 'SMART_SOLAR_SCHEDULED',
  SMART_SOLAR_PREPARE: 'SMART_SOLAR_PREPARE',
  SMART_SOLAR_NOW: 'SMART_SOLAR_NOW',
  SOLAR_ONLY_SCHEDULED: 'SOLAR_ONLY_SCHEDULED',
  SOLAR_ONLY_PREPARE: 'SOLAR_ONLY_PREPARE',
  SOLAR_ONLY_NOW: 'SOLAR_ONLY_NOW',
  SOLAR_GRID_SCHEDULED: 'SOLAR_GRID_SCHEDULED',
  SOLAR_GRID_PREPARE: 'SOLAR_GRID_PREPARE',
  SOLAR_GRID_NOW: 'SOLAR_GRID_NOW',
  BOOST_PREPARE: 'BOOST_PREPARE',
  BOOST_NOW: 'BOOST_NOW',
  COMPLETE: 'COMPLETE',
  NOT_CHARGING_SMART: 'NOT_CHARGING_SMART',
  NOT_CHARGING_UNMANAGED: 'NOT_CHARGING_UNMANAGED',
  CHARGING_OTHER: 'CHARGING_OTHER',
  UNKNOWN: 'UNKNOWN',
} as const;
export type CHARGING_STATE = (typeof CHARGING_STATE)[keyof typeof CHARGING_STATE];

type VehicleHardwareState = 'ONLINE_UNPLUGGED' | 'ONLINE_PLUGGED_IN' | 'WAITING' | 'OFFLINE';
type ChargerHardwareState = 'ONLINE' | 'ONLINE_CHARGING' | 'WAITING' | 'OFFLINE';

export type CarHardwareState = {
  vehicle?: { state: VehicleHardwareState; last_updated: string };
  charger?: { state: ChargerHardwareState; last_updated: string | null };
};

export type CarStatus = {
  vehicle_id: number;
  description: string;
  /** Null while the car's own data isn't available. */
  charge_level_percentage: number | null;
  target_charge_level_percentage: number | null;
  charging_state: CHARGING_STATE;
  vehicle_state: LEGACY_VEHICLE_STATE;
  is_charging: boolean;
  minutes_until_full: number | null;
  smart_charge_enabled: boolean;
  /** "HH:MM:SS" */
  ready_by_time: string;
  /** In time order; the first coming one that is on is the next charge. */
  scheduled_charge_times: { timestamp: string; power_on: boolean }[];
  hardware_state?: CarHardwareState;
  external_api_state: CarExternalApiState;
  vehicle_modified_at_externally: string | null;
  evse_modified_at_externally: string | null;
  vehicle_is_online?: boolean;
  can_permanently_unlink: boolean;
};
