// The energy suppliers of each country, and what their energy costs.
import type { SupplierRecord, TariffRecord } from '#/screens/energy/types';

type Prices = TariffRecord['daily_prices'];
type Offer = { id: string; name: string; type: string; prices: Prices; highlighted?: boolean };
type Supplier = { id: string; name: string; hasIcon?: boolean; offers: Offer[] };
type Market = { country: string; currency: string; suppliers: Supplier[] };

const ALL_DAY = [{ start: '00:00', end: '24:00' }];
const NIGHT = [{ start: '00:30', end: '04:30' }];
const REST = [
  { start: '00:00', end: '00:30' },
  { start: '04:30', end: '24:00' },
];

const single = (price: number): Prices => ({ peak: { price, times: ALL_DAY } });
const nightAndDay = (day: number, night: number): Prices => ({
  peak: { price: day, times: REST },
  off_peak: { price: night, times: NIGHT },
});

/** Changes twice a day in each direction. */
const THREE_RATES: Prices = {
  peak: { price: 0.41, times: [{ start: '16:00', end: '19:00' }] },
  mid_peak: {
    price: 0.27,
    times: [
      { start: '07:00', end: '13:00' },
      { start: '19:00', end: '24:00' },
    ],
  },
  off_peak: {
    price: 0.11,
    times: [
      { start: '00:00', end: '07:00' },
      { start: '13:00', end: '16:00' },
    ],
  },
};

/** Has a tariff of each type. */
const BRIGHTWELL: Supplier = {
  id: 'supplier-1',
  name: 'Brightwell Energy',
  hasIcon: true,
  offers: [
    {
      id: 'tariff-night',
      name: 'Night Saver EV',
      type: 'TIME_OF_USE',
      prices: nightAndDay(0.28, 0.09),
      highlighted: true,
    },
    {
      id: 'tariff-flat',
      name: 'Simple Fixed',
      type: 'FLAT_RATE',
      prices: single(0.25),
      highlighted: true,
    },
    {
      id: 'tariff-dual',
      name: 'Economy Seven',
      type: 'DUAL_RATE',
      prices: nightAndDay(0.3, 0.13),
    },
    { id: 'tariff-three', name: 'Three Rates', type: 'TIME_OF_USE', prices: THREE_RATES },
    {
      id: 'tariff-dynamic',
      name: 'Half-Hourly',
      type: 'DYNAMIC',
      prices: nightAndDay(0.34, 0.05),
    },
    {
      id: 'tariff-managed',
      name: 'Supplier Drives',
      type: 'EXTERNALLY_MANAGED',
      prices: single(0.27),
    },
  ],
};

const OTHER_BRITISH = `Amberline Power, Ashdown Electric, Beacon & Vale, Bluebell Energy,
  Calder Power, Castlegate Energy, Chalk Stream Electric, Clearmoor, Copperfield Power, Cygnet Energy,
  Dovetail Electric, Eastwold Energy, Emberly, Fairhaven Power, Fellside Energy, Fernway,
  Goldcrest Electric, Greenfinch Energy, Hartwood Power, Hearth & Home Energy, Ironbridge Electric,
  Juniper Power, Kestrel Energy, Kingsmere Electric, Larkspur Energy, Lighthouse Power,
  Longshore Energy, Meadowsweet Electric, Milestone Power, Moorland Energy, Northwick Electric,
  Oakapple Energy, Otterburn Power, Pebble Energy, Quarry Hill Electric, Redkite Power,
  Saltmarsh Energy, Skylark Electric, Stonechat Power, Thistledown Energy, Underhill Electric,
  Wayfarer Power, Western Isles and Highlands Community Energy Cooperative, Yewtree Energy`
  .split(',')
  .map((name) => name.replace(/\s+/g, ' ').trim());

/** Each with a single rate and a cheap night; only the last has nothing on offer. */
const otherBritish = OTHER_BRITISH.map((name, index): Supplier => {
  const day = (21 + (index % 9)) / 100;
  const ids = `tariff-${index + 2}`;
  const offers = [
    { id: `${ids}-standard`, name: 'Standard', type: 'FLAT_RATE', prices: single(day) },
    {
      id: `${ids}-overnight`,
      name: 'EV Overnight',
      type: 'TIME_OF_USE',
      prices: nightAndDay(day + 0.04, (7 + (index % 4)) / 100),
    },
  ];
  const isLast = index === OTHER_BRITISH.length - 1;
  return { id: `supplier-${index + 2}`, name, offers: isLast ? [] : offers };
});

/** An energy provider that has an edition of its own. */
const provider = (name: string): Supplier => ({
  id: `supplier-${name.toLowerCase()}`,
  name,
  offers: [
    {
      id: `tariff-${name.toLowerCase()}-nights`,
      name: 'EV Nights',
      type: 'TIME_OF_USE',
      prices: nightAndDay(0.19, 0.07),
    },
    {
      id: `tariff-${name.toLowerCase()}-standard`,
      name: 'Standard Service',
      type: 'FLAT_RATE',
      prices: single(0.16),
    },
  ],
});

const GERMAN: Supplier[] = [
  {
    id: 'supplier-breisgau',
    name: 'Breisgau Strom',
    hasIcon: true,
    offers: [
      {
        id: 'tariff-sun',
        name: 'Sonnenstrom Dynamisch',
        type: 'DYNAMIC',
        prices: nightAndDay(0.34, 0.05),
      },
      { id: 'tariff-fix', name: 'Fix 24', type: 'FLAT_RATE', prices: single(0.32) },
    ],
  },
  {
    id: 'supplier-havel',
    name: 'Havelländische Energiegenossenschaft',
    offers: [
      {
        id: 'tariff-havel-nacht',
        name: 'Nachtstrom für Wärmepumpe und Elektroauto',
        type: 'DUAL_RATE',
        prices: nightAndDay(0.35, 0.21),
      },
    ],
  },
];

const DUTCH: Supplier = {
  id: 'supplier-wadden',
  name: 'Waddenwind',
  offers: [
    { id: 'tariff-wadden-vast', name: 'Vast', type: 'FLAT_RATE', prices: single(0.29) },
    {
      id: 'tariff-wadden-dal',
      name: 'Normaal en dal',
      type: 'DUAL_RATE',
      prices: nightAndDay(0.31, 0.26),
    },
  ],
};

/** What the customers of the American utility pay. */
export const UTILITY_TARIFF = 'tariff-hallix-nights';

const MARKETS: Market[] = [
  { country: 'GB', currency: 'GBP', suppliers: [BRIGHTWELL, ...otherBritish] },
  { country: 'DE', currency: 'EUR', suppliers: GERMAN },
  { country: 'NL', currency: 'EUR', suppliers: [DUTCH] },
  { country: 'US', currency: 'USD', suppliers: ['Hallix', 'Pellan', 'Yorrin'].map(provider) },
];

/** In which energy is paid there. */
export const currencyIn = (country?: string | null) =>
  MARKETS.find((market) => market.country === country)?.currency ?? 'GBP';

export const tariffs: TariffRecord[] = MARKETS.flatMap(({ currency, suppliers }) =>
  suppliers.flatMap(({ id: supplier, offers }) =>
    offers.map(({ prices, highlighted = false, ...offer }) => ({
      ...offer,
      supplier,
      highlighted,
      currency,
      daily_prices: prices,
    })),
  ),
);

const recordOf = (url: string, { id, name, hasIcon }: Supplier): SupplierRecord => ({
  id,
  name,
  icon: hasIcon ? `${url}/static/maker.png?name=${encodeURIComponent(name)}` : null,
});

/** Those of the user's country; whoever lives elsewhere may look at all of them. */
export function suppliersIn(url: string, country?: string | null) {
  const own = MARKETS.filter((market) => market.country === country);
  return (own.length > 0 ? own : MARKETS)
    .flatMap(({ suppliers }) => suppliers)
    .map((supplier) => recordOf(url, supplier));
}

export function findSupplier(url: string, id: string) {
  const supplier = MARKETS.flatMap(({ suppliers }) => suppliers).find((one) => one.id === id);
  return supplier && recordOf(url, supplier);
}
