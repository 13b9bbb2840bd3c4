// The accounts that users have at their cars' makers.
import { createHash, randomBytes } from 'node:crypto';
import type { TeslaAuthInfo } from '#/redux/accountLink/types';
import type { Car } from '#/redux/carsById/types';
import { canBeLinked, trimRecord } from './catalogue.ts';
import { makeCar } from './seeds/make.ts';
import type { SimulatedCar } from './simulatedCar.ts';
import { homeOf, type User, type World } from './world.ts';

/** What a maker's sign-in has ended with; the code that stands for it is good for one link. */
export type Grant = {
  /** How many cars the account holds; without any the link fails. */
  cars: number;
  /** Only who knows the verifier of this challenge may use the code. */
  challenge?: string;
};

/** Makers leave the plus in their codes as it is. */
export function grantCode({ grants }: World, grant: Grant) {
  const code = `4+${randomBytes(12).toString('hex')}`;
  grants.set(code, grant);
  return code;
}

export function takeGrant({ grants }: World, code: string) {
  const grant = grants.get(code);
  grants.delete(code);
  return grant;
}

export const challengeOf = (verifier: string) =>
  createHash('sha256').update(verifier).digest('base64url');

export function newTeslaAuth(): TeslaAuthInfo {
  const code_verifier = randomBytes(32).toString('base64url');
  return {
    client_id: 'orvane',
    code_verifier,
    code_verifier_hash: challengeOf(code_verifier),
  };
}

/** From now on the car tells how it is. */
export function linkCar(user: User, simulated: SimulatedCar): Car {
  simulated.car.external_api_state = 'AUTHORISED';
  simulated.level ??= 64;
  simulated.isOffline = false;
  user.messages = user.messages.filter(
    ({ message_id }) => message_id !== 'EXTERNAL_API_ACCOUNT_NOT_VALID',
  );
  return simulated.car;
}

/** A new car at the end of the user's list, not linked yet. */
export function addCar(world: World, user: User, trimId: number, description?: string) {
  const { now } = homeOf(world, user);
  const { model } = trimRecord(trimId);
  const ids = world.users.flatMap(({ cars }) => cars.map(({ car }) => car.id));
  const car = makeCar(now, {
    car: {
      id: Math.max(...ids) + 1,
      description: description || `${model.make.make} ${model.model}`,
      external_api_state: canBeLinked(trimId) ? 'NOT_SET_UP' : 'DUMB',
      modified_at_externally: null,
    },
    trimId,
    level: null,
    isPluggedIn: false,
  });
  user.cars.push(car);
  return car;
}
