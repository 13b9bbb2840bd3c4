/*
 * Builds a British user whose devices are mostly in trouble: four cars that differ in link, plug
 * and level, an offline charger with a failed update, and a full inbox of errors. The message
 * table is turned into records once, when the module loads, while everything that depends on time
 * is made from now on each call.
 */
import type { DeviceErrorMessage } from '#/redux/errorMessages/types';
import { DAY } from '../../clock.ts';
import { CHARGE_LIMIT, makeCar, makeCharger, makeUser } from './make.ts';
import { pastNotifications } from './notifications.ts';

/**
 * In each row come the message's id, its category, the title and the body, in the order in which
 * allMessages takes them apart.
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
 * Ids follow the position, from message-1 to message-6, so a row put in between shifts the ids of
 * those after it.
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
 * The last two cars have no level, so replan gives them no plan and live only moves their clock
 * on. The Tesla gets no plan either, as it is unplugged and its smart charging is off.
 * CHARGE_LIMIT is spread first, which lets the lines after it add to the settings. The 44
 * notifications over 21 days lie about eleven and a half hours apart.
 */
export const makeBen = (now: number) =>
  makeUser(['Ben', 'Okafor'], now, {
    profile: { tariff: 'tariff-flat', toggle_features: ['SHOW_ERRORS_INBOX'] },
    address: {
      address1: '4 Harbour Street',
      address2: 'Flat 2',
      city: 'Bristol',
      country_code: 'GB',
      postal_code: 'BS1 4RW',
      location: { latitude: '51.44892', longitude: '-2.59613' },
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
          ...CHARGE_LIMIT,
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
        { id: 'update-1', startedAt: now - DAY, status: 'FAILURE' },
      ),
    ],
    messages: allMessages,
    notifications: pastNotifications(now, 44, 21 * DAY),
  });
