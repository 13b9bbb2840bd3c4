/*
 * Serves tariffs and their suppliers as paged lists and single records. Lists of suppliers are
 * limited to the country in the user's profile.
 */
import { type App, addressOf, notFound, paged } from '../http.ts';
import { findSupplier, suppliersIn, tariffs } from '../world/tariffs.ts';

export function energyArea(app: App) {
  app.get('/v2/tariffs', (c) =>
    paged(
      c,
      tariffs.filter(({ supplier }) => supplier === c.req.query('supplier_id')),
    ),
  );

  app.get('/v2/tariffs/:id', (c) => {
    const tariff = tariffs.find(({ id }) => id === c.req.param('id'));
    if (!tariff) return notFound(c);
    // A stored tariff names its supplier by id only; here the id is replaced by the supplier's
    // record.
    return c.json({ ...tariff, supplier: findSupplier(addressOf(c), String(tariff.supplier)) });
  });

  app.get('/v2/suppliers', (c) =>
    paged(c, suppliersIn(addressOf(c), c.var.user.profile.legal_country)),
  );
  app.get('/v2/suppliers/:id', (c) => {
    const supplier = findSupplier(addressOf(c), c.req.param('id'));
    return supplier ? c.json(supplier) : notFound(c);
  });

  // Confirms the ticket without reading or keeping it.
  app.post('/proxies/freshdesk/missing-tariff-ticket', (c) => c.json({}, 201));
}
