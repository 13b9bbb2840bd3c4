/*
 * Builds an American user far along in the program: verified, with earnings, bill credits, a
 * payment method, plan choices and three billing accounts. The program and the agreement start as
 * new ones and are then changed by the fields after the spread, so the order of these lines
 * matters.
 */
import { monthAt } from '../../clock.ts';
import { pastBillCredits, pastEarnings } from '../incentives.ts';
import { newAgreement, newProgram } from '../program.ts';
import { UTILITY_TARIFF } from '../tariffs.ts';
import { billingAccount, makeCar, makeUser, userIdOf } from './make.ts';

/**
 * Shared by the three billing accounts, each of which adds its street. billingAccount splits the
 * zip at the hyphen into 02108 and 1402.
 */
const BOSTON = { city: 'Boston', state: 'MA', zip: '02108-1402' };

/**
 * The plan choices run from the oldest to the newest, and the last one starts in a month still to
 * come. The selected number has to be that of a listed account; here it is the first. The closed
 * account stays in the list.
 */
export const makeFay = (now: number) =>
  makeUser(['Fay', 'Hollis'], now, {
    profile: {
      legal_country: 'US',
      // Her billing account has brought it along.
      tariff: UTILITY_TARIFF,
      timezone: 4,
      timezone_name: 'US/Eastern',
    },
    address: {
      address1: '17 Beacon Hill',
      address2: 'Apt 3',
      city: 'Boston',
      country_code: 'US',
      postal_code: '02108',
      state: 'MA',
    },
    cars: [
      makeCar(now, {
        car: { id: 61, description: 'Tesla Model Y' },
        trimId: 20,
        history: { days: 200, perDay: 0.5 },
      }),
    ],
    program: {
      ...newProgram(now, userIdOf('fay')),
      program_tier_id: 2,
      verification_status: 'VERIFIED',
    },
    earnings: pastEarnings(now, 6),
    billCredits: pastBillCredits(now, 24),
    paymentDetail: {
      preferred_payment_method: 'PAYPAL',
      paypal_email_address: 'fay@example.test',
      venmo_phone_number: null,
    },
    billingAccounts: {
      accounts: [
        billingAccount('1000200030', { ...BOSTON, street: '17 Beacon Hill, Apt 3' }),
        billingAccount(
          '1000200031',
          { ...BOSTON, street: '240 Summer Street' },
          { account_type: 'Small business' },
        ),
        billingAccount('1000200032', { ...BOSTON, street: '9 Harbor Walk' }, { state: 'CLOSED' }),
      ],
      selected_account_number: '1000200030',
    },
    planChoices: [
      { tierId: 0, from: monthAt(now, -5) },
      { tierId: 1, from: monthAt(now, -2) },
      { tierId: 2, from: monthAt(now, 1) },
    ],
    agreement: { ...newAgreement(now), user_has_agreed: true },
    appConfig: {
      tab_config: [
        'DASHBOARD',
        'SMART',
        'STATS',
        'INCENTIVES',
        'BILL_CREDITS',
        'SUBSCRIPTION_PLAN',
        'SETTINGS',
      ],
    },
  });
