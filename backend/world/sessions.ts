// A finished charging session: every figure that the app shows of it follows from its slices.
import type { SESSION_LOCATION_TYPE } from '#/config/enumerations';
import type { ChargingSubSession } from '#/screens/sessions/types';
import { iso } from '../clock.ts';
import { type Home, priceAt, QUARTER, type Slot } from './chargePlan.ts';

export const CHARGER_KW = 7.4;

/** Energy that flowed within a quarter of an hour. */
export type Slice = Slot & { kWh: number /** The part that came from the roof. */; solar?: number };

/** Where a car charges on the road, and what a kWh costs there in minor units. */
export type Place = {
  type: SESSION_LOCATION_TYPE | null;
  name: string;
  address: string;
  price?: number;
  /** That of the home where there is none; null where nobody tells. */
  currency?: string | null;
  /** In degrees from home. */
  north: number;
  east: number;
};

type Origin = {
  pluggedIn: number;
  /** Absent while the car is still plugged in. */
  unplugged?: number;
  slices: Slice[];
  place?: Place;
  /** When nothing was heard of the car. */
  silence?: Slot;
};

type SessionOrigin = Origin & Pick<Home, 'tariff' | 'zone'>;

export type Session = ChargingSubSession & {
  /** What the charge history doesn't tell. */
  more: SessionOrigin & {
    /** Of each slice, in minor units. */
    costs: number[];
    /** The same, had the energy flowed as soon as the car was plugged in. */
    plainCosts: number[];
  };
};

export const energyOf = (slices: Slice[]) => slices.reduce((sum, { kWh }) => sum + kWh, 0);
export const solarOf = (slices: Slice[]) => slices.reduce((sum, { solar = 0 }) => sum + solar, 0);

/** A quarter that is looked at often stays one slice. */
export function addSlice(slices: Slice[], next: Slice) {
  const last = slices.at(-1);
  const isSameQuarter =
    last?.end === next.start &&
    Math.floor(last.start / QUARTER) === Math.floor(next.start / QUARTER);
  if (!isSameQuarter) return slices.push(next);
  last.end = next.end;
  last.kWh += next.kWh;
}

/** In minor units per kWh; unknown at home without a tariff, and where nobody tells. */
export const priceOf = ({ more }: { more: SessionOrigin }, moment: number) => {
  if (more.place) return more.place.price;
  return more.tariff && priceAt(moment, more);
};

/** Rounds what the slices cost to whole pence all together, so that every sum of them agrees. */
function inWholePence(costs: number[]) {
  const sum = costs.reduce((total, cost) => total + cost, 0);
  return costs.map((cost) => (sum ? (cost * Math.round(sum)) / sum : 0));
}

type Facts = Origin & Pick<Session, 'id' | 'mode'> & { battery: number; end: number };

export function makeSession({ id, mode, battery, end, ...origin }: Facts, home: Home): Session {
  const { slices, pluggedIn } = origin;
  const more = { ...origin, tariff: home.tariff, zone: home.zone };
  const priceFrom = (moment: number) => priceOf({ more }, moment) ?? 0;
  const costs = slices.map(({ start, kWh, solar = 0 }) => (kWh - solar) * priceFrom(start));
  const plainCosts = slices.map(({ kWh }) => kWh * priceFrom(pluggedIn));
  const isKnown = slices.length > 0 && priceOf({ more }, end) !== undefined;
  const kWh = energyOf(slices);
  return {
    id,
    end: iso(end),
    mode,
    energy_delivered_watt_hours: Math.round(kWh * 1000),
    percentage_added: Math.round((kWh / battery) * 100),
    cost: isKnown ? Math.round(costs.reduce((sum, cost) => sum + cost, 0)) : null,
    currency: origin.place?.currency === undefined ? home.currency : origin.place.currency,
    more: {
      ...more,
      costs: inWholePence(costs),
      plainCosts: inWholePence(mode === 'SMART' ? plainCosts : costs),
    },
  };
}

/** Grams per kWh: at night and at noon the grid is at its cleanest, and the roof has none. */
const CARBON = { smart: 135, other: 215 };
export const carbonOf = ({ mode }: Session, { kWh, solar = 0 }: Slice) =>
  (kWh - solar) * (mode === 'SMART' ? CARBON.smart : CARBON.other);
export const plainCarbonOf = ({ kWh }: Slice) => kWh * CARBON.other;
