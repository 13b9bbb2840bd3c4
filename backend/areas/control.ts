// Controls for tests and for trying things out; no token is needed.
import type { EvseRecord } from '#/redux/evses/types';
import type { CHARGING_STATE } from '#/redux/statusByCarId/types';
import { type App, bodyOf, notFound } from '../http.ts';
import { nextVersion } from '../world/program.ts';
import { type Fault, findCar, resetWorld } from '../world/world.ts';

/**
 * An absent field leaves that part of the car alone. For the charge level null is a value of its
 * own and differs from leaving it out.
 */
type CarControl = {
  charging_state?: CHARGING_STATE;
  charge_level_percentage?: number | null;
  offline?: boolean;
  removed?: boolean;
};

/**
 * Fields of the record are written to it directly, while update_fails acts on the update and is
 * kept out of the record.
 */
type ChargerControl = Partial<EvseRecord> & { update_fails?: boolean };

export function controlArea(app: App) {
  app.post('/_control/reset', (c) => {
    resetWorld(c.get('world'));
    return c.json({});
  });

  app.post('/_control/car/:id', async (c) => {
    const { world } = c.var;
    const id = c.req.param('id');
    // Looks through the cars of all users, since the call names no user. The path gives text, so
    // the car's id is turned into text to compare.
    const owner = world.users.find(({ cars }) => cars.some(({ car }) => String(car.id) === id));
    const car = owner && findCar(world, owner, id);
    if (!car) return notFound(c);
    const { charging_state, charge_level_percentage, offline, removed } =
      await bodyOf<CarControl>(c);
    if (charging_state) {
      // The state stays pinned until boost, smart charging or a change of dynamic_charging_enabled
      // clears it. The next two lines derive the plug and the setting from its name, so that they
      // agree with it: UNPLUGGED at the start means no plug, UNMANAGED at the end means no smart
      // charging.
      car.fixedState = charging_state;
      car.isPluggedIn = !charging_state.startsWith('UNPLUGGED');
      car.settings.dynamic_charging_enabled = !charging_state.endsWith('UNMANAGED');
    }
    if (charge_level_percentage !== undefined) car.level = charge_level_percentage;
    if (offline !== undefined) car.isOffline = offline;
    if (removed) owner.cars = owner.cars.filter((other) => other !== car);
    return c.json({});
  });

  app.post('/_control/charger/:id', async (c) => {
    const chargers = c.var.world.users.flatMap((user) => user.chargers);
    const charger = chargers.find(({ record }) => record.uuid === c.req.param('id'));
    if (!charger) return notFound(c);
    const { update_fails, ...record } = await bodyOf<ChargerControl>(c);
    Object.assign(charger.record, record);
    // Has an effect only after an update was started; without one there is nothing to mark.
    if (charger.update && update_fails) charger.update.status = 'FAILURE';
    return c.json({});
  });

  app.post('/_control/user/:name', async (c) => {
    const user = c
      .get('world')
      .users.find(({ account }) => account.email.startsWith(`${c.req.param('name')}@`));
    if (!user) return notFound(c);
    Object.assign(user.profile, await bodyOf(c));
    return c.json(user.profile);
  });

  app.post('/_control/agreement', (c) => {
    for (const user of c.get('world').users) {
      // Users who have no agreement are passed over and don't gain one.
      if (user.agreement) user.agreement = nextVersion(user.agreement);
    }
    return c.json({});
  });

  app.post('/_control/unlink', async (c) => {
    c.get('world').refusesUnlinks = (await bodyOf(c)).refuse;
    return c.json({});
  });

  app.post('/_control/next', async (c) => {
    // The body is spread after the default, so a fault counts once unless the call says how many
    // times.
    c.get('world').faults.push({ times: 1, ...(await bodyOf<Partial<Fault>>(c)) } as Fault);
    return c.json({});
  });

  app.post('/_control/expire', async (c) => {
    c.get('world').tokens.expireAll(await bodyOf(c));
    return c.json({});
  });

  app.post('/_control/clock', async (c) => {
    // Moves the clock by a number of seconds from where it stands, and doesn't set a time.
    c.get('world').clock.advance((await bodyOf(c)).advance_seconds);
    return c.json({});
  });
}
