/*
 * These routes tell of past and current charging sessions: lists, a summary of one session, its
 * course over time, its incentives and the count for an export. The figures are worked out on each
 * request from the slices in a session's `more` part, which is left out of the plain list.
 * Sessions are reached through the current user's own cars, so another user's session is not
 * found. Costs are held in minor units and divided by 100 on the way out.
 */
import type {
  SessionSummary,
  SessionTimeSeries,
  SessionUsageSummary,
  TimeSeriesPriceType,
} from '#/screens/sessions/types';
import { HOUR, iso, MINUTE } from '../clock.ts';
import { type App, bodyOf, notFound, paged, type Request, refusal, withCar } from '../http.ts';
import { bandAt, type Slot } from '../world/chargePlan.ts';
import { billCreditsFor, incentivesOf } from '../world/incentives.ts';
import { isLargeCharge } from '../world/rewards.ts';
import {
  carbonOf,
  energyOf,
  plainCarbonOf,
  priceOf,
  type Session,
  solarOf,
} from '../world/sessions.ts';
import { findCar, type User } from '../world/world.ts';

/**
 * Keeps three decimals, so 1.23456 becomes 1.235.
 */
const round = (value: number) => Math.round(value * 1000) / 1000;
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/**
 * Null stands for unknown here, as opposed to a measured zero.
 */
const NOTHING_KNOWN: SessionUsageSummary = {
  total_cost: null,
  total_cost_currency: null,
  total_cost_savings: null,
  kWh_cost: null,
  kWh_cost_currency: null,
  total_energy_delivered: null,
  grid_energy_delivered: null,
  solar_energy_delivered: null,
  duration_minutes: null,
  total_points: null,
  total_points_missed: null,
  carbon_classification: null,
  savings_co2: null,
  unit_carbon: null,
  total_carbon: null,
  bill_credits_amount: null,
};

/** Grams per kWh up to which a rating holds. */
const RATINGS = [
  ['very low', 60],
  ['low', 160],
  ['moderate', 200],
  ['high', 260],
] as const;

function usageOf(user: User, session: Session): SessionUsageSummary {
  const { mode, cost, currency, more } = session;
  const { slices } = more;
  // This return must come before the figures below, which divide by the energy of the slices.
  if (slices.length === 0) return NOTHING_KNOWN;
  const energy = energyOf(slices);
  const solar = solarOf(slices);
  const carbon = sum(slices.map((slice) => carbonOf(session, slice)));
  // Solar energy costs nothing but counts in the divisor, so the price is averaged over all the
  // energy. With 10 kWh at 30, 4 of them solar, it is 6 × 30 / 10 = 18, which is sent as 0.18
  // further down. A slice without a known price adds nothing.
  const price =
    sum(slices.map(({ start, kWh, solar = 0 }) => (kWh - solar) * (priceOf(session, start) ?? 0))) /
    energy;
  // Only a large charge at home, where no place is set, is worth a point. In SMART mode it is
  // earned; in other modes the same point is reported as missed.
  const point = isLargeCharge(session) && !more.place ? 1 : 0;
  return {
    total_cost: cost === null ? null : cost / 100,
    total_cost_currency: currency,
    total_cost_savings: cost === null ? null : Math.round(sum(more.plainCosts) - cost) / 100,
    kWh_cost: cost === null ? null : Math.round(price * 100) / 10_000,
    kWh_cost_currency: currency,
    total_energy_delivered: round(energy),
    grid_energy_delivered: round(energy - solar),
    solar_energy_delivered: round(solar),
    duration_minutes: Math.round(sum(slices.map(({ start, end }) => end - start)) / MINUTE),
    total_points: mode === 'SMART' ? point : 0,
    total_points_missed: mode === 'SMART' ? 0 : point,
    carbon_classification:
      RATINGS.find(([, limit]) => carbon / energy <= limit)?.[0] ?? 'very high',
    savings_co2: Math.round(sum(slices.map(plainCarbonOf)) - carbon),
    unit_carbon: round(carbon / energy),
    total_carbon: round(carbon / 1000),
    bill_credits_amount: billCreditsFor(user, session),
  };
}

/**
 * Modes that are not listed here are sent as 'O'.
 */
const MODES: Record<string, SessionSummary['session_mode']> = { SMART: 'S', BOOST: 'I' };

/**
 * A place away from home holds only its distance from home in degrees, so its coordinates are
 * home's plus that shift. Home is the user's first location, or else that of the address; with
 * neither, both coordinates are null.
 */
function summaryOf(user: User, session: Session): SessionSummary {
  const { place, pluggedIn, unplugged } = session.more;
  const home = user.locations[0] ?? user.address?.location;
  return {
    id: session.id,
    session_start: iso(pluggedIn),
    session_stop: unplugged ? iso(unplugged) : null,
    mode: session.mode,
    session_mode: MODES[session.mode] ?? 'O',
    latitude: home ? Number(home.latitude) + (place?.north ?? 0) : null,
    longitude: home ? Number(home.longitude) + (place?.east ?? 0) : null,
    location: place
      ? { type: place.type, name: place.name, address: place.address }
      : { type: 'home', name: 'Home', address: user.address?.postal_code ?? '' },
    usage: { summary: usageOf(user, session) },
  };
}

const BANDS: Record<string, TimeSeriesPriceType> = {
  off_peak: 'LOW',
  mid_peak: 'MID',
  peak: 'HIGH',
};

/**
 * The order of the checks matters. A session without a tariff, one away from home, or one with a
 * single daily price is FLAT before the tariff's type or bands are looked at. A tariff without
 * daily_prices counts zero prices, not one, and goes on to the later checks. A moment with no
 * band, or with one that isn't in BANDS, ends as HIGH.
 */
function priceTypeAt({ more }: Session, moment: number): TimeSeriesPriceType {
  const { tariff, place } = more;
  if (!tariff || place || Object.keys(tariff.daily_prices ?? {}).length === 1) return 'FLAT';
  if (tariff.type === 'DYNAMIC') return 'VARIABLE';
  return BANDS[bandAt(moment, more)?.[0] ?? ''] ?? 'HIGH';
}

/**
 * The time two slots share, in milliseconds. 10:00–10:30 and 10:20–10:40 share ten minutes; slots
 * that only touch share 0, because the negative difference is cut off.
 */
const overlap = (one: Slot, other: Slot) =>
  Math.max(0, Math.min(one.end, other.end) - Math.max(one.start, other.start));

/** Watts on average; nothing where nothing was heard of the car. */
function powerIn({ more: { slices, silence } }: Session, slot: Slot) {
  // Null means unknown and differs from 0, which means that no power flowed. A silence that covers
  // just part of the slot makes the whole slot unknown.
  if (slices.length === 0 || (silence && overlap(silence, slot) > 0)) return null;
  // Each slice gives the share of its energy that falls into the slot, as if it flowed evenly. A
  // quarter-hour slice of 0.5 kWh that covers a ten-minute slot gives 0.5 × 10 / 15 = 0.333 kWh,
  // which over ten minutes is 2000 W.
  const energy = sum(
    slices.map((slice) => (slice.kWh * overlap(slice, slot)) / (slice.end - slice.start)),
  );
  return Math.round((energy * 1000 * HOUR) / (slot.end - slot.start));
}

/** Long stays are told by the half hour. */
function timeSeriesOf(session: Session): SessionTimeSeries {
  // While the car is still plugged in, the session's end stands in for the time of unplugging.
  const { pluggedIn, unplugged = Date.parse(session.end), slices } = session.more;
  const width = unplugged - pluggedIn > 6 * HOUR ? 30 * MINUTE : 10 * MINUTE;
  // Slots start at round times, not at the moment of plugging in. A stay from 18:07 to 19:05
  // starts at 18:00 and needs 65 / 10, rounded up, so 7 slots, the last one ending at 19:10.
  const first = Math.floor(pluggedIn / width) * width;
  const slots = Array.from({ length: Math.ceil((unplugged - first) / width) }, (_, index) => ({
    start: first + index * width,
    end: first + (index + 1) * width,
  }));
  // Finds the slot in which charging begins. The index sent is one less, so that an idle slot
  // leads in; it is kept at 0 or above when charging begins in the first slot or no slot is found.
  const charging = slots.findIndex(({ end }) => end > (slices[0]?.start ?? pluggedIn));
  return {
    period_seconds: width / 1000,
    charge_start_index: Math.max(0, charging - 1),
    units: { tariff_currency: session.currency },
    data: slots.map((slot) => {
      const price = priceOf(session, slot.start);
      return {
        start: iso(slot.start),
        charge_rate: powerIn(session, slot),
        tariff_price: price === undefined ? null : Math.round(price * 100) / 10_000,
        tariff_price_type: priceTypeAt(session, slot.start),
        rebate_price_type: null,
      };
    }),
  };
}

/**
 * A car that findCar doesn't know adds no sessions.
 */
const allSessions = ({ var: { world, user } }: Request) =>
  user.cars.flatMap(({ car }) => findCar(world, user, car.id)?.sessions ?? []);

const findSession = (c: Request) => allSessions(c).find(({ id }) => id === c.req.param('id'));

export function sessionsArea(app: App) {
  app.get('/v2/charging_sub_sessions', (c) => {
    const car = findCar(c.var.world, c.var.user, c.req.query('vehicle_id') ?? '');
    // An unknown or missing vehicle gives an empty page, not an error.
    return paged(c, car?.sessions.map(({ more, ...session }) => session) ?? []);
  });

  app.get(
    '/devices/:carId/timeline/:id',
    withCar((c, car) => {
      const session = car.sessions.find(({ id }) => id === c.req.param('id'));
      return session ? c.json(summaryOf(c.get('user'), session)) : notFound(c);
    }),
  );

  app.get('/api/v1/charging-sessions/:id/timeseries', (c) => {
    const session = findSession(c);
    return session ? c.json(timeSeriesOf(session)) : notFound(c);
  });

  app.get('/api/v1/charging-sessions/:id/incentive_timeseries', (c) => {
    const session = findSession(c);
    // A missing session and a session without incentives both end in notFound.
    const incentives = session && incentivesOf(c.get('user'), session);
    return incentives ? c.json(incentives) : notFound(c);
  });

  // A session counts by its end, with both bounds included and a missing bound left open. The
  // times are compared as text, which follows the order of time only as long as they are written
  // in the same ISO format.
  const countWithin = (c: Request, from?: string, to?: string) =>
    allSessions(c).filter(({ end }) => (!from || from <= end) && (!to || end <= to)).length;

  app.get('/data-exports/charging_sessions', (c) => {
    const { from_date_time, to_date_time } = c.req.query();
    return c.json({ charging_session_count: countWithin(c, from_date_time, to_date_time) });
  });

  app.post('/data-exports/charging_sessions', async (c) => {
    const { from_date_time, to_date_time } = await bodyOf(c);
    if (countWithin(c, from_date_time, to_date_time) > 0) return c.json({});
    return c.json(refusal('NO_SESSIONS', 'There is nothing to send.'), 400);
  });
}
