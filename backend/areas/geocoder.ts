// The service that finds addresses. It is none of the backend's own and asks for no token.
import type { App } from '../http.ts';
import { findAddresses } from '../world/addresses.ts';

export function geocoderArea(app: App) {
  app.get('/v1/geocode', (c) => {
    const country = c.req.query('in')?.replace('countryCode:', '');
    return c.json({ items: findAddresses(c.req.query('q') ?? '', country) });
  });
}
