// What all users share: time zones, and the makes of cars with their models.
import type { VehicleMake, VehicleModel, VehicleTrim } from '#/redux/vehicleDatabase/types';

/**
 * The ids don't follow the positions, so a zone has to be looked up by its id.
 */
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

/**
 * A make's id is its position plus one, which gives Renault 4. New makes belong at the end, or the
 * ids after them shift.
 */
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

/**
 * A name that isn't in the list gives 0, which is no make's id, so the names in MODELS must match
 * exactly.
 */
const makeId = (name: string) => MAKE_NAMES.indexOf(name) + 1;

export const vehicleModels: VehicleModel[] = MODELS.map(([make, model], index) => ({
  id: index + 1,
  make: makeId(make),
  model,
}));

/**
 * The model's id times ten plus the trim's position: ID.3 is the third model, so its Pro S has 31.
 * That leaves room for ten trims a model. PLATES refers to these ids, so reordering MODELS would
 * give its plates other cars.
 */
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
  // An unknown id gives the first trim, the Model 3 Long Range, rather than an error.
  const trim = vehicleTrims.find((one) => one.id === id) ?? vehicleTrims[0];
  // Finding by id minus one works because the ids are made from the positions.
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
