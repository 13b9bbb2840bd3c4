/*
 * Builds a user whose data is full of gaps and unknown words: missing names, address parts, trims
 * and texts, and categories, states and tabs outside the known types. It goes through the same
 * makers as the other accounts. This works because a spread copies a key even when its value is
 * undefined, so MISSING wipes out a default instead of leaving it in place.
 */
import { DAY, iso, monthAt } from '../../clock.ts';
import { pastBillCredits, pastEarnings } from '../incentives.ts';
import { newAgreement, newProgram } from '../program.ts';
import { newRewards } from '../rewards.ts';
import { billingAccount, makeCar, makeCharger, makeUser, userIdOf } from './make.ts';
import { pastNotifications } from './notifications.ts';

/** What an older server has left out, and a newer one calls by a word that the app doesn't know. */
const MISSING = undefined as never;
/**
 * The type never fits wherever another type is wanted, so the compiler accepts the word in place
 * of a known one. At run time it is still the plain string.
 */
const odd = (word: string) => word as never;

/**
 * The second car has no trim, so its null level matters: replan and live both stop before
 * missingKWh would read the battery size. Among the places, a currency that is left out becomes
 * that of the home in makeSession, while null stays null. Of the six notifications, those at index
 * 1, 3 and 5 get the unknown category and those at 0 and 3 lose their short text, so the one at 3
 * has both. Earnings at an odd index have no payout, the others one with an unknown status and no
 * date.
 */
export const makeIda = (now: number) =>
  makeUser(['Ida', 'Quist'], now, {
    account: {
      email: 'ida@example.test',
      username: 'ida@example.test',
      first_name: '',
      last_name: '',
    },
    profile: {
      name: '',
      first_name: '',
      last_name: MISSING,
      tariff: 'tariff-night',
      timezone: null,
      timezone_name: null,
      toggle_features: [
        'ENABLE_DASHBOARD_V2',
        'ENABLE_CHARGING_SESSION_GRAPH',
        'SHOW_ERRORS_INBOX',
        odd('ENABLE_DASHBOARD_V7'),
      ],
      mobile_app_settings: null,
    },
    address: {
      address1: 'Old Mill',
      address2: MISSING,
      city: MISSING,
      country_code: 'GB',
      postal_code: MISSING,
      location: { latitude: '53.19047', longitude: '-2.89189' },
    },
    cars: [
      makeCar(now, {
        car: { id: 91, description: '', vin: MISSING },
        trimId: 10,
        settings: { price_threshold: MISSING, toggle_features: MISSING },
        fixedState: odd('BALANCING_GRID'),
        history: {
          days: 300,
          perDay: 0.6,
          places: [
            { type: null, name: '', address: '', price: 49, north: 0.01, east: 0.1 },
            { type: odd('ferry'), name: 'Deck 3', address: '', price: 45, north: 1, east: 5 },
            { type: null, name: '', address: '', price: 420, currency: 'SEK', north: 3, east: 15 },
            { type: null, name: 'Pier', address: '', price: 50, currency: null, north: 0, east: 1 },
          ],
        },
      }),
      makeCar(now, {
        car: { id: 92, description: MISSING, trim: MISSING, external_api_state: odd('SOLD') },
        trimId: 10,
        level: null,
      }),
    ],
    chargers: [
      makeCharger(
        { uuid: 'evse-9', model: MISSING, serial_number: MISSING, lock_mode: odd('GUESTS') },
        { id: 'update-9', startedAt: now - 21 * DAY, status: odd('VERIFYING') },
      ),
    ],
    securityLogs: [
      { type: 'CoverWasWarm', timestamp: MISSING, sampled_at: iso(now - 3 * DAY) },
      { type: 'StartupOfTheDevice', timestamp: iso(now - 9 * DAY), sampled_at: MISSING },
    ],
    messages: [
      {
        id: 'message-9',
        message_id: 'GRID_NEEDS_YOU',
        category: odd('THANKS'),
        short_text_title: 'The grid needed you.',
        short_text_body: MISSING,
        external_link: null,
      },
    ],
    notifications: pastNotifications(now, 6, 40 * DAY).map((one, index) => ({
      ...one,
      category: index % 2 ? odd('THANKS') : one.category,
      detail_page_title: MISSING,
      detail_page_body: null,
      short_text_body: index % 3 ? one.short_text_body : MISSING,
    })),
    solar: {
      id: 1,
      capacity: 4,
      use_solar: true,
      supported_solar_modes: MISSING,
      supported_solar_mode: 'BY_HAND',
    },
    inverters: [{ id: 'inverter-9' }],
    batteries: [{ id: 'battery-9', model: { name: 'Cellar', make: MISSING } }],
    program: {
      ...newProgram(now, userIdOf('ida')),
      program_tier_id: 0,
      supplier_display_name: null,
      verification_status: odd('ON_PAPER'),
    },
    agreement: { ...newAgreement(now), user_has_agreed: true },
    earnings: pastEarnings(now, 3).map((one, index) => ({
      ...one,
      payout: index % 2 ? MISSING : { status: odd('POSTED'), date: null },
    })),
    billCredits: pastBillCredits(now, 14),
    paymentDetail: { preferred_payment_method: odd('CHEQUE') },
    rewards: newRewards(now, 12),
    billingAccounts: {
      accounts: [
        billingAccount(
          '1000900090',
          { street: 'Old Mill', city: '', state: '', zip: '' },
          { account_type: MISSING },
        ),
      ],
      selected_account_number: '1000900090',
    },
    // Nobody can choose it any more.
    planChoices: [{ tierId: 9, from: monthAt(now, -4) }],
    appConfig: {
      tab_config: [
        'DASHBOARD',
        'SMART',
        'STATS',
        'REWARDS',
        'INCENTIVES',
        'BILL_CREDITS',
        'SUBSCRIPTION_PLAN',
        odd('GARAGE'),
        'SETTINGS',
      ],
    },
  });
