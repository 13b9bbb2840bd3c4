import type { ChargingHistoryTable } from '#/redux/chargingHistoryByCarId/slice';
import type { StatisticsRow } from '#/redux/statistics/types';
import type { ChargingSubSession } from '#/screens/sessions/types';
import { DAY, HOUR, iso, MINUTE, nextMonth, nextTime } from '../clock.ts';
import { type App, notFound, withCar } from '../http.ts';
import { findCar } from '../world/world.ts';

/** Where the slot of an interval ends that begins at a moment. */
const SLOT_ENDS: Record<string, (from: number, zone: string) => number> = {
  'half-hour': (from) => from + 30 * MINUTE,
  day: (from, zone) => nextTime(from, '00:00', zone),
  month: nextMonth,
};
const SESSION_TYPES = { SMART: 0, BOOST: 1, UNMANAGED_HOME: 2, UNMANAGED_OTG: 3 } as const;
/** Grams of carbon and major units per kWh, without smart charging. */
const CARBON = 160;
const PLAIN_PRICE = 0.28;

const typeOf = ({ mode }: ChargingSubSession) =>
  mode in SESSION_TYPES ? SESSION_TYPES[mode as keyof typeof SESSION_TYPES] : 2;

const round = (value: number) => Math.round(value * 1000) / 1000;

function sumUp(sessions: ChargingSubSession[], start: number): StatisticsRow {
  const energy = sessions.reduce((sum, one) => sum + one.energy_delivered_watt_hours / 1000, 0);
  const cost = sessions.reduce((sum, one) => sum + (one.cost ?? 0) / 100, 0);
  return {
    start: iso(start),
    energy_used_kwh: round(energy),
    cost: round(cost),
    cost_per_kwh: energy ? round(cost / energy) : 0,
    cost_currency: sessions[0]?.currency ?? 'GBP',
    carbon_grams: Math.round(energy * CARBON),
  };
}

/** What the same energy would have cost without smart charging. */
const plainCost = (sessions: ChargingSubSession[]) =>
  sessions.reduce(
    (sum, { mode, cost, energy_delivered_watt_hours: energy }) =>
      sum + (mode === 'SMART' ? (energy / 1000) * PLAIN_PRICE : (cost ?? 0) / 100),
    0,
  );

const within = (sessions: ChargingSubSession[], start: number, end: number) =>
  sessions.filter((one) => Date.parse(one.end) >= start && Date.parse(one.end) < end);

export function statisticsArea(app: App) {
  app.get(
    '/devices/:carId/statistics',
    withCar((c, car, { zone }) => {
      const start = Date.parse(c.req.query('start') ?? '');
      const end = Date.parse(c.req.query('end') ?? '');
      const slotEnd = SLOT_ENDS[c.req.query('interval') ?? ''];
      if (!slotEnd) {
        const sessions = within(car.sessions, start, end);
        return c.json([{ ...sumUp(sessions, start), alt_cost: round(plainCost(sessions)) }]);
      }
      const rows: StatisticsRow[] = [];
      for (let from = start; from < end; from = slotEnd(from, zone)) {
        const sessions = within(car.sessions, from, Math.min(slotEnd(from, zone), end));
        for (const session_type of Object.values(SESSION_TYPES)) {
          const ofType = sessions.filter((one) => typeOf(one) === session_type);
          rows.push({ ...sumUp(ofType, from), session_type });
        }
      }
      return c.json(rows);
    }),
  );

  app.get(
    '/devices/:carId/roundal-data',
    withCar((c, car) => {
      const now = c.get('world').clock.now();
      const start = now - Number(c.req.query('days_offset')) * DAY;
      const sessions = within(car.sessions, start, now);
      const total = sumUp(sessions, start);
      return c.json({
        ci_index: 'Low',
        total_co2: total.carbon_grams / 1000,
        total_vary_tariff: total.cost,
        savings: round(plainCost(sessions) - total.cost),
        total_bill_credits: 0,
        total_vary_tariff_currency: total.cost_currency,
      });
    }),
  );

  app.get('/graph/history', (c) => {
    const car = findCar(c.get('world'), c.get('user'), c.req.query('car_id') ?? '');
    if (!car) return notFound(c);
    const days = Number(c.req.query('days_offset'));
    const slot = days === 1 ? HOUR : days === 30 ? DAY : 30 * DAY;
    const now = c.get('world').clock.now();
    const table: ChargingHistoryTable = [
      [
        'date-time',
        'Smart charging',
        'Boost charging',
        'Other charging',
        'Price',
        'Carbon intensity',
      ],
      ['%H:%M', 'kWh', 'kWh', 'kWh', 'p/kWh', 'g/kWh'],
    ];
    for (let from = now - days * DAY; from < now; from += slot) {
      const sessions = within(car.sessions, from, from + slot);
      const energyOf = (types: number[]) =>
        sumUp(
          sessions.filter((one) => types.includes(typeOf(one))),
          from,
        ).energy_used_kwh;
      const price = sumUp(sessions, from).cost_per_kwh * 100;
      table.push([iso(from), energyOf([0]), energyOf([1]), energyOf([2, 3]), price, CARBON]);
    }
    return c.json(table);
  });
}
