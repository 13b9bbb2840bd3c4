import { newAgreement, newProgram } from '../program.ts';
import { makeCar, makeUser, userIdOf } from './make.ts';

export const makeFay = (now: number) =>
  makeUser(['Fay', 'Hollis'], now, {
    profile: { legal_country: 'US', timezone: 4, timezone_name: 'US/Eastern' },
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
        history: { days: 200, perDay: 0.5, currency: 'USD' },
      }),
    ],
    program: {
      ...newProgram(now, userIdOf('fay')),
      program_tier_id: 2,
      verification_status: 'VERIFIED',
    },
    paymentDetail: {
      preferred_payment_method: 'PAYPAL',
      paypal_email_address: 'fay@example.test',
      venmo_phone_number: null,
    },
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
