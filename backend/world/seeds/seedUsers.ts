// The accounts as they are after a start.
import type { User } from '../world.ts';
import { makeAnna } from './anna.ts';
import { makeBen } from './ben.ts';
import { makeCleo } from './cleo.ts';
import { makeDara } from './dara.ts';
import { makeEmil } from './emil.ts';
import { makeFay } from './fay.ts';
import { makeGil } from './gil.ts';
import { makeHana } from './hana.ts';
import { makeIda } from './ida.ts';
import { makeJon } from './jon.ts';

/**
 * The order here is that of the users returned. Their ids don't depend on it, as they come from
 * the position in ACCOUNTS.
 */
const PEOPLE = [
  makeAnna,
  makeBen,
  makeCleo,
  makeDara,
  makeEmil,
  makeFay,
  makeGil,
  makeHana,
  makeIda,
  makeJon,
];

/**
 * Each maker gets the same now, so dates agree across the accounts.
 */
export const seedUsers = (now: number): User[] => PEOPLE.map((make) => make(now));
