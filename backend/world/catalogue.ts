// What all users share: time zones, makes, suppliers and tariffs.
import type { VehicleMake, VehicleModel, VehicleTrim } from '#/redux/vehicleDatabase/types';
import type { SupplierRecord, TariffRecord } from '#/screens/energy/types';

export const ZONES = [
  { id: 2, name: 'Europe/London' },
  { id: 435, name: 'Europe/Berlin' },
  { id: 466, name: 'Europe/Prague' },
  { id: 484, name: 'Europe/Vienna' },
  { id: 490, name: 'Europe/Madrid' },
  { id: 491, name: 'Europe/Rome' },
  { id: 492, name: 'Europe/Amsterdam' },
  { id: 493, name: 'Europe/Lisbon' },
  { id: 3, name: 'US/Pacific' },
  { id: 4, name: 'US/Eastern' },
  { id: 5, name: 'US/Central' },
  { id: 494, name: 'Europe/Dublin' },
  { id: 495, name: 'Asia/Dubai' },
];

const MAKE_NAMES = ['Tesla', 'Volkswagen', 'Audi', 'Renault'];

const MODELS: [make: string, model: string, trims: [string, number][]][] = [
  [
    'Tesla',
    'Model 3',
    [
      ['Long Range', 75],
      ['Standard', 57],
    ],
  ],
  ['Tesla', 'Model Y', [['Long Range', 75]]],
  [
    'Volkswagen',
    'ID.3',
    [
      ['Pro', 58],
      ['Pro S', 77],
    ],
  ],
  ['Volkswagen', 'ID.4', [['Pro', 77]]],
  ['Audi', 'Q4 e-tron', [['40', 77]]],
  ['Renault', 'Zoe', [['R110', 52]]],
];

export const vehicleMakes: VehicleMake[] = MAKE_NAMES.map((make, index) => ({
  id: index + 1,
  make,
  icon: null,
}));

const makeId = (name: string) => MAKE_NAMES.indexOf(name) + 1;

export const vehicleModels: VehicleModel[] = MODELS.map(([make, model], index) => ({
  id: index + 1,
  make: makeId(make),
  model,
}));

export const vehicleTrims: VehicleTrim[] = MODELS.flatMap(([, , trims], index) =>
  trims.map(([trim, battery_size], position) => ({
    id: (index + 1) * 10 + position,
    model: index + 1,
    trim,
    battery_size,
  })),
);

/** The record that a car carries of its trim. */
export function trimRecord(id: number) {
  const trim = vehicleTrims.find((one) => one.id === id) ?? vehicleTrims[0];
  const model = vehicleModels[trim.model - 1];
  const make = vehicleMakes[model.make - 1];
  return {
    id: trim.id,
    trim: trim.trim,
    battery_size: trim.battery_size,
    model: { id: model.id, model: model.model, make: { id: make.id, make: make.make } },
  };
}

/** Whether the car's maker lets others into its accounts. */
export const canBeLinked = (trimId: number) => trimRecord(trimId).model.make.make !== 'Renault';

/** The cars that are found by their plate, with their trims. */
export const PLATES = new Map([
  ['TE11SLA', 10],
  ['VW22ABC', 30],
  ['RE33NLT', 60],
]);

const NIGHT = [{ start: '00:30', end: '04:30' }];
const REST = [
  { start: '00:00', end: '00:30' },
  { start: '04:30', end: '24:00' },
];

const tariff = (
  id: string,
  name: string,
  type: string,
  prices: TariffRecord['daily_prices'],
  highlighted = false,
): TariffRecord => ({
  id,
  name,
  supplier: 'supplier-1',
  type,
  highlighted,
  currency: 'GBP',
  daily_prices: prices,
});

const ALL_DAY = [{ start: '00:00', end: '24:00' }];

/** The American energy providers that have an edition of their own, each with its own tariffs. */
const PROVIDERS = ['pellan', 'yorrin'];

export const tariffs: TariffRecord[] = [
  tariff(
    'tariff-night',
    'Night Saver EV',
    'TIME_OF_USE',
    { peak: { price: 0.28, times: REST }, off_peak: { price: 0.09, times: NIGHT } },
    true,
  ),
  tariff(
    'tariff-flat',
    'Simple Fixed',
    'FLAT_RATE',
    { peak: { price: 0.25, times: ALL_DAY } },
    true,
  ),
  tariff('tariff-dual', 'Economy Seven', 'DUAL_RATE', {
    peak: { price: 0.3, times: REST },
    off_peak: { price: 0.13, times: NIGHT },
  }),
  tariff('tariff-dynamic', 'Half-Hourly', 'DYNAMIC', {
    peak: { price: 0.34, times: REST },
    off_peak: { price: 0.05, times: NIGHT },
  }),
  tariff('tariff-managed', 'Supplier Drives', 'EXTERNALLY_MANAGED', {
    peak: { price: 0.27, times: ALL_DAY },
  }),
  {
    ...tariff('tariff-sun', 'Sonnenstrom Dynamisch', 'DYNAMIC', {
      peak: { price: 0.34, times: REST },
      off_peak: { price: 0.05, times: NIGHT },
    }),
    supplier: 'supplier-breisgau',
    currency: 'EUR',
  },
  ...PROVIDERS.flatMap((name) =>
    [
      tariff(`tariff-${name}-nights`, 'EV Nights', 'TIME_OF_USE', {
        peak: { price: 0.19, times: REST },
        off_peak: { price: 0.07, times: NIGHT },
      }),
      tariff(`tariff-${name}-standard`, 'Standard Service', 'FLAT_RATE', {
        peak: { price: 0.16, times: ALL_DAY },
      }),
    ].map((record) => ({ ...record, supplier: `supplier-${name}`, currency: 'USD' })),
  ),
];

export const suppliers: SupplierRecord[] = [
  ...Array.from({ length: 45 }, (_, index) => ({
    id: `supplier-${index + 1}`,
    name: index === 0 ? 'Brightwell Energy' : `Supplier ${String(index + 1).padStart(2, '0')}`,
    icon: null,
  })),
  { id: 'supplier-breisgau', name: 'Breisgau Strom', icon: null },
  { id: 'supplier-pellan', name: 'Pellan', icon: null },
  { id: 'supplier-yorrin', name: 'Yorrin', icon: null },
];
