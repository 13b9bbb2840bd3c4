// The time zone that a user lives and charges in.
import { nextTime, timeOfDay } from '../clock.ts';
import { ZONES } from './catalogue.ts';
import { homeOf, replanCars, type User, type World } from './world.ts';

/** A time set for once means the same time of day in the new zone. */
export function changeZone(world: World, user: User, timezone: number) {
  const before = homeOf(world, user);
  user.profile.timezone = timezone;
  user.profile.timezone_name = ZONES.find(({ id }) => id === timezone)?.name ?? null;
  const { now, zone } = homeOf(world, user);
  for (const { schedule } of user.cars) {
    if (!schedule.override || schedule.override <= now) continue;
    schedule.override = nextTime(now, timeOfDay(schedule.override, before.zone), zone);
  }
}

/** A new user lives in the time zone of the first place, be it an address or a point on the map. */
export function settle(world: World, user: User, zoneName: string) {
  const zone = ZONES.find(({ name }) => name === zoneName);
  if (user.profile.timezone || !zone) return;
  changeZone(world, user, zone.id);
  replanCars(world, user);
}
