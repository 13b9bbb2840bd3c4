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

const files = {
  words,
  signIn,
  onboarding,
  cars,
  chargers,
  chargerCare,
  dashboard,
  smart,
  sessions,
  energy,
  account,
  rewards,
  programs,
};

type Files = typeof files;
type KeysOf<Name extends keyof Files> = Name extends unknown ? keyof Files[Name] : never;
type Repeated = {
  [Name in keyof Files]: keyof Files[Name] & KeysOf<Exclude<keyof Files, Name>>;
}[keyof Files];

/** A key that stands in two files is an error here, and the error names it. */
type Unrepeated<Key extends never = Repeated> = Key;

/** Every English text by its key, word for word. */
export type Texts = {
  [Key in KeysOf<keyof Files>]: {
    [Name in keyof Files]: Key extends keyof Files[Name] ? Files[Name][Key] : never;
  }[keyof Files];
};

export const table: Record<KeysOf<keyof Files> | Unrepeated, string> = Object.assign(
  {},
  ...Object.values(files),
);
