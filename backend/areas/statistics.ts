/*
 * These routes add up a car's charging for charts and for a short overview of recent days.
 * Sessions are cut into pieces, one for each slice, which carry energy, costs, carbon, type and
 * tier; the pieces are filtered by time and then summed. A piece belongs wholly to the interval in
 * which it begins, so neighbouring intervals never count it twice. Money stays in minor units
 * until it is summed up.
 */
import type { PricingTier } from '#/config/enumerations';
import type { StatisticsRow } from '#/screens/sessions/types';
import { DAY, iso, MINUTE, nextMonth, nextTime } from '../clock.ts';
import { type App, withCar } from '../http.ts';
import { bandAt, type Home } from '../world/chargePlan.ts';
import { billCreditsFor } from '../world/incentives.ts';
import { carbonOf, type Session } from '../world/sessions.ts';
import type { SimulatedCar } from '../world/simulatedCar.ts';

/** Where the slot of an interval ends that begins at a moment. */
const SLOT_ENDS: Record<string, (from: number, zone: string) => number> = {
  'half-hour': (from) => from + 30 * MINUTE,
  // A day ends at the next midnight in the home's zone, not after 24 hours, so days on which the
  // clocks change keep their true length.
  day: (from, zone) => nextTime(from, '00:00', zone),
  month: nextMonth,
};
/**
 * UNMANAGED_OTG and UNKNOWN share a number and so end up in the same row.
 */
const SESSION_TYPES = {
  SMART: 0,
  BOOST: 1,
  UNMANAGED_HOME: 2,
  UNMANAGED_OTG: 3,
  UNKNOWN: 3,
} as const;
const TYPES = [0, 1, 2, 3] as const;
const TIERS: PricingTier[] = ['peak', 'offpeak'];

/** What a quarter of an hour adds to the figures. Costs are in minor units. */
type Piece = {
  /**
   * The moment at which the slice begins; it alone decides the interval.
   */
  at: number;
  type: (typeof TYPES)[number];
  tier: PricingTier;
  kWh: number;
  cost: number;
  plainCost: number;
  carbon: number;
};

/** What was paid in other money doesn't add up with the rest. */
const pricesOf = ({ more: { place, costs, plainCosts } }: Session, index: number) =>
  place?.currency === undefined
    ? { cost: costs[index], plainCost: plainCosts[index] }
    : { cost: 0, plainCost: 0 };

/**
 * Costs are matched to slices by index, so the lists in `more` must keep the same order. There are
 * just two tiers here: whatever is not off_peak, mid_peak and a missing band included, counts as
 * peak.
 */
const piecesOf = (session: Session): Piece[] =>
  session.more.slices.map((slice, index) => ({
    ...pricesOf(session, index),
    at: slice.start,
    type: SESSION_TYPES[session.mode],
    tier: bandAt(slice.start, session.more)?.[0] === 'off_peak' ? 'offpeak' : 'peak',
    kWh: slice.kWh,
    carbon: carbonOf(session, slice),
  }));

/**
 * The first filter drops sessions that lie wholly outside the range, which saves cutting them up.
 * The second is still needed, as a session may reach over either edge. The start is included and
 * the end is not.
 */
const piecesWithin = ({ sessions }: SimulatedCar, start: number, end: number) =>
  sessions
    .filter(({ more, ...one }) => Date.parse(one.end) >= start && more.pluggedIn < end)
    .flatMap(piecesOf)
    .filter(({ at }) => at >= start && at < end);

const round = (value: number) => Math.round(value * 1000) / 1000;
const sum = (pieces: Piece[], field: 'kWh' | 'cost' | 'plainCost' | 'carbon') =>
  pieces.reduce((total, piece) => total + piece[field], 0);

/**
 * Pieces costing 250 in all for 10 kWh give a cost of 2.5 and 0.25 per kWh. Without energy the
 * price is 0, which avoids a division by zero.
 */
function sumUp(pieces: Piece[], start: number, { currency }: Home) {
  const energy = sum(pieces, 'kWh');
  const cost = sum(pieces, 'cost') / 100;
  return {
    start: iso(start),
    energy_used_kwh: round(energy),
    cost: round(cost),
    cost_per_kwh: energy ? round(cost / energy) : 0,
    cost_currency: currency,
    carbon_grams: Math.round(sum(pieces, 'carbon')),
  };
}

/** Grams per kWh up to which a level holds. */
const LEVELS = [
  ['Lowest', 60],
  ['Low', 160],
  ['Medium', 200],
  ['High', 260],
  ['Highest', Infinity],
] as const;

export function statisticsArea(app: App) {
  app.get(
    '/devices/:carId/statistics',
    withCar((c, car, home) => {
      const start = Date.parse(c.req.query('start') ?? '');
      const end = Date.parse(c.req.query('end') ?? '');
      const slotEnd = SLOT_ENDS[c.req.query('interval') ?? ''];
      const pieces = piecesWithin(car, start, end);
      // Without a known interval, the whole range becomes a single row. Only this row carries
      // alt_cost, the sum of the plain costs.
      if (!slotEnd) {
        const total = sumUp(pieces, start, home);
        const energy_used_kwh = Math.round(total.energy_used_kwh * 10) / 10;
        const alt_cost = round(sum(pieces, 'plainCost') / 100);
        return c.json([{ ...total, energy_used_kwh, alt_cost }]);
      }
      // The single undefined stands for no split by tier: the loop below then runs once per type
      // and takes in both tiers.
      const tiers = c.req.query('breakdown_by_pricing_tier') ? TIERS : [undefined];
      const rows: StatisticsRow[] = [];
      // Each slot starts where the last one ended, so slotEnd must give a later moment or the loop
      // would not end. With days and a start at 10:00, the first slot runs only to midnight.
      for (let from = start; from < end; from = slotEnd(from, home.zone)) {
        const slot = pieces.filter(({ at }) => at >= from && at < slotEnd(from, home.zone));
        for (const session_type of TYPES) {
          for (const pricing_tier of tiers) {
            const shown = slot.filter(
              ({ type, tier }) => type === session_type && (!pricing_tier || tier === pricing_tier),
            );
            // Rows are added even where nothing was charged, so each slot has 4 rows, or 8 when
            // split by tier.
            rows.push({ ...sumUp(shown, from, home), session_type, pricing_tier });
          }
        }
      }
      return c.json(rows);
    }),
  );

  app.get(
    '/devices/:carId/roundal-data',
    withCar((c, car, home) => {
      // An offset of 7 looks back seven times 24 hours from the home's present moment, not to a
      // midnight.
      const start = home.now - Number(c.req.query('days_offset')) * DAY;
      const pieces = piecesWithin(car, start, home.now);
      const total = sumUp(pieces, start, home);
      // Without charging the divisor becomes 1, so the average is 0 and the index 'Lowest'.
      const average = total.carbon_grams / (sum(pieces, 'kWh') || 1);
      // Credits go by whole sessions: one that began before the start but ended after it counts in
      // full, whereas its pieces count only from the start on.
      const earned = car.sessions
        .filter(({ end }) => Date.parse(end) >= start)
        .reduce((credits, session) => credits + (billCreditsFor(c.get('user'), session) ?? 0), 0);
      // Savings are the plain costs less what was paid: 500 in minor units against 3.2 gives 1.8.
      return c.json({
        ci_index: LEVELS.find(([, limit]) => average <= limit)?.[0],
        total_co2: total.carbon_grams / 1000,
        total_vary_tariff: total.cost,
        savings: round(sum(pieces, 'plainCost') / 100 - total.cost),
        total_bill_credits: round(earned),
        total_vary_tariff_currency: total.cost_currency,
      });
    }),
  );
}
