// A car that lives on the backend's clock: it waits for its planned charge, fills up, drives off at
// its ready-by time and comes home in the evening.
import type { Car } from '#/redux/carsById/types';
import type { ChargingSettings } from '#/redux/chargingSettings/types';
import type { ScheduleGroup } from '#/redux/smartSchedule/types';
import type { CarStatus, CHARGING_STATE } from '#/redux/statusByCarId/types';
import type { ChargingSubSession } from '#/screens/sessions/types';
import { atTime, DAY, HOUR, iso, MINUTE, nextTime, timeOfDay, weekdayOf } from '../clock.ts';

const CHARGER_KW = 7.4;
const STARTING = 10_000;
const COMES_HOME = '18:00';
const DRIVEN_PERCENT = 45;

type Plan = { start: number; end: number };

export type SimulatedCar = {
  car: Car;
  settings: ChargingSettings;
  schedule: { defaultTime: string; groups: ScheduleGroup[]; override?: number };
  sessions: ChargingSubSession[];
  level: number | null;
  isPluggedIn: boolean;
  isOffline: boolean;
  boostedAt?: number;
  /** Set by a control or a seed: the car stays in this state until something is changed. */
  fixedState?: CHARGING_STATE;
  isAway?: boolean;
  plan?: Plan;
  /** The moment up to which the car's life has been worked out. */
  asOf: number;
};

type Surroundings = { now: number; zone: string; price: number; currency: string };

export function nextReadyBy({ schedule }: SimulatedCar, now: number, zone: string) {
  if (schedule.override && schedule.override > now) return schedule.override;
  for (let day = 0; day < 8; day += 1) {
    const weekday = weekdayOf(now + day * DAY, zone);
    const group = schedule.groups.find(({ days }) => days.includes(weekday as never));
    const time = group?.ready_by_time ?? schedule.defaultTime;
    const moment = atTime(now + day * DAY, time, zone);
    if (moment > now) return moment;
  }
  return nextTime(now, schedule.defaultTime, zone);
}

const hoursToFull = (car: SimulatedCar) => {
  const missing = car.settings.max_charge_percent - (car.level ?? 0);
  return (Math.max(0, missing) / 100) * (car.car.trim.battery_size / CHARGER_KW);
};

/** The charge ends when the car must be ready, in the cheap hours before. */
function makePlan(car: SimulatedCar, now: number, zone: string): Plan | undefined {
  if (!car.isPluggedIn || !car.settings.dynamic_charging_enabled || hoursToFull(car) === 0) {
    return undefined;
  }
  const end = nextReadyBy(car, now, zone) - 30 * MINUTE;
  const start = Math.max(end - hoursToFull(car) * HOUR, now + 5 * MINUTE);
  return { start, end: start + hoursToFull(car) * HOUR };
}

/** Call it after a change of settings, schedule or plug. */
export function replan(car: SimulatedCar, now: number, zone: string) {
  car.plan = makePlan(car, now, zone);
}

const chargeStart = (car: SimulatedCar) =>
  car.boostedAt === undefined ? car.plan?.start : car.boostedAt + STARTING;

/** Works out what has happened since the last look. */
export function live(car: SimulatedCar, { now, zone, price, currency }: Surroundings) {
  if (car.fixedState || car.level === null) {
    car.asOf = now;
    return;
  }
  while (car.asOf < now) {
    if (!car.isPluggedIn) {
      const home = nextTime(car.asOf, COMES_HOME, zone);
      if (home > now) break;
      car.asOf = home;
      car.isPluggedIn = true;
      car.level = Math.max(10, car.level - DRIVEN_PERCENT);
      replan(car, home, zone);
      continue;
    }
    const leaves = nextReadyBy(car, car.asOf, zone);
    const start = chargeStart(car);
    const until = Math.min(leaves, now);
    if (start !== undefined && start < until)
      charge(car, Math.max(start, car.asOf), until, price, currency);
    if (leaves > now) break;
    car.asOf = leaves;
    car.isPluggedIn = false;
    car.boostedAt = undefined;
    car.plan = undefined;
  }
  car.asOf = now;
}

function charge(car: SimulatedCar, from: number, until: number, price: number, currency: string) {
  const target = car.settings.max_charge_percent;
  if ((car.level ?? 0) >= target) return;
  const gained = ((until - from) / HOUR) * (CHARGER_KW / car.car.trim.battery_size) * 100;
  const before = car.level ?? 0;
  car.level = Math.min(target, before + gained);
  if (car.level < target) return;
  const mode = car.boostedAt === undefined ? 'SMART' : 'BOOST';
  const kWh = ((target - before) / 100) * car.car.trim.battery_size;
  car.boostedAt = undefined;
  car.plan = undefined;
  if (kWh < 0.5) return;
  car.sessions.unshift({
    id: `${car.car.id}-${until}`,
    end: iso(until),
    mode,
    energy_delivered_watt_hours: Math.round(kWh * 1000),
    percentage_added: Math.round(target - before),
    cost: Math.round(kWh * price),
    currency,
  });
}

const isFull = (car: SimulatedCar) => (car.level ?? 0) >= car.settings.max_charge_percent;

export function chargingState(car: SimulatedCar, now: number): CHARGING_STATE {
  if (car.fixedState) return car.fixedState;
  const isSmart = car.settings.dynamic_charging_enabled;
  if (!car.isPluggedIn) return isSmart ? 'UNPLUGGED_SMART' : 'UNPLUGGED_UNMANAGED';
  if (isFull(car)) return 'COMPLETE';
  if (car.boostedAt !== undefined) {
    return now < car.boostedAt + STARTING ? 'BOOST_PREPARE' : 'BOOST_NOW';
  }
  if (!isSmart) return 'NOT_CHARGING_UNMANAGED';
  if (!car.plan) return 'NOT_CHARGING_SMART';
  return now >= car.plan.start ? 'SMART_NOW' : 'SMART_SCHEDULED';
}

function vehicleState(state: CHARGING_STATE, isAway?: boolean): CarStatus['vehicle_state'] {
  if (state.startsWith('UNPLUGGED')) return 'UNPLUGGED';
  if (state === 'CHARGING_OTHER') return isAway ? 'UNMANAGED_OTG' : 'UNMANAGED_HOME';
  if (state.startsWith('NOT_CHARGING')) return 'UNMANAGED_HOME';
  if (state === 'UNKNOWN') return 'UNDEFINED';
  if (state.startsWith('SOLAR') || state === 'SMART_SOLAR_PREPARE') {
    const phase = state.split('_').at(-1);
    return phase === 'PREPARE' ? 'SMART_PREPARE' : (`SMART_SOLAR_${phase}` as 'SMART_SOLAR_NOW');
  }
  return state as CarStatus['vehicle_state'];
}

export function carStatus(car: SimulatedCar, now: number, zone: string): CarStatus {
  const state = chargingState(car, now);
  const isCharging = state.endsWith('_NOW') || state === 'CHARGING_OTHER';
  const isUnplugged = state.startsWith('UNPLUGGED');
  const updated = car.isOffline ? iso(now - 5 * HOUR) : iso(now - MINUTE);
  const plan = state.endsWith('SCHEDULED')
    ? (car.plan ?? { start: now + 4 * HOUR, end: now + 8 * HOUR })
    : car.plan;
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
    scheduled_charge_times:
      plan && plan.end > now
        ? [
            { timestamp: iso(plan.start), power_on: true },
            { timestamp: iso(plan.end), power_on: false },
          ]
        : [],
    hardware_state: {
      vehicle: {
        state: car.isOffline ? 'OFFLINE' : isUnplugged ? 'ONLINE_UNPLUGGED' : 'ONLINE_PLUGGED_IN',
        last_updated: updated,
      },
      charger: {
        state: car.isOffline ? 'OFFLINE' : isCharging ? 'ONLINE_CHARGING' : 'ONLINE',
        last_updated: updated,
      },
    },
    external_api_state: car.car.external_api_state,
    vehicle_modified_at_externally: updated,
    evse_modified_at_externally: updated,
    vehicle_is_online: !car.isOffline,
    can_permanently_unlink: true,
  };
}
