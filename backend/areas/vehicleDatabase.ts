import { type App, bodyOf, notFound } from '../http.ts';
import { addCar } from '../world/carLinks.ts';
import {
  PLATES,
  trimRecord,
  vehicleMakes,
  vehicleModels,
  vehicleTrims,
} from '../world/catalogue.ts';

export function vehicleDatabaseArea(app: App) {
  app.get('/vehicles/makes-user', (c) => c.json(vehicleMakes));
  app.get('/vehicles/models', (c) => c.json(vehicleModels));
  app.get('/vehicles/trims', (c) => c.json(vehicleTrims));

  app.post('/vehicles/reg-lookup', async (c) => {
    const { reg_plate } = await bodyOf(c);
    const trimId = PLATES.get(reg_plate);
    if (!trimId) return notFound(c);
    const { id, trim, battery_size, model } = trimRecord(trimId);
    return c.json({
      make: { id: model.make.id, name: model.make.make },
      model: { id: model.id, name: model.model },
      trim: { id, name: trim },
      battery_size,
      reg_plate_id: trimId,
    });
  });

  app.post('/vehicles', async (c) => {
    const { world, user } = c.var;
    const { cartrim, description, vin } = await bodyOf(c);
    const { car } = addCar(world, user, cartrim, description);
    if (vin) car.vin = vin;
    return c.json(car, 201);
  });
}
