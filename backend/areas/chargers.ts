/*
 * Serves the user's chargers: their records, import by serial number, lock mode and firmware
 * updates. chargersOf decides which chargers a user may reach, and withCharger looks up the one in
 * the path among them before a handler runs. Stored chargers are changed in place, while recordOf
 * builds a fresh record for each answer. The state of an update is worked out by firmwareOf from
 * the charger, the time and whether a car is charging.
 */
import type { EvseRecord } from '#/redux/evses/types';
import { type App, addressOf, bodyOf, notFound, type Request } from '../http.ts';
import { isChargingAtHome } from '../world/carStatus.ts';
import { evseMakes, iconOf, makeOfProvider } from '../world/chargerMakes.ts';
import { addCharger, canImport } from '../world/chargerSetUp.ts';
import { chargerRecord, firmwareOf, type SimulatedCharger } from '../world/simulatedCharger.ts';
import { findCar, homeOf } from '../world/world.ts';

/** The user's own chargers, and those that an installer registered under the other address. */
function chargersOf({ var: { user, world } }: Request) {
  // If no account has the second address, the user's own chargers are all there is. The
  // installer's are the same objects and not copies, so a change made through one user is seen by
  // the other.
  const installer = world.users.find(({ account }) => account.email === user.secondaryEmail);
  return [...user.chargers, ...(installer?.chargers ?? [])];
}

/** As the app gets it, with the pictures of its maker, which lie on this backend. */
function recordOf(c: Request, charger: SimulatedCharger): EvseRecord {
  const record = chargerRecord(charger, c.var.world.clock.now());
  const url = addressOf(c);
  // An icon that the record already has wins over the maker's. The partner's icon is a path and
  // gets the address of this backend in front; an empty one stays as it is.
  return {
    ...record,
    icon: record.icon ?? iconOf(record.make, url),
    partner_icon: record.partner_icon && url + record.partner_icon,
  };
}

type Handler = (c: Request, charger: SimulatedCharger, now: number) => Response | Promise<Response>;

const withCharger = (handler: Handler) => (c: Request) => {
  // A charger that exists but belongs to someone else is answered like an unknown one.
  const charger = chargersOf(c).find(({ record }) => record.uuid === c.req.param('uuid'));
  return charger ? handler(c, charger, c.var.world.clock.now()) : notFound(c);
};

function findFirmware({ var: { world, user } }: Request, charger: SimulatedCharger) {
  const home = homeOf(world, user);
  const cars = user.cars.map(({ car }) => findCar(world, user, car.id));
  // One car that charges at home is enough. The cars are those of the calling user, even when the
  // charger is registered under the installer.
  const isCharging = cars.some((car) => car && isChargingAtHome(car, home));
  return firmwareOf(charger, home.now, isCharging);
}

/** A failed update is tried again under the same conditions. */
const startUpdate = withCharger((c, charger, now) => {
  const { cannotUpdateReason: reason } = findFirmware(c, charger);
  // A refusal is an ordinary answer with status 200, and the app has to look for the reason in its
  // body.
  if (reason) return c.json({ reason, description: 'The charger can’t be updated now.' });
  // Replaces the whole update, so a failure noted on the earlier one is gone. The firmware is then
  // worked out once more to answer with the status of the new update.
  charger.update = { id: crypto.randomUUID(), startedAt: now };
  return c.json(findFirmware(c, charger).updateStatus);
});

export function chargersArea(app: App) {
  app.get('/EVSEs', (c) => c.json(chargersOf(c).map((charger) => recordOf(c, charger))));

  app.get('/EVSEs/makes-user', (c) => c.json(evseMakes(addressOf(c))));

  app.get('/EVSEs/security_logs', (c) => {
    const { securityLogs } = c.var.user;
    // An empty log is answered as not found and not as an empty list.
    return securityLogs.length > 0 ? c.json(securityLogs) : notFound(c);
  });

  // A serial number that ends in 404 is one that the maker doesn't know.
  app.post('/EVSEs/import/:provider', async (c) => {
    const { world, user } = c.var;
    const provider = c.req.param('provider');
    const { serial_number: serial } = await bodyOf<Partial<EvseRecord>>(c);
    // Checked before anything is added, so a refused import leaves the user's chargers unchanged.
    if (!canImport(world, provider, serial)) return notFound(c);
    const charger = addCharger(world, user, { make: makeOfProvider(provider), serial });
    return c.json(recordOf(c, charger));
  });

  app.get(
    '/EVSEs/:uuid/firmware',
    withCharger((c, charger) => c.json(findFirmware(c, charger))),
  );

  app.post('/EVSEs/:uuid/firmware/start', startUpdate);
  // The update's id in the path isn't read; a retry starts a new update with a new id.
  app.post('/EVSEs/:uuid/firmware/:updateId/retry', startUpdate);

  app.patch(
    '/EVSEs/:uuid',
    withCharger(async (c, charger) => {
      const { lock_mode } = await bodyOf<Partial<EvseRecord>>(c);
      // Only the lock mode can be changed here; other fields in the body are ignored.
      if (lock_mode) charger.record.lock_mode = lock_mode;
      return c.json(recordOf(c, charger));
    }),
  );
}
