// Where users charge, and the services that know the world: they find addresses and draw maps.
import type { ChargingLocationRecord } from '#/screens/chargingLocation/types';
import { type App, bodyOf, notFound } from '../http.ts';
import { findAddresses, findCountries, zoneNameAt } from '../world/addresses.ts';
import { drawTile } from '../world/mapTile.ts';
import { settle } from '../world/userZone.ts';
import type { User } from '../world/world.ts';

type Sent = Partial<ChargingLocationRecord>;

/** Degrees are kept as text. Only one place is for smart charging: the last that was made so. */
function saveLocation({ locations }: User, location: ChargingLocationRecord, sent: Sent) {
  // Sent fields lie over the stored ones, so a change may name just one of them. Only these four
  // are taken on; an id in the body has no effect.
  const { latitude, longitude, smart_charge_location, address_id } = { ...location, ...sent };
  // Clears the mark on all places, the one being saved included if it is in the list. The
  // assignment below must come after this, as it sets the mark again.
  if (smart_charge_location) for (const one of locations) one.smart_charge_location = false;
  return Object.assign(location, {
    latitude: String(latitude),
    longitude: String(longitude),
    smart_charge_location: Boolean(smart_charge_location),
    address_id: address_id ?? null,
  });
}

export function placesArea(app: App) {
  app.get('/users/locations', (c) => c.json(c.get('user').locations));

  app.post('/users/locations', async (c) => {
    const { user, world } = c.var;
    // Ids are unique across all users, not just within one. With 3 and 7 in use the next is 8, and
    // the 0 in Math.max makes the first one 1.
    const ids = world.users.flatMap(({ locations }) => locations.map(({ id }) => id));
    const location = { id: Math.max(0, ...ids) + 1 } as ChargingLocationRecord;
    const saved = saveLocation(user, location, await bodyOf(c));
    user.locations.push(saved);
    // Comes after the place is saved and added, since the zone is looked up from its coordinates.
    settle(world, user, zoneNameAt(saved));
    return c.json(saved);
  });

  app.patch('/users/locations/:id', async (c) => {
    const user = c.get('user');
    const location = user.locations.find(({ id }) => id === Number(c.req.param('id')));
    // The stored place is changed in place, so the list needs no update.
    return location ? c.json(saveLocation(user, location, await bodyOf(c))) : notFound(c);
  });

  app.get('/proxies/hereapi/autosuggest', (c) => {
    // Gives the address as a single line of text; a place without a postal code gets an empty one
    // instead of the word undefined.
    const items = findAddresses(c.req.query('q') ?? '').map(({ id, address, position }) => {
      const { houseNumber, street, city, postalCode = '' } = address;
      return {
        id,
        position,
        address: { label: `${houseNumber} ${street}, ${city} ${postalCode}` },
      };
    });
    return c.json({ items });
  });

  app.get('/v1/geocode', (c) => {
    const { lang, q = '', types } = c.req.query();
    // Takes the bare code out of the filter, so countryCode:DEU becomes DEU. Without a filter it
    // stays undefined.
    const country = c.req.query('in')?.replace('countryCode:', '');
    // A search for house numbers leaves out countries; otherwise they stand before the addresses.
    const items = types === 'houseNumber' ? [] : findCountries(q, lang);
    return c.json({ items: [...items, ...findAddresses(q, country)] });
  });

  app.get('/tiles/:zoom/:column/:row', (c) => {
    // Path parts are text, and drawTile is given numbers.
    const { zoom, column, row } = c.req.param();
    c.header('Content-Type', 'image/svg+xml');
    return c.body(drawTile(Number(zoom), Number(column), Number(row)));
  });
}
