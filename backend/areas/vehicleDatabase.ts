import type { App } from '../http.ts';
import { trimRecord, vehicleMakes, vehicleModels, vehicleTrims } from '../world/catalogue.ts';

export function vehicleDatabaseArea(app: App) {
  app.get('/vehicles/makes-user', (c) => c.json(vehicleMakes));
  app.get('/vehicles/models', (c) => c.json(vehicleModels));
  app.get('/vehicles/trims', (c) => c.json(vehicleTrims));

  /** Whether the maker's account can be linked. */
  app.get('/vehicle-authorization/check', (c) => {
    const { make } = trimRecord(Number(c.req.query('cartrim_id'))).model;
    return c.json({
      trim_supported: make.make !== 'Renault',
      in_beta: make.make === 'Audi',
      secure_credential_service: make.make === 'Audi',
    });
  });
}
