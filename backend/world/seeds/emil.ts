/*
 * Builds an American user with a car, a charger, a new program and its agreement.
 */
import { newAgreement, newProgram } from '../program.ts';
import { makeCar, makeCharger, makeUser, userIdOf } from './make.ts';

/**
 * The name given to userIdOf must be that of this account, so that the program gets the same id as
 * profile.user_id.
 */
export const makeEmil = (now: number) =>
  makeUser(['Emil', 'Novak'], now, {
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
    program: newProgram(now, userIdOf('emil')),
    agreement: newAgreement(now),
  });
