/*
 * Merges the Spanish per-area string maps into one flat lookup object.
 */
import { account } from './account';
import { cars } from './cars';
import { chargerCare } from './chargerCare';
import { chargers } from './chargers';
import { dashboard } from './dashboard';
import { energy } from './energy';
import { onboarding } from './onboarding';
import { programs } from './programs';
import { rewards } from './rewards';
import { sessions } from './sessions';
import { signIn } from './signIn';
import { smart } from './smart';
import { words } from './words';

/**
 * Spread order matters: if two maps define the same key, the later one wins, so 'programs'
 * overrides everything above it.
 */
export const table = {
  ...words,
  ...signIn,
  ...onboarding,
  ...cars,
  ...chargers,
  ...chargerCare,
  ...dashboard,
  ...smart,
  ...sessions,
  ...energy,
  ...account,
  ...rewards,
  ...programs,
};
