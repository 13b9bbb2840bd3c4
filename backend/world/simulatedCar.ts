// A car that lives on the backend's clock: it charges as planned or boosted, drives off at its
// ready-by time and comes home in the evening.
import type { CHARGING_SESSION_TYPE } from '#/config/enumerations';
import type { Car } from '#/redux/carsById/types';
import type { ChargingSettings } from '#/redux/chargingSettings/types';
import type { ScheduleGroup } from '#/redux/smartSchedule/types';
import type { CHARGING_STATE } from '#/redux/statusByCarId/types';
import { atTime, daysLater, HOUR, MINUTE, nextTime, weekdayOf } from '../clock.ts';
import { cheapestSlots, type Home, lowestPrice, QUARTER, type Slot } from './chargePlan.ts';
import type { History } from './pastSessions.ts';
import {
  addSlice,
  CHARGER_KW,
  energyOf,
  makeSession,
  type Session,
  type Slice,
} from './sessions.ts';

const COMES_HOME = '18:00';
const DRIVEN_PERCENT = 30;
/** How long a car is at home, or away, at the least. */
const STAY = 8 * HOUR;
/** A planned charge begins no sooner than this. */
const LEAD = 5 * MINUTE;
/** What a boost needs until power flows. */
export const STARTING = 10_000;

export type SimulatedCar = {
  car: Car;
  settings: ChargingSettings;
  schedule: { defaultTime: string; groups: ScheduleGroup[]; override?: number };
  /** Newest first. */
  sessions: Session[];
  /** How it has charged here before the backend started. */
  history?: History;
  /** Null while the maker's account isn't linked. */
  level: number | null;
  isPluggedIn: boolean;
  /** When it was plugged in, or drove off. */
  since: number;
  isOffline: boolean;
  isAway?: boolean;
  boostedAt?: number;
  /** Set by a control or a seed: the car stays in this state until something is changed. */
  fixedState?: CHARGING_STATE;
  plan: Slot[];
  /** The session that still runs. */
  charge?: { mode: CHARGING_SESSION_TYPE; slices: Slice[] };
  /** The moment up to which the car's life has been worked out. */
  asOf: number;
};

export function nextReadyBy({ schedule }: SimulatedCar, now: number, zone: string) {
  if (schedule.override && schedule.override > now) return schedule.override;
  for (let day = 0; day < 8; day += 1) {
    const noon = daysLater(now, day, zone);
    const weekday = weekdayOf(noon, zone);
    const group = schedule.groups.find(({ days }) => days.some((one) => one === weekday));
    const time = group?.ready_by_time ?? schedule.defaultTime;
    const moment = atTime(noon, time, zone);
    if (moment > now) return moment;
  }
  return nextTime(now, schedule.defaultTime, zone);
}

const missingKWh = ({ car, level, settings }: SimulatedCar) =>
  (Math.max(0, settings.max_charge_percent - (level ?? 0)) / 100) * car.trim.battery_size;

export const hoursToFull = (car: SimulatedCar) => missingKWh(car) / CHARGER_KW;

export const isIn = (slots: Slot[], moment: number) =>
  slots.some(({ start, end }) => start <= moment && moment < end);

function priceLimitOf({ settings }: SimulatedCar, home: Home) {
  if (settings.only_charge_off_peak) return lowestPrice(home);
  return settings.price_threshold === null ? Infinity : Number(settings.price_threshold);
}

/** Call it after a change of settings, schedule, tariff or plug. */
export function replan(car: SimulatedCar, home: Home) {
  const { now, zone } = home;
  const isCharging = isIn(car.plan, now);
  car.plan = [];
  const isAbleTo = car.isPluggedIn && car.level !== null;
  if (!isAbleTo || !car.settings.dynamic_charging_enabled) return;
  const wish = {
    from: isCharging ? Math.floor(now / QUARTER) * QUARTER : now + LEAD,
    hours: hoursToFull(car),
    priceLimit: priceLimitOf(car, home),
  };
  const readyBy = nextReadyBy(car, now, zone);
  car.plan = cheapestSlots({ ...wish, until: readyBy }, home);
  if (car.plan.length > 0) return;
  car.plan = cheapestSlots({ ...wish, until: nextReadyBy(car, readyBy, zone) }, home);
}

/** Ends the running session; one of less than half a kWh isn't worth an entry. */
export function endSession(car: SimulatedCar, moment: number, home: Home) {
  const { charge } = car;
  car.charge = undefined;
  if (!charge || energyOf(charge.slices) < 0.5) return;
  const id = `session-${car.car.id}-${Math.round(moment)}`;
  const battery = car.car.trim.battery_size;
  car.sessions.unshift(
    makeSession({ id, battery, ...charge, end: moment, pluggedIn: car.since }, home),
  );
}

function modeOf(car: SimulatedCar): CHARGING_SESSION_TYPE {
  if (car.boostedAt !== undefined) return 'BOOST';
  return car.settings.dynamic_charging_enabled ? 'SMART' : 'UNMANAGED_HOME';
}

/** Charges from one moment to another, between which the price doesn't change. */
function takeEnergy(car: SimulatedCar, from: number, until: number, home: Home) {
  const missing = missingKWh(car);
  const kWh = Math.min(missing, ((until - from) / HOUR) * CHARGER_KW);
  car.charge ??= { mode: modeOf(car), slices: [] };
  addSlice(car.charge.slices, { start: from, end: from + (kWh / CHARGER_KW) * HOUR, kWh });
  if (kWh < missing) {
    car.level = (car.level ?? 0) + (kWh / car.car.trim.battery_size) * 100;
    return;
  }
  car.level = car.settings.max_charge_percent;
  car.boostedAt = undefined;
  car.plan = [];
  endSession(car, from + (kWh / CHARGER_KW) * HOUR, home);
}

function chargeUntil(car: SimulatedCar, until: number, home: Home) {
  const slots =
    car.boostedAt === undefined ? car.plan : [{ start: car.boostedAt + STARTING, end: until }];
  for (const { start, end } of slots) {
    let from = Math.max(start, car.asOf);
    while (from < Math.min(end, until) && missingKWh(car) > 0) {
      const next = Math.min((Math.floor(from / QUARTER) + 1) * QUARTER, end, until);
      takeEnergy(car, from, next, home);
      from = next;
    }
  }
}

function driveOff(car: SimulatedCar, home: Home) {
  endSession(car, home.now, home);
  for (const { more } of car.sessions) more.unplugged ??= home.now;
  Object.assign(car, { isPluggedIn: false, since: home.now, boostedAt: undefined, plan: [] });
}

function comeHome(car: SimulatedCar, home: Home) {
  car.level = Math.max(10, (car.level ?? 0) - DRIVEN_PERCENT);
  Object.assign(car, { isPluggedIn: true, since: home.now });
  replan(car, home);
  // Without smart charging power flows as soon as the car is plugged in.
  if (!car.settings.dynamic_charging_enabled) {
    car.plan = [{ start: home.now, end: home.now + hoursToFull(car) * HOUR }];
  }
}

/** Works out what has happened since the last look. */
export function live(car: SimulatedCar, home: Home) {
  const { now, zone } = home;
  if (car.fixedState || car.level === null) car.asOf = now;
  while (car.asOf < now) {
    const turn = car.isPluggedIn
      ? nextReadyBy(car, car.asOf, zone)
      : nextTime(car.asOf, COMES_HOME, zone);
    const until = Math.min(turn, now);
    chargeUntil(car, until, home);
    car.asOf = until;
    if (until < turn) return;
    const then = { ...home, now: turn };
    if (turn - car.since < STAY) replan(car, then);
    else if (car.isPluggedIn) driveOff(car, then);
    else comeHome(car, then);
  }
}
