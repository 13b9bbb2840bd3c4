/*
 * Builds a user with a charger and rewards, but no car and a null address.
 */
import { newRewards } from '../rewards.ts';
import { makeCharger, makeUser } from './make.ts';

export const makeJon = (now: number) =>
  makeUser(['Jon', 'Abbot'], now, {
    profile: { tariff: 'tariff-night' },
    address: null,
    chargers: [makeCharger({ uuid: 'evse-10' })],
    rewards: newRewards(now, 310),
  });
