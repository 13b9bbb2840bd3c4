// What the seeded accounts are made of.
import type { UtilityBillingAccount } from '#/redux/accountLink/types';
import type { Car } from '#/redux/carsById/types';
import type { ChargingSettings } from '#/redux/chargingSettings/types';
import type { EvseRecord } from '#/redux/evses/types';
import type { UserProfile } from '#/redux/userProfile/types';
import { ACCOUNTS } from '../../accounts.ts';
import { DAY, iso } from '../../clock.ts';
import { trimRecord } from '../catalogue.ts';
import { newRewards } from '../rewards.ts';
import type { SimulatedCar } from '../simulatedCar.ts';
import type { SimulatedCharger } from '../simulatedCharger.ts';
import type { User } from '../world.ts';

/**
 * Only the profile may be given in part. Any other field, such as the address, replaces the
 * default as a whole and so has to be complete.
 */
type Seed = Partial<Omit<User, 'profile'>> & { profile?: Partial<UserProfile> };

/**
 * The default for timezone_name alone. A seed that changes it sets the number in timezone as well,
 * since neither is worked out from the other.
 */
const ZONE = 'Europe/London';

/** The account's number, from which its ids are made. */
const numberOf = (name: string) =>
  ACCOUNTS.findIndex(({ email }) => email.startsWith(`${name.toLowerCase()}@`));

/**
 * Must stay the same sum as user_id in newUser. The third entry in ACCOUNTS has number 2 and so
 * gets 202; moving entries there changes the ids.
 */
export const userIdOf = (name: string) => 200 + numberOf(name);

/**
 * The first name, in lower case, has to be the part before the @ in one of the ACCOUNTS, since
 * that is how the email and password are found.
 */
export function makeUser(names: [first: string, last: string], now: number, seed: Seed): User {
  const number = numberOf(names[0]);
  return newUser({ ...ACCOUNTS[number], names, number }, now, seed);
}

/**
 * The number counts from zero, as it is a position in ACCOUNTS.
 */
type Identity = { email: string; password: string; names: [string, string]; number: number };

/** A user who has nothing but what the seed says. */
export function newUser(
  { email, password, names, number }: Identity,
  now: number,
  seed: Seed,
): User {
  const [first_name, last_name] = names;
  // The seed is spread before the profile, or its partial profile would replace the whole one.
  // Within the profile the seed comes last and wins, even with null or undefined. Number 2 gives
  // id 102, user_id 202 and v2id user-3.
  return {
    password,
    account: { email, username: email, first_name, last_name },
    locations: [],
    cars: [],
    chargers: [],
    securityLogs: [],
    messages: [],
    notifications: [],
    pushGroups: ['charging_issues', 'charging_optimisation'],
    tickets: [],
    inverters: [],
    batteries: [],
    paymentDetail: {},
    earnings: [],
    billCredits: [],
    rewards: newRewards(now),
    planChoices: [],
    ...seed,
    profile: {
      id: 100 + number,
      user_id: 200 + number,
      v2id: `user-${number + 1}`,
      name: `${first_name} ${last_name}`,
      first_name,
      last_name,
      legal_country: 'GB',
      timezone: 2,
      timezone_name: ZONE,
      tariff: null,
      tariff_data: null,
      is_dual_rate: false,
      toggle_features: [],
      referral_code: `${first_name.toUpperCase()}-${number + 1}`,
      show_review_prompt: false,
      pending_deletion: false,
      passwordless_account: false,
      terms_consent: true,
      gdpr_consent: false,
      appsflyer_device_id: null,
      braze_user_id: null,
      date_joined: iso(now - 420 * DAY),
      ipw_group: null,
      mobile_app_settings: { nextAppRatingRequest: iso(now + 30 * DAY) },
      ...seed.profile,
    },
  };
}

/**
 * The id and the description have no default. Settings may be given in part, but a schedule
 * replaces the default one as a whole.
 */
type CarSeed = Partial<Omit<SimulatedCar, 'car' | 'settings'>> & {
  car: Partial<Car> & { id: number; description: string };
  trimId: number;
  settings?: Partial<ChargingSettings>;
};

/**
 * What isn't car, trimId or settings is gathered in state and spread last, over defaults such as
 * the level of 35. The plan starts empty and is filled by replan. As since and asOf are both now,
 * live has nothing to catch up on at first.
 */
export function makeCar(now: number, { car, trimId, settings, ...state }: CarSeed): SimulatedCar {
  const trim = trimRecord(trimId);
  // The id is padded to ten digits, so car 11 gets WORVANE0000000011, which has the 17 characters
  // of a real VIN. Different ids therefore give different numbers. The trim stands before the
  // spread, so a seed can still replace it.
  return {
    car: {
      external_api_state: 'AUTHORISED',
      modified_at_externally: iso(now),
      vin: `WORVANE${String(car.id).padStart(10, '0')}`,
      trim,
      ...car,
    },
    settings: {
      dynamic_charging_enabled: true,
      only_charge_off_peak: false,
      price_threshold: null,
      trickle_charge_enabled: false,
      can_trickle_charge: false,
      max_charge_percent: 100,
      toggle_features: [],
      required_charge_time: '07:00:00',
      target_charge_level: '100.0',
      keep_battery_warm: false,
      auto_disabled_smart_charging: false,
      auto_reenabled_smart_charging: false,
      is_controlable: true,
      is_monitorable: true,
      ...settings,
    },
    schedule: {
      defaultTime: '07:00',
      groups: [
        {
          days: ['MON', 'TUE', 'WED', 'THU', 'FRI'],
          ready_by_time: '07:00',
          keep_battery_warm: false,
        },
        { days: ['SAT', 'SUN'], ready_by_time: '09:00', keep_battery_warm: false },
      ],
    },
    sessions: [],
    level: 35,
    isPluggedIn: true,
    since: now,
    isOffline: false,
    plan: [],
    asOf: now,
    ...state,
  };
}

/**
 * Changes reach only the record; the firmware is the same for all, and the update is undefined
 * unless it is passed. A charger that shouldn't be called evse-1 needs its own uuid.
 */
export const makeCharger = (
  changes: Partial<EvseRecord>,
  update?: SimulatedCharger['update'],
): SimulatedCharger => ({
  firmware: '1.0.5',
  update,
  record: {
    uuid: 'evse-1',
    make: 'EO',
    model: 'Mini Pro 3',
    serial_number: 'EO123456',
    lifecycle_state: 'ENROLLED',
    is_online: true,
    modified_at_externally: null,
    lock_mode: 'UNLOCKED',
    icon: null,
    icon_alt: null,
    is_partner: false,
    partner_icon: null,
    partner_colour: null,
    partner_title: null,
    partner_description: null,
    partner_url: null,
    card_large: null,
    ...changes,
  },
});

/** The car lets its owner limit the charge. */
export const CHARGE_LIMIT = {
  toggle_features: ['ENABLE_MAX_CHARGING_LIMIT'],
  max_charge_percent: 90,
};

/**
 * The zip may carry an extension after a hyphen, which billingAccount splits off.
 */
type Place = { street: string; city: string; state: string; zip: string };

/** An account at the American utility. */
export const billingAccount = (
  account_number: string,
  { street, city, state, zip }: Place,
  changes: Partial<UtilityBillingAccount> = {},
): UtilityBillingAccount => ({
  account_number,
  account_type: 'Residential',
  state: 'VALID',
  service_address: {
    address_street_name: street,
    address_street_name_1: '',
    address_street_name_2: '',
    city,
    state,
    zip_code: zip.split('-')[0],
    zip_code_extension: zip.split('-')[1] ?? '',
  },
  ...changes,
});
