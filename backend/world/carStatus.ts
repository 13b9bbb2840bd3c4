/*
 * Turns a simulated car and its home at one moment into the status record that clients read. One
 * charging state is settled first, and the older state name, the charging flag, the schedule and
 * the hardware states are derived from it, so that they agree with each other. A state set by hand
 * skips both the derivation and the solar naming. The code here writes nothing to the car, and the
 * time comes in with the home.
 */
import type { EvseRecord } from '#/redux/evses/types';
import type { CarStatus, CHARGING_STATE } from '#/redux/statusByCarId/types';
import type { SolarSettingsRecord } from '#/screens/energy/types';
import { HOUR, iso, MINUTE, timeOfDay } from '../clock.ts';
import type { Home } from './chargePlan.ts';
import { hoursToFull, isIn, nextReadyBy, type SimulatedCar, STARTING } from './simulatedCar.ts';

/**
 * The first test that matches wins, so the order of the tests is the order of precedence.
 */
function chargingState(car: SimulatedCar, { now, charger }: Home): CHARGING_STATE {
  const { level, boostedAt, plan, settings } = car;
  const isSmart = settings.dynamic_charging_enabled;
  // A car that says nothing is still seen by its charger when it is plugged in.
  if (!car.isPluggedIn && (level !== null || charger)) {
    return isSmart ? 'UNPLUGGED_SMART' : 'UNPLUGGED_UNMANAGED';
  }
  // Silent cars get here when they are plugged in, or when the home has no charger that could tell
  // that they are not.
  if (level === null) return 'UNKNOWN';
  // Comes before boost and plan: a car at its limit is complete even in the middle of a planned
  // slot.
  if (level >= settings.max_charge_percent) return 'COMPLETE';
  if (boostedAt !== undefined) return now < boostedAt + STARTING ? 'BOOST_PREPARE' : 'BOOST_NOW';
  if (isIn(plan, now)) return isSmart ? 'SMART_NOW' : 'CHARGING_OTHER';
  if (!isSmart) return 'NOT_CHARGING_UNMANAGED';
  // Slots that are over don't count, so a plan with nothing but past slots gives
  // NOT_CHARGING_SMART.
  return plan.some(({ start }) => start > now) ? 'SMART_SCHEDULED' : 'NOT_CHARGING_SMART';
}

/** The older name of a state. */
function vehicleState(state: CHARGING_STATE, isAway?: boolean): CarStatus['vehicle_state'] {
  if (state.startsWith('UNPLUGGED')) return 'UNPLUGGED';
  if (state === 'CHARGING_OTHER') return isAway ? 'UNMANAGED_OTG' : 'UNMANAGED_HOME';
  if (state.startsWith('NOT_CHARGING')) return 'UNMANAGED_HOME';
  if (state === 'UNKNOWN') return 'UNDEFINED';
  if (state.startsWith('SOLAR') || state === 'SMART_SOLAR_PREPARE') {
    // The last word is the phase: SOLAR_GRID_NOW and SOLAR_ONLY_NOW both become SMART_SOLAR_NOW,
    // while preparing has one name with the sun or without.
    const phase = state.split('_').at(-1);
    return phase === 'PREPARE' ? 'SMART_PREPARE' : (`SMART_SOLAR_${phase}` as 'SMART_SOLAR_NOW');
  }
  // The other states, such as COMPLETE or BOOST_NOW, keep their name; the cast is unchecked, so a
  // new state passes through here unless it gets a case above.
  return state as CarStatus['vehicle_state'];
}

/** A state that was set by hand has a coming charge too. */
const inSomeHours = (now: number) => [{ start: now + 4 * HOUR, end: now + 8 * HOUR }];

function scheduledTimes(car: SimulatedCar, state: CHARGING_STATE, now: number) {
  if (!car.settings.dynamic_charging_enabled) return [];
  // Filtered by end, so a slot under way stays in the list with a start that has passed.
  const coming = car.plan.filter(({ end }) => end > now);
  const slots = state.endsWith('SCHEDULED') && coming.length === 0 ? inSomeHours(now) : coming;
  return slots.flatMap(({ start, end }) => [
    { timestamp: iso(start), power_on: true },
    { timestamp: iso(end), power_on: false },
  ]);
}

function vehicleHardware(car: SimulatedCar, state: CHARGING_STATE) {
  if (car.isOffline) return 'OFFLINE';
  return state.startsWith('UNPLUGGED') ? 'ONLINE_UNPLUGGED' : 'ONLINE_PLUGGED_IN';
}

function chargerHardware({ is_online, lifecycle_state }: EvseRecord, isCharging: boolean) {
  if (is_online) return isCharging ? 'ONLINE_CHARGING' : 'ONLINE';
  return lifecycle_state === 'PENDING' ? 'WAITING' : 'OFFLINE';
}

/**
 * Reckoned back from now, so the age of an offline car's last report stays at five hours however
 * long it is offline.
 */
export const lastHeardOf = (car: SimulatedCar, now: number) =>
  iso(now - (car.isOffline ? 5 * HOUR : MINUTE));

/** Smart charging has names of its own where it counts on the sun. */
export function withSolar(state: CHARGING_STATE, solar?: SolarSettingsRecord): CHARGING_STATE {
  // SMART_SCHEDULED becomes SOLAR_ONLY_SCHEDULED or SOLAR_GRID_SCHEDULED where solar is used.
  // States outside the pattern, such as COMPLETE and BOOST_NOW, come back unchanged.
  const phase = /^(?:SMART|SOLAR_ONLY|SOLAR_GRID)_(SCHEDULED|PREPARE|NOW)$/.exec(state)?.[1];
  if (!phase) return state;
  const kind = solar?.solar_only_enabled ? 'SOLAR_ONLY' : 'SOLAR_GRID';
  return `${solar?.use_solar ? kind : 'SMART'}_${phase}` as CHARGING_STATE;
}

/** A state that was set by hand is shown as it is. */
const stateOf = (car: SimulatedCar, home: Home) =>
  car.fixedState ?? withSolar(chargingState(car, home), home.solar);

/**
 * CHARGING_OTHER is the one charging state without the ending; the preparing states don't count as
 * charging.
 */
const isActive = (state: CHARGING_STATE) => state.endsWith('_NOW') || state === 'CHARGING_OTHER';

export const isChargingAtHome = (car: SimulatedCar, home: Home) =>
  !car.isAway && isActive(stateOf(car, home));

/**
 * The level is rounded down and the minutes up: 79.6 percent shows as 79, and 1.51 hours as 91
 * minutes.
 */
export function carStatus(car: SimulatedCar, home: Home): CarStatus {
  const { now, zone, charger } = home;
  const state = stateOf(car, home);
  const isCharging = isActive(state);
  const last_updated = lastHeardOf(car, now);
  return {
    vehicle_id: car.car.id,
    description: car.car.description,
    charge_level_percentage: car.level === null ? null : Math.floor(car.level),
    target_charge_level_percentage: car.settings.max_charge_percent,
    charging_state: state,
    vehicle_state: vehicleState(state, car.isAway),
    is_charging: isCharging,
    minutes_until_full: isCharging ? Math.ceil(hoursToFull(car) * 60) : null,
    smart_charge_enabled: car.settings.dynamic_charging_enabled,
    ready_by_time: `${timeOfDay(nextReadyBy(car, now, zone), zone)}:00`,
    scheduled_charge_times: scheduledTimes(car, state, now),
    hardware_state: {
      vehicle: { state: vehicleHardware(car, state), last_updated },
      charger: charger && {
        state: chargerHardware(charger, isCharging && !car.isAway),
        last_updated: charger.modified_at_externally,
      },
    },
    external_api_state: car.car.external_api_state,
    vehicle_modified_at_externally: last_updated,
    evse_modified_at_externally: charger?.modified_at_externally ?? null,
    vehicle_is_online: !car.isOffline,
    can_permanently_unlink: car.car.external_api_state.endsWith('AUTHORISED'),
  };
}
