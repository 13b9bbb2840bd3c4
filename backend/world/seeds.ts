// The accounts as they are after a start.
import type { Car } from '#/redux/carsById/types';
import type { ChargingSettings } from '#/redux/chargingSettings/types';
import type { DeviceErrorMessage } from '#/redux/errorMessages/types';
import type { EvseRecord } from '#/redux/evses/types';
import type { UserProfile } from '#/redux/userProfile/types';
import { ACCOUNTS } from '../accounts.ts';
import { DAY, iso } from '../clock.ts';
import { trimRecord } from './catalogue.ts';
import { pastSessions } from './pastSessions.ts';
import { newAgreement, newProgram } from './program.ts';
import type { SimulatedCar } from './simulatedCar.ts';
import type { SimulatedCharger } from './simulatedCharger.ts';
import type { User } from './world.ts';

/**
 * A seed names only what differs from a plain account. The profile may be given in part as well,
 * since `makeUser` merges it by itself.
 */
type Seed = Partial<Omit<User, 'profile'>> & { profile?: Partial<UserProfile> };

const ZONE = 'Europe/London';

/**
 * The index picks the login from `ACCOUNTS` and also makes the ids: index 3 gives profile 103,
 * user 203 and `user-4`. Two users with one index would share all of them.
 */
function makeUser(index: number, names: [string, string], now: number, seed: Seed): User {
  const { email, password } = ACCOUNTS[index];
  const [first_name, last_name] = names;
  // The seed replaces the empty lists, but `profile` has to come after it: the other way round, a
  // seed with two profile fields would leave the user with just those two. Only the top level is
  // merged, so a seed's `mobile_app_settings` replaces the default as a whole.
  return {
    password,
    account: { email, username: email, first_name, last_name },
    cars: [],
    chargers: [],
    securityLogs: [],
    messages: [],
    inverters: [],
    batteries: [],
    ...seed,
    profile: {
      id: 100 + index,
      user_id: 200 + index,
      v2id: `user-${index + 1}`,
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
      referral_code: `${first_name.toUpperCase()}-${index + 1}`,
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
 * The parts of a simulated car that a seed may set; id, description and trim have no default and
 * must be given.
 */
type CarSeed = Partial<Omit<SimulatedCar, 'car' | 'settings'>> & {
  car: Partial<Car> & { id: number; description: string };
  trimId: number;
  settings?: Partial<ChargingSettings>;
  /** How long it has been charging here, and how many times a day. */
  history?: { days: number; perDay: number; currency?: string };
};

function makeCar(now: number, { car, trimId, settings, history, ...state }: CarSeed): SimulatedCar {
  // The trim comes from the catalogue by its id, so a seed needn't repeat the battery size or
  // other facts of the model.
  const trim = trimRecord(trimId);
  const past = history && { ...history, carId: car.id, battery: trim.battery_size, zone: ZONE };
  // Three merges: `car` and `settings` each take their changes field by field, and `state` goes
  // over the whole at the end. A null in the seed counts as a value, so `level: null` gives a car
  // of unknown level and not the default of 35. A `schedule` in the seed would replace both groups
  // of days.
  return {
    car: {
      external_api_state: 'AUTHORISED',
      modified_at_externally: iso(now),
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
    sessions: past ? pastSessions(now, past) : [],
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
 * `changes` reach only the record; the firmware stays the same, and `update` is undefined unless
 * the seed passes one. The default uuid is taken by the first account, so each further charger
 * needs its own.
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

/**
 * Each entry holds id, category, title and body. The ids are also keys of `DETAILS` in
 * notifications.ts, where each of these has its long text; a new one without an entry there shows
 * its short body in the inbox.
 */
const MESSAGES: [string, DeviceErrorMessage['category'], string, string][] = [
  [
    'EXTERNAL_API_ACCOUNT_NOT_VALID',
    'ERROR',
    'Volkswagen account disconnected.',
    'Tap to reconnect.',
  ],
  ['VEHICLE_OFFLINE', 'WARNING', 'Your car is offline.', 'Tap to learn more.'],
  ['EVSE_OFFLINE', 'WARNING', 'Your charger is offline.', 'Tap to learn more.'],
  ['NOT_ENOUGH_SOLAR', 'INFO', 'Not enough sun today.', 'We charge the rest from the grid.'],
  [
    'PRICE_THRESHOLD_TOO_LOW_MAX_CHARGE_PCT',
    'INFO',
    'Your price limit is low.',
    'Your car may not be full.',
  ],
  [
    'NOT_ENOUGH_TIME_MAX_CHARGE_PCT',
    'INFO',
    'There isn’t enough time.',
    'Your car may not be full.',
  ],
];

/**
 * Made once when the module loads, with ids from `message-1` to `message-6` by position.
 * `keepMessages` knows a message by this id, so a changed order would make it take one message for
 * another.
 */
const allMessages: DeviceErrorMessage[] = MESSAGES.map(
  ([message_id, category, title, body], index) => ({
    id: `message-${index + 1}`,
    message_id,
    category,
    short_text_title: title,
    short_text_body: body,
    external_link: null,
  }),
);

/**
 * Spread into the settings of two cars, which then share this one `toggle_features` array. Assign
 * a new array to change one car's features; a push would reach the other car too.
 */
const LIMIT = { toggle_features: ['ENABLE_MAX_CHARGING_LIMIT'], max_charge_percent: 90 };

/**
 * The account with most of the optional screens switched on by its features. Its next request for
 * a rating lies a day in the past, so it is already due, where the default is 30 days ahead.
 */
const makeAnna = (now: number) =>
  makeUser(0, ['Anna', 'Ashby'], now, {
    profile: {
      tariff: 'tariff-night',
      toggle_features: [
        'ENABLE_DASHBOARD_V2',
        'ENABLE_CHARGING_SESSION_GRAPH',
        'SHOW_ERRORS_INBOX',
        'SHOW_CHATBOT',
        'SHOW_EMAIL_US_SETTINGS',
      ],
      mobile_app_settings: { nextAppRatingRequest: iso(now - DAY) },
    },
    address: {
      address1: '12 Willow Lane',
      address2: '',
      city: 'Nottingham',
      country_code: 'GB',
      postal_code: 'NG1 5FS',
    },
    cars: [
      makeCar(now, {
        car: {
          id: 11,
          description: 'Tesla Model 3',
          virtual_key: { has_virtual_key: true, url: 'https://key.example' },
        },
        trimId: 10,
        settings: { ...LIMIT, can_trickle_charge: true, price_threshold: '12' },
        history: { days: 425, perDay: 0.75 },
      }),
    ],
    chargers: [makeCharger({ is_partner: true, partner_title: 'EO' })],
    securityLogs: [
      { type: 'TamperDetectionActivated', timestamp: iso(now - DAY), sampled_at: iso(now - DAY) },
    ],
  });

/**
 * Gathers the states in which something is wrong. Its four cars each have another
 * `external_api_state`, the second one by the default of `makeCar`; two have no known level, and
 * the charger is offline after a failed update. `messages` is the shared list itself and not a
 * copy.
 */
const makeBen = (now: number) =>
  makeUser(1, ['Ben', 'Okafor'], now, {
    profile: { tariff: 'tariff-flat' },
    address: {
      address1: '4 Harbour Street',
      address2: 'Flat 2',
      city: 'Bristol',
      country_code: 'GB',
      postal_code: 'BS1 4RW',
    },
    cars: [
      makeCar(now, {
        car: { id: 21, description: 'Volkswagen ID.3', external_api_state: 'UNAUTHORISED' },
        trimId: 30,
        isOffline: true,
        level: 62,
        history: { days: 120, perDay: 0.3 },
      }),
      makeCar(now, {
        car: {
          id: 22,
          description: 'Tesla Model Y of the whole family',
          virtual_key: { has_virtual_key: false, url: 'https://key.example' },
        },
        trimId: 20,
        level: 80,
        isPluggedIn: false,
        settings: {
          ...LIMIT,
          dynamic_charging_enabled: false,
          auto_disabled_smart_charging: true,
        },
        history: { days: 80, perDay: 0.15 },
      }),
      makeCar(now, {
        car: { id: 23, description: 'Audi Q4 e-tron', external_api_state: 'NOT_SET_UP' },
        trimId: 50,
        level: null,
      }),
      makeCar(now, {
        car: { id: 24, description: 'Renault Zoe', external_api_state: 'DUMB' },
        trimId: 60,
        level: null,
        isAway: true,
        fixedState: 'CHARGING_OTHER',
      }),
    ],
    chargers: [
      makeCharger(
        { uuid: 'evse-2', is_online: false, lock_mode: 'LOCKED' },
        { id: 'update-1', startedAt: now - DAY, hasFailed: true },
      ),
    ],
    messages: allMessages,
  });

/**
 * Somebody who has just signed up: the nulls override the default country and time zone. Without
 * cars `sendOffers` returns only empty lists, and without an address `meterOf` returns an empty
 * meter.
 */
const makeCleo = (now: number) =>
  makeUser(2, ['Cleo', 'Marsh'], now, {
    profile: { legal_country: null, timezone: null, timezone_name: null, date_joined: iso(now) },
  });

/**
 * Has a program but no tier yet, so the tabs and the flag for smart charging stay untouched until
 * `joinTier` runs. The 203 must match the `user_id` that `makeUser` derives from index 3.
 */
const makeEmil = (now: number) =>
  makeUser(3, ['Emil', 'Novak'], now, {
    profile: { legal_country: 'US', timezone: 4, timezone_name: 'US/Eastern' },
    address: {
      address1: '310 Lake Avenue',
      address2: '',
      city: 'Rochester',
      country_code: 'US',
      postal_code: '14608',
      state: 'NY',
    },
    cars: [makeCar(now, { car: { id: 41, description: 'Tesla Model 3' }, trimId: 10 })],
    chargers: [makeCharger({ uuid: 'evse-4' })],
    program: newProgram(now, 203),
    agreement: newAgreement(now),
  });

/**
 * The only account with solar panels, an inverter and a battery. The inverter's reading is stamped
 * with `now`, so it is fresh at the start.
 */
const makeGil = (now: number) =>
  makeUser(4, ['Gil', 'Brandt'], now, {
    profile: {
      legal_country: 'DE',
      timezone: 435,
      timezone_name: 'Europe/Berlin',
      tariff: 'tariff-dynamic',
    },
    address: {
      address1: 'Gartenweg 7',
      address2: '',
      city: 'Freiburg',
      country_code: 'DE',
      postal_code: '79098',
    },
    cars: [
      makeCar(now, {
        car: { id: 51, description: 'Volkswagen ID.3' },
        trimId: 30,
        fixedState: 'SOLAR_GRID_NOW',
        history: { days: 200, perDay: 0.5, currency: 'EUR' },
      }),
    ],
    chargers: [makeCharger({ uuid: 'evse-5' })],
    solar: {
      id: 1,
      capacity: 6.4,
      use_solar: true,
      solar_only_enabled: false,
      supported_solar_modes: ['SOLAR_ONLY', 'SOLAR_SMART'],
      supported_solar_mode: 'SOFTWARE',
    },
    inverters: [
      {
        id: 'inverter-1',
        model: { name: 'Sunny 5', make: { name: 'Helio' } },
        latest_status_log: { sampled_at: iso(now), solar_power_watts: 3200 },
      },
    ],
    batteries: [{ id: 'battery-1', model: { name: 'Store 10', make: { name: 'Helio' } } }],
  });

/**
 * All accounts get the same `now`, so their dates fit together. The order here sets no ids, as
 * each function brings its own index.
 */
export const seedUsers = (now: number): User[] => [
  makeAnna(now),
  makeBen(now),
  makeCleo(now),
  makeEmil(now),
  makeGil(now),
];
