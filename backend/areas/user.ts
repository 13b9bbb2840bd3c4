/*
 * These routes read and change the user's account, profile, address and time zone. What depends on
 * the tariff is not stored in the profile but added whenever it is sent. A new tariff or zone also
 * alters when the cars should charge, so changes to them through the profile end in new plans for
 * the cars.
 */
import type { ProfileChanges, UserTariffData } from '#/redux/userProfile/types';
import { DAY, zoneOffset } from '../clock.ts';
import { type App, addressOf, bodyOf, type Request } from '../http.ts';
import { zoneNameOf } from '../world/addresses.ts';
import { ZONES } from '../world/catalogue.ts';
import { tariffs } from '../world/tariffs.ts';
import { changeZone, settle } from '../world/userZone.ts';
import { replanCars, type User, type World } from '../world/world.ts';

/** A closure may be cancelled for so long. */
const CLOSURE_DELAY = 7 * DAY;

/** The tariffs that a partner of ours offers; some come with a picture. */
const PARTNER_TARIFFS = new Map([
  ['tariff-night', false],
  ['tariff-three', true],
]);

/**
 * Being in the map makes a tariff a partner's, and the value says whether it has pictures. So
 * 'tariff-night' gets the partner's title and icon, but null for both cards.
 */
const tariffData = (id: string, url: string): UserTariffData => ({
  id,
  is_partner: PARTNER_TARIFFS.has(id),
  partner_title: PARTNER_TARIFFS.has(id) ? 'Brightwell Energy' : null,
  partner_description: PARTNER_TARIFFS.has(id)
    ? 'Brightwell sells electricity from wind and sun. Whoever charges at night pays less.'
    : null,
  partner_url: PARTNER_TARIFFS.has(id) ? `${url}/site/brightwell` : null,
  partner_icon: PARTNER_TARIFFS.has(id) ? `${url}/static/partner.svg?name=Brightwell` : null,
  partner_colour: PARTNER_TARIFFS.has(id) ? '#1d5f8a' : null,
  card_small: PARTNER_TARIFFS.get(id) ? `${url}/static/card.png?width=300&height=300` : null,
  card_large: PARTNER_TARIFFS.get(id) ? `${url}/static/card.png?width=600&height=320` : null,
});

/** The profile as it is sent: what follows from the tariff is worked out each time. */
function profileOf(c: Request) {
  const { profile } = c.var.user;
  const tariff = tariffs.find(({ id }) => id === profile.tariff);
  return {
    ...profile,
    tariff_data: tariff ? tariffData(tariff.id, addressOf(c)) : null,
    is_dual_rate: tariff?.type === 'DUAL_RATE',
  };
}

function changeProfile(world: World, user: User, changes: ProfileChanges) {
  // The fields named here need handling of their own and are kept out of the plain copy into the
  // profile.
  const { timezone_id, tariff_id, secondary_email, mobile_app_settings, ...plain } = changes;
  Object.assign(user.profile, plain);
  // True starts the seven days anew and false cancels the closure. A change that doesn't mention
  // the field leaves the date alone.
  if (plain.pending_deletion !== undefined) {
    user.closesAt = plain.pending_deletion ? world.clock.now() + CLOSURE_DELAY : undefined;
  }
  if (secondary_email !== undefined) user.secondaryEmail = secondary_email;
  if (mobile_app_settings) {
    // Merging keeps the settings that were not sent; a plain assignment would lose them.
    user.profile.mobile_app_settings = {
      ...user.profile.mobile_app_settings,
      ...mobile_app_settings,
    };
  }
  if (tariff_id !== undefined) user.profile.tariff = tariff_id;
  if (timezone_id !== undefined) changeZone(world, user, timezone_id);
  // Replanning comes last and once, so that the plans see both the new tariff and the new zone.
  if (tariff_id !== undefined || timezone_id !== undefined) replanCars(world, user);
}

const offsetText = (milliseconds: number) => {
  // Hours and minutes are put side by side as digits. Minus three and a half hours is 210 minutes,
  // so 3 × 100 + 30 = 330, padded to '0330' and sent as '-0330'.
  const minutes = Math.abs(milliseconds) / 60_000;
  const digits = String(Math.floor(minutes / 60) * 100 + (minutes % 60)).padStart(4, '0');
  return `${milliseconds < 0 ? '-' : '+'}${digits}`;
};

export function userArea(app: App) {
  app.get('/rest-auth/user', (c) => c.json(c.get('user').account));

  app.put('/rest-auth/user', async (c) => {
    const { account, profile } = c.get('user');
    const { first_name, last_name } = await bodyOf(c);
    // The names are held in both the account and the profile, so both must change together.
    Object.assign(account, { first_name, last_name });
    Object.assign(profile, { first_name, last_name, name: `${first_name} ${last_name}` });
    return c.json(account);
  });

  app.get('/users/userprofile', (c) => c.json(profileOf(c)));

  app.patch('/users/userprofile', async (c) => {
    changeProfile(c.var.world, c.var.user, await bodyOf(c));
    return c.json(profileOf(c));
  });

  app.get('/dc/timezones', (c) => {
    const now = c.get('world').clock.now();
    // Offsets are worked out for the present moment, as a zone's offset can change with daylight
    // saving.
    return c.json(
      ZONES.map((zone) => ({ ...zone, offset: offsetText(zoneOffset(now, zone.name)) })),
    );
  });

  app.get('/users/address', (c) => {
    const { address = {} } = c.get('user');
    return c.json(address);
  });

  app.post('/users/address', async (c) => {
    const address = await bodyOf(c);
    // The refusal comes before the address is stored, so the old one stays.
    if (address.postal_code === '00000') {
      return c.json({ data: { postal_code: ['This postal code does not exist.'] } }, 400);
    }
    c.var.user.address = address;
    // A new address also decides the user's zone, by the name derived from it.
    settle(c.var.world, c.var.user, zoneNameOf(address));
    return c.json(address);
  });
}
