// What a car has charged before the backend started: much at night, now and then on the road.
import type { ChargingSubSession } from '#/screens/sessions/types';
import { atTime, DAY, iso } from '../clock.ts';

type Habit = Pick<ChargingSubSession, 'mode'> & { upTo: number; ends: string; pence: number };

/** Each up to its share of the sessions, added to those before it. */
const HABITS: Habit[] = [
  { mode: 'SMART', upTo: 0.72, ends: '04:30', pence: 9 },
  { mode: 'BOOST', upTo: 0.82, ends: '20:40', pence: 28 },
  { mode: 'UNMANAGED_HOME', upTo: 0.9, ends: '22:15', pence: 25 },
  { mode: 'UNMANAGED_OTG', upTo: 1, ends: '13:20', pence: 55 },
];

/** Always the same number from 0 to 1 for the same day of a car. */
function dice(...seed: [car: number, day: number, purpose: number]) {
  const [car, day, purpose] = seed;
  const value = Math.sin(car * 12.9898 + day * 78.233 + purpose * 37.719) * 43_758.5453;
  return value - Math.floor(value);
}

type Past = {
  carId: number;
  battery: number;
  days: number;
  perDay: number;
  zone: string;
  currency?: string;
};

/** Newest first. */
export function pastSessions(now: number, past: Past): ChargingSubSession[] {
  const { carId, battery, days, perDay, zone, currency = 'GBP' } = past;
  return Array.from({ length: days }, (_, index) => index + 1)
    .filter((day) => dice(carId, day, 1) < perDay)
    .map((day) => {
      const chance = dice(carId, day, 2);
      const { mode, ends, pence } = HABITS.find(({ upTo }) => chance < upTo) ?? HABITS[0];
      const kWh = battery * (0.12 + 0.5 * dice(carId, day, 3));
      const minutesEarlier = Math.floor(dice(carId, day, 4) * 90);
      return {
        id: `session-${carId}-${days - day}`,
        end: iso(atTime(now - day * DAY, ends, zone) - minutesEarlier * 60_000),
        mode,
        energy_delivered_watt_hours: Math.round(kWh * 1000),
        percentage_added: Math.round((kWh / battery) * 100),
        cost: Math.round(kWh * pence),
        currency,
      };
    });
}
