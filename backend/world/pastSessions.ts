// What a car has charged before the backend started: much at night, now and then on the road.
import type { CHARGING_SESSION_TYPE } from '#/config/enumerations';
import { atTime, DAY, HOUR, MINUTE } from '../clock.ts';
import { type Home, QUARTER } from './chargePlan.ts';
import { CHARGER_KW, makeSession, type Place, type Session, type Slice } from './sessions.ts';
import type { SimulatedCar } from './simulatedCar.ts';

export type History = {
  days: number;
  /** How many sessions a day has, at most one. */
  perDay: number;
  /** So many days ago the charger was offline: only the battery tells that the car has charged. */
  silentDay?: number;
  /** Where it charges on the road; anywhere else than others do. */
  places?: Place[];
};

type Habit = {
  mode: CHARGING_SESSION_TYPE;
  /** Its share of the sessions, added to those before it. */
  upTo: number;
  ends: string;
  /** How many minutes earlier it may end. */
  spread: number;
  /** How many hours before the end the car is plugged in, at the least. */
  waits: number;
  /** The part of the energy that comes from the roof. */
  solar?: number;
  places?: Place[];
};

const PLACES: Place[] = [
  {
    type: 'supercharger',
    name: 'Tesla Supercharger',
    address: 'Trowell Services, M1',
    price: 47,
    north: 0.004,
    east: -0.118,
  },
  {
    type: 'public',
    name: 'Market Square Car Park',
    address: 'Castle Street 4',
    price: 55,
    north: 0.021,
    east: 0.034,
  },
  { type: 'other', name: 'Riverside Hotel', address: '', price: 39, north: -0.052, east: 0.061 },
  { type: 'away', name: 'Away', address: '', north: 0.13, east: 0.09 },
];

const HABITS: Habit[] = [
  { mode: 'SMART', upTo: 0.72, ends: '04:30', spread: 10, waits: 9 },
  { mode: 'BOOST', upTo: 0.82, ends: '20:40', spread: 90, waits: 0 },
  { mode: 'UNMANAGED_HOME', upTo: 0.9, ends: '22:15', spread: 90, waits: 0 },
  { mode: 'UNMANAGED_OTG', upTo: 1, ends: '13:20', spread: 90, waits: 0, places: PLACES },
];

const HABITS_WITH_SOLAR: Habit[] = [
  { mode: 'SMART', upTo: 0.2, ends: '15:30', spread: 60, waits: 6, solar: 1 },
  { mode: 'SMART', upTo: 0.45, ends: '16:30', spread: 60, waits: 7, solar: 0.6 },
  ...HABITS,
];

const HABITS_WITHOUT_SMART: Habit[] = [
  { mode: 'UNMANAGED_HOME', upTo: 0.75, ends: '22:15', spread: 90, waits: 0 },
  ...HABITS.slice(1),
];

/** Always the same number from 0 to 1 for the same day of a car. */
function dice(...seed: [car: number, day: number, purpose: number]) {
  const [car, day, purpose] = seed;
  const value = Math.sin(car * 12.9898 + day * 78.233 + purpose * 37.719) * 43_758.5453;
  return value - Math.floor(value);
}

/** Charges with full power up to the end, in quarters of an hour. */
function slicesUntil(end: number, kWh: number, solar?: number) {
  const slices: Slice[] = [];
  let start = end - (kWh / CHARGER_KW) * HOUR;
  while (start < end) {
    const next = Math.min((Math.floor(start / QUARTER) + 1) * QUARTER, end);
    const energy = ((next - start) / HOUR) * CHARGER_KW;
    slices.push({ start, end: next, kWh: energy, ...(solar && { solar: energy * solar }) });
    start = next;
  }
  return slices;
}

/** Newest first. */
export function pastSessions({ car, settings, history }: SimulatedCar, home: Home): Session[] {
  if (!history) return [];
  const { days, perDay, silentDay } = history;
  const battery = car.trim.battery_size;
  const smartHabits = home.solar ? HABITS_WITH_SOLAR : HABITS;
  const habits = settings.dynamic_charging_enabled ? smartHabits : HABITS_WITHOUT_SMART;

  const makeDay = (day: number) => {
    const roll = (purpose: number) => dice(car.id, day, purpose);
    const { mode, ends, spread, waits, solar, places } =
      habits.find(({ upTo }) => roll(2) < upTo) ?? HABITS[0];
    const kWh = battery * (0.12 + 0.5 * roll(3));
    const end =
      atTime(home.now - day * DAY, ends, home.zone) - Math.floor(roll(4) * spread) * MINUTE;
    const slices = slicesUntil(end, kWh, solar);
    const pluggedIn = Math.min(slices[0].start - 4 * MINUTE, end - waits * HOUR);
    const known = places && (history.places ?? places);
    const place = known?.[Math.floor(roll(5) * known.length)];
    const facts = {
      id: `session-${car.id}-${days - day}`,
      battery,
      // Nobody tells how a car was charged at a place that nobody knows.
      mode: place?.type === 'away' ? ('UNKNOWN' as const) : mode,
      slices,
      end,
      pluggedIn,
      unplugged: Math.min(end + (waits ? 3 * HOUR : 12 * MINUTE), home.now),
      place,
      silence: roll(6) < 0.15 ? { start: end - 1.5 * HOUR, end: end - HOUR / 2 } : undefined,
    };
    if (day !== silentDay) return makeSession(facts, home);
    const silent = makeSession(
      { ...facts, mode: 'UNMANAGED_HOME', slices: [], place: undefined },
      home,
    );
    return { ...silent, percentage_added: Math.round((kWh / battery) * 100) };
  };

  return Array.from({ length: days + 1 }, (_, day) => day)
    .filter((day) => day === silentDay || dice(car.id, day, 59) < perDay)
    .map(makeDay)
    .filter(({ end }) => Date.parse(end) < home.now);
}
