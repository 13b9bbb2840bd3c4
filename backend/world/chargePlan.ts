// When a car charges: in the cheapest hours before it must be ready.
import type { EvseRecord } from '#/redux/evses/types';
import type { SolarSettingsRecord, TariffRecord } from '#/screens/energy/types';
import { HOUR, MINUTE, timeOfDay } from '../clock.ts';

/** What a car's life depends on, besides the car. */
export type Home = {
  now: number;
  zone: string;
  tariff?: TariffRecord;
  /** In which energy is paid, with a tariff or without. */
  currency: string;
  solar?: SolarSettingsRecord;
  charger?: EvseRecord;
};

export type Slot = { start: number; end: number };

export const QUARTER = 15 * MINUTE;
const PRICE_WITHOUT_TARIFF = 20;

const bandsOf = ({ tariff }: Home) => Object.values(tariff?.daily_prices ?? {});
const toMinor = (price: number | string) => Math.round(Number(price) * 10_000) / 100;

/** The name and the price of the tariff's band that holds at this moment. */
export function bandAt(moment: number, { tariff, zone }: Pick<Home, 'tariff' | 'zone'>) {
  const time = timeOfDay(moment, zone);
  return Object.entries(tariff?.daily_prices ?? {}).find(([, { times }]) =>
    times.some(({ start, end }) => start <= time && time < end),
  );
}

/** By day a dynamic price changes with every half hour, up to a third below its highest. */
const waveAt = (moment: number) => 1 - Math.sin(moment / (30 * MINUTE)) ** 2 / 3;

/** The price at this moment, in minor units per kWh. */
export function priceAt(moment: number, home: Pick<Home, 'tariff' | 'zone'>) {
  const [name, band] = bandAt(moment, home) ?? [];
  if (!band) return PRICE_WITHOUT_TARIFF;
  const isMoving = home.tariff?.type === 'DYNAMIC' && name === 'peak';
  const start = Math.floor(moment / (30 * MINUTE)) * 30 * MINUTE;
  return toMinor(isMoving ? Number(band.price) * waveAt(start) : band.price);
}

/** The price of the cheapest hours, in minor units per kWh; endless without a tariff. */
export const lowestPrice = (home: Home) =>
  Math.min(...bandsOf(home).map(({ price }) => toMinor(price)));

type Wish = { from: number; until: number; hours: number; priceLimit: number };

/** The cheapest quarters of an hour, the late ones first, joined where they touch. */
export function cheapestSlots({ from, until, hours, priceLimit }: Wish, home: Home): Slot[] {
  const quarters: { start: number; price: number }[] = [];
  for (let start = Math.ceil(from / QUARTER) * QUARTER; start < until; start += QUARTER) {
    quarters.push({ start, price: priceAt(start, home) });
  }
  const chosen = quarters
    .filter(({ price }) => price <= priceLimit)
    .sort((a, b) => a.price - b.price || b.start - a.start)
    .slice(0, Math.ceil((hours * HOUR) / QUARTER))
    .sort((a, b) => a.start - b.start);
  const slots: Slot[] = [];
  for (const { start } of chosen) {
    const last = slots.at(-1);
    if (last?.end === start) last.end += QUARTER;
    else slots.push({ start, end: start + QUARTER });
  }
  return slots;
}
