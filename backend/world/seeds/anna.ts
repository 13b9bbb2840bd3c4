/*
 * Builds a British user with one car, one partner charger, rewards, notifications and a security
 * log. Every date is counted from the now that is passed in, so the account looks equally old
 * whenever it is built. makeUser finds the login by the first name and fills in what isn't said
 * here.
 */
import { DAY, iso } from '../../clock.ts';
import { newRewards } from '../rewards.ts';
import { CHARGE_LIMIT, makeCar, makeCharger, makeUser } from './make.ts';
import { pastNotifications } from './notifications.ts';

/**
 * Kinds of log entry with their age in days, newest first. Fractions keep close events in order:
 * at 1.01 days the start-up comes about a quarter of an hour before the entry at 1 day.
 */
const LOGS: [string, number][] = [
  ['TamperDetectionActivated', 1],
  ['StartupOfTheDevice', 1.01],
  ['FirmwareUpdated', 40],
  ['RelayTested', 40.5],
  ['ReconfigurationOfSecurityParameters', 62],
];

/**
 * The date of the next rating request lies a day in the past, where newUser would put it thirty
 * days ahead. The five notifications spread over six days come 1.2 days apart.
 */
export const makeAnna = (now: number) =>
  makeUser(['Anna', 'Ashby'], now, {
    profile: {
      tariff: 'tariff-night',
      show_review_prompt: true,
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
      location: { latitude: '52.95536', longitude: '-1.15512' },
    },
    // The charger stands behind the house.
    locations: [
      { id: 1, latitude: '52.95551', longitude: '-1.15478', smart_charge_location: true },
    ],
    cars: [
      makeCar(now, {
        car: {
          id: 11,
          description: 'Tesla Model 3',
          virtual_key: { has_virtual_key: true, url: 'https://key.example' },
        },
        trimId: 10,
        settings: { ...CHARGE_LIMIT, can_trickle_charge: true, price_threshold: '12' },
        history: { days: 425, perDay: 0.75, silentDay: 6 },
      }),
    ],
    chargers: [
      makeCharger({
        is_partner: true,
        partner_title: 'EO',
        partner_colour: '#2b5a3c',
        partner_icon: '/static/partner.svg?name=EO',
        partner_description: 'EO builds small chargers that talk to the grid.',
      }),
    ],
    rewards: newRewards(now, 42),
    notifications: pastNotifications(now, 5, 6 * DAY),
    securityLogs: LOGS.map(([type, daysAgo]) => {
      // Both time fields get the same moment.
      const time = iso(now - daysAgo * DAY);
      return { type, timestamp: time, sampled_at: time };
    }),
  });
