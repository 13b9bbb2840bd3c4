import { type App, bodyOf, notFound } from '../http.ts';
import { evseMakes, vehicleMakes, vehicleModels, vehicleTrims } from '../world/catalogue.ts';

export function chargersArea(app: App) {
  app.get('/EVSEs', (c) => c.json(c.get('user').chargers));
  app.get('/EVSEs/makes-user', (c) => c.json(evseMakes(new URL(c.req.url).origin)));

  app.get('/EVSEs/security_logs', (c) => {
    const { securityLogs } = c.get('user');
    return securityLogs.length > 0 ? c.json(securityLogs) : notFound(c);
  });

  app.get('/EVSEs/:uuid/firmware', (c) => {
    const { firmware } = c.get('user');
    return firmware ? c.json(firmware) : notFound(c);
  });

  app.patch('/EVSEs/:uuid', async (c) => {
    const charger = c.get('user').chargers.find(({ uuid }) => uuid === c.req.param('uuid'));
    if (!charger) return notFound(c);
    Object.assign(charger, await bodyOf(c));
    return c.json(charger);
  });

  app.get('/vehicles/makes-user', (c) => c.json(vehicleMakes));
  app.get('/vehicles/models', (c) => c.json(vehicleModels));
  app.get('/vehicles/trims', (c) => c.json(vehicleTrims));
}
