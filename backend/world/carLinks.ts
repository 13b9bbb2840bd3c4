// The accounts that users have at their cars' makers.
import { createHash, randomBytes } from 'node:crypto';
import type { TeslaAuthInfo } from '#/redux/accountLink/types';
import type { Car } from '#/redux/carsById/types';
import { canBeLinked, trimRecord } from './catalogue.ts';
import { notify } from './notifications.ts';
import { makeCar } from './seeds/make.ts';
import { replan, type SimulatedCar } from './simulatedCar.ts';
import { findCar, homeOf, type User, type World } from './world.ts';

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
  user.unlinking = undefined;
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

/** With our key in it the car can be steered again. */
export function pairKey(world: World, carId: string) {
  for (const user of world.users) {
    const car = findCar(world, user, carId);
    if (!car?.car.virtual_key) continue;
    car.car.virtual_key.has_virtual_key = true;
    const wasOff = car.settings.auto_disabled_smart_charging;
    Object.assign(car.settings, {
      auto_disabled_smart_charging: false,
      auto_reenabled_smart_charging: wasOff,
      dynamic_charging_enabled: wasOff || car.settings.dynamic_charging_enabled,
    });
    replan(car, homeOf(world, user));
    return true;
  }
  return false;
}

/** What a maker takes to end a link, or to refuse it. */
const UNLINKING = 5000;

export function askToUnlink(world: World, user: User, makeId: number) {
  const due = world.clock.now() + UNLINKING;
  user.unlinking = { makeId, due, isRefused: world.refusesUnlinks };
}

/** Ends the link of all cars of the account once its maker has answered. */
export function settleUnlink({ clock }: World, user: User) {
  const { unlinking } = user;
  if (!unlinking || clock.now() < unlinking.due) return;
  user.unlinking = undefined;
  if (unlinking.isRefused) {
    notify(user, `unlink-${unlinking.due}`, unlinking.due, {
      message_id: 'UNLINK_VEHICLE_FAILED',
      category: 'ERROR',
      short_text_title: 'Your car couldn’t be unlinked.',
      short_text_body: 'Tap to try again.',
    });
    return;
  }
  for (const simulated of user.cars) {
    if (simulated.car.trim.model.make.id !== unlinking.makeId) continue;
    simulated.car.external_api_state = 'NOT_SET_UP';
    simulated.level = null;
  }
}
