import { type App, bodyOf, notFound, paged } from '../http.ts';
import { suppliers, tariffs } from '../world/catalogue.ts';
import { findCar } from '../world/world.ts';

const supplierOf = (id: string) => suppliers.find((supplier) => supplier.id === id);

export function energyArea(app: App) {
  app.get('/v2/charging_sub_sessions', (c) => {
    const car = findCar(c.get('world'), c.get('user'), c.req.query('vehicle_id') ?? '');
    return paged(c, car?.sessions ?? []);
  });

  app.get('/v2/tariffs', (c) =>
    paged(
      c,
      tariffs.filter(({ supplier }) => supplier === c.req.query('supplier_id')),
    ),
  );

  app.get('/v2/tariffs/:id', (c) => {
    const tariff = tariffs.find(({ id }) => id === c.req.param('id'));
    if (!tariff) return notFound(c);
    return c.json({ ...tariff, supplier: supplierOf(String(tariff.supplier)) });
  });

  app.get('/v2/suppliers', (c) => paged(c, suppliers));
  app.get('/v2/suppliers/:id', (c) => {
    const supplier = supplierOf(c.req.param('id'));
    return supplier ? c.json(supplier) : notFound(c);
  });

  app.post('/proxies/freshdesk/missing-tariff-ticket', (c) => c.json({}, 201));

  app.get('/solar', (c) => {
    const { solar, inverters } = c.get('user');
    if (!solar) return c.json([]);
    if (!c.req.query('vehicle_id')) return c.json([solar]);
    return c.json([
      {
        solar_production: {
          solar_power_watts: inverters[0]?.latest_status_log?.solar_power_watts ?? 0,
        },
        forecasted_charge_kwh_by_midnight: 6.4,
        forecasted_charge_percent_increase_by_ready_by_time: 9,
      },
    ]);
  });

  app.post('/solar', async (c) => {
    const user = c.get('user');
    user.solar = {
      id: 1,
      use_solar: true,
      solar_only_enabled: false,
      supported_solar_modes: ['SOLAR_ONLY', 'SOLAR_SMART'],
      supported_solar_mode: 'SOFTWARE',
      capacity: (await bodyOf<{ capacity: number }>(c)).capacity,
    };
    return c.json(user.solar);
  });

  app.patch('/solar/:id', async (c) => {
    const { solar } = c.get('user');
    if (!solar) return notFound(c);
    const { userprofile: _, ...changes } = await bodyOf(c);
    return c.json(Object.assign(solar, changes));
  });

  app.get('/home-batteries', (c) => c.json(c.get('user').batteries));

  app.get('/v2/inverters', (c) => c.json(c.get('user').inverters));
  app.get('/v2/inverters/:id', (c) => {
    const inverter = c.get('user').inverters.find(({ id }) => id === c.req.param('id'));
    return inverter ? c.json(inverter) : notFound(c);
  });
}
