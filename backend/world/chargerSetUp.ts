// What comes of adding a charger, at its maker's and here.
import type { EvseModel } from '#/screens/chargers/setup/types';
import { makeCharger } from './seeds/make.ts';
import type { SimulatedCharger } from './simulatedCharger.ts';
import type { User, World } from './world.ts';

/** A visit to a maker's pages: who sent it, and where it goes back to. */
export type ChargerSetUp = {
  user: User;
  model: EvseModel;
  redirectUri: string;
  charger?: SimulatedCharger;
};

type Details = { make: string; model?: string; serial?: string };

/** A new charger takes the first place. */
export function addCharger(
  { clock }: World,
  user: User,
  { make, model = 'Home', serial }: Details,
): SimulatedCharger {
  const uuid = crypto.randomUUID();
  const serial_number = serial ?? uuid.slice(0, 8).toUpperCase();
  const charger = makeCharger({ uuid, make, model, serial_number });
  charger.importedAt = clock.now();
  user.chargers.unshift(charger);
  return charger;
}

/** The accounts at Easee by their names, each with its chargers. All share one password. */
const EASEE_ACCOUNTS = new Map([
  ['none', []],
  ['one', ['EH100001']],
  ['three', ['EH300001', 'EH300002', 'EH300003']],
]);
const EASEE_PASSWORD = 'Charge-me-8';

export const signInAtEasee = (userName: string, password: string) =>
  EASEE_ACCOUNTS.has(userName) && password === EASEE_PASSWORD ? `easee-${userName}` : undefined;

/** The chargers of the account that this token belongs to. */
export const chargersAtEasee = (token = '') => EASEE_ACCOUNTS.get(token.replace(/^easee-/, ''));

/** The Smartenit charger that waits to be paired. */
export const SMARTENIT_ID = 'SE432AE';

/** Whether the maker knows a charger of this number, and lets us steer it. */
export function canImport(world: World, provider: string, serial = '') {
  if (provider === 'Easee') return world.sharedChargers.has(serial);
  // It reports to us over the home's Wi-Fi.
  if (provider === 'Smartenit') return serial === SMARTENIT_ID && Boolean(world.smartenitNetwork);
  return !serial.endsWith('404');
}
