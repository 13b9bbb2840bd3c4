/*
 * Builds a user who joined just now, with nulls replacing the default country and time zone.
 */
import { iso } from '../../clock.ts';
import { makeUser } from './make.ts';

export const makeCleo = (now: number) =>
  makeUser(['Cleo', 'Marsh'], now, {
    profile: { legal_country: null, timezone: null, timezone_name: null, date_joined: iso(now) },
  });
