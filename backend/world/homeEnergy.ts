// The makes of inverters and home batteries, with their models.
import type {
  HomeBatteryMakeRecord,
  HomeBatteryModelRecord,
  HomeBatteryRecord,
  InverterMakeRecord,
  InverterModelRecord,
} from '#/screens/energy/types';
import { iso } from '../clock.ts';
import type { User, World } from './world.ts';

/** Those without models are linked on their maker's pages, like the one model that names them. */
const INVERTERS: { make: string; models?: string[]; linkedOnPages?: string }[] = [
  { make: 'Helio' },
  {
    make: 'Rayton',
    models: ['Roof 3', 'Roof 5 Hybrid', 'Cloud 8'],
    linkedOnPages: 'Cloud 8',
  },
  { make: 'Brightroof', models: [] },
];

const iconOf = (url: string, name: string) =>
  `${url}/static/maker.png?name=${encodeURIComponent(name)}`;

const pagesOf = (url: string, { profile }: User, make: string, model: string) =>
  `${url}/inverter-authorization/sign-in?${new URLSearchParams({ user: profile.v2id, make, model })}`;

/**
 * An empty list of models still counts as a list, so Brightroof gets no address here, and no
 * models to choose from either. A make without a list has no model to name, so its address carries
 * a fixed one.
 */
export const inverterMakes = (url: string, user: User): InverterMakeRecord[] =>
  INVERTERS.map(({ make, models }, index) => ({
    id: `inverter-make-${index + 1}`,
    name: make,
    icon: index === 2 ? null : iconOf(url, make),
    onboarding_url: models ? null : pagesOf(url, user, make, 'Sunny 5'),
  }));

export function inverterModels(url: string, user: User, makeId?: string): InverterModelRecord[] {
  // A missing or unknown make gives -1, then an empty record below, and so an empty list of
  // models.
  const index = INVERTERS.findIndex((_, position) => makeId === `inverter-make-${position + 1}`);
  const { make, models = [], linkedOnPages } = INVERTERS[index] ?? {};
  return models.map((name, position) => {
    const id = `inverter-model-${index + 1}-${position + 1}`;
    return {
      id,
      name,
      url: `${url}/v2/inverter_models/${id}/`,
      onboarding_url: name === linkedOnPages ? pagesOf(url, user, make, name) : null,
    };
  });
}

/** The make and the name behind a model's own address. */
export function findInverterModel(address: string) {
  // The numbers count from one, as in inverterModels: an address ending in inverter-model-2-3/
  // leads to Rayton's Cloud 8. With no match both are undefined, the lookups find nothing, and the
  // result is undefined.
  const [, make, model] = /inverter-model-(\d+)-(\d+)\/?$/.exec(address) ?? [];
  const found = INVERTERS[Number(make) - 1];
  const name = found?.models?.[Number(model) - 1];
  return name && { make: found.make, name };
}

/** From now on the inverter reports what the panels give. */
export function addInverter(world: World, user: User, { make = '', name = '' }) {
  // The number in the id is one more than the inverters the user has so far. The power is a fixed
  // 1800 watts, whatever the time of day.
  const inverter = {
    id: `inverter-${user.profile.v2id}-${user.inverters.length + 1}`,
    model: { name, make: { name: make } },
    latest_status_log: { sampled_at: iso(world.clock.now()), solar_power_watts: 1800 },
  };
  user.inverters.push(inverter);
  return inverter;
}

const BATTERIES: [make: string, models: string[]][] = [
  ['Helio', ['Store 5', 'Store 10']],
  ['Voltbank', ['Wall', 'Wall Duo']],
  ['Lumen & Sons', ['Cellar 8', 'Cellar 12 with emergency power for the whole house']],
];

export const batteryMakes = (url: string): HomeBatteryMakeRecord[] =>
  BATTERIES.map(([name], index) => ({ id: index + 1, name, icon: iconOf(url, name) }));

/**
 * Ids are built like those of the car trims: Wall Duo, second of the second make, has 21.
 */
const allBatteryModels = BATTERIES.flatMap(([make, models], index) =>
  models.map((name, position) => ({ id: (index + 1) * 10 + position, name, make })),
);

/**
 * Without a make's name nothing matches, and the list is empty.
 */
export const batteryModels = (makeName?: string): HomeBatteryModelRecord[] =>
  allBatteryModels.filter(({ make }) => make === makeName).map(({ id, name }) => ({ id, name }));

type BatteryNames = { model?: number; make?: number; make_name?: string; model_name?: string };

/** What a battery is called after a change; names left empty stay as they were. */
export function describeBattery(
  { model, make, make_name, model_name }: BatteryNames,
  old?: HomeBatteryRecord,
): HomeBatteryRecord['model'] {
  // A model from the list wins over any names sent along, and brings its own make: 21 gives Wall
  // Duo by Voltbank.
  const listed = allBatteryModels.find(({ id }) => id === model);
  if (listed) return { name: listed.name, make: { name: listed.make } };
  // Without a new model name the old pair is kept whole, even if another make was sent.
  if (!model_name && old) return old.model;
  // A make's number goes before its name; a missing or unknown number finds no entry and leaves
  // the name that was sent.
  const makeName = BATTERIES[Number(make) - 1]?.[0] ?? make_name;
  // An empty make falls back to the old battery's. A first battery without names gets empty
  // strings, so both fields are present.
  return { name: model_name ?? '', make: { name: makeName || old?.model?.make?.name || '' } };
}
