import type { ScheduleGroup, SmartScheduleRecord } from '#/redux/smartSchedule/types';
import { iso, nextTime, timeOfDay } from '../clock.ts';
import { type App, bodyOf, notFound, withCar } from '../http.ts';
import { trimRecord } from '../world/catalogue.ts';
import {
  carStatus,
  chargingState,
  nextReadyBy,
  replan,
  type SimulatedCar,
} from '../world/simulatedCar.ts';
import { tariffOf, type User, zoneOf } from '../world/world.ts';

function settingsOf(user: User, car: SimulatedCar, now: number) {
  const tariff = tariffOf(user);
  const prices = Object.values(tariff?.daily_prices ?? {}).map(({ price }) => Number(price));
  return {
    ...car.settings,
    required_charge_time: `${timeOfDay(nextReadyBy(car, now, zoneOf(user)), zoneOf(user))}:00`,
    target_charge_level: car.settings.max_charge_percent.toFixed(1),
    tariff: tariff && {
      is_flat_rate: tariff.type === 'FLAT_RATE',
      currency: tariff.currency,
      min: Math.min(...prices),
      max: Math.max(...prices),
    },
  };
}

const scheduleOf = (user: User, car: SimulatedCar, now: number): SmartScheduleRecord => ({
  default_ready_by_time: car.schedule.defaultTime,
  next_ready_by_time: iso(nextReadyBy(car, now, zoneOf(user))),
  schedule_groups: car.schedule.groups,
});

const likes = (a: ScheduleGroup, b: ScheduleGroup) =>
  a.ready_by_time === b.ready_by_time && a.keep_battery_warm === b.keep_battery_warm;

/** The named days leave their old groups; equal groups become one and empty ones go. */
function regroup(old: ScheduleGroup[], changes: ScheduleGroup[]): ScheduleGroup[] {
  const taken = new Set<string>();
  const added = changes.map((group) => ({
    ...group,
    days: group.days.filter((day) => !taken.has(day) && taken.add(day)),
  }));
  const kept = old.map((group) => ({
    ...group,
    days: group.days.filter((day) => !taken.has(day)),
  }));
  const merged: ScheduleGroup[] = [];
  for (const group of [...kept, ...added]) {
    const same = merged.find((one) => likes(one, group));
    if (same) same.days = [...same.days, ...group.days];
    else merged.push(group);
  }
  return merged.filter(({ days }) => days.length > 0);
}

export function carsArea(app: App) {
  app.get('/devices/vehicles', (c) => c.json(c.get('user').cars.map(({ car }) => car)));

  app.get(
    '/devices/:carId/dashboard',
    withCar((c, car) => c.json(carStatus(car, c.get('world').clock.now(), zoneOf(c.get('user'))))),
  );

  app.get(
    '/devices/:carId/errors',
    withCar((c, car) => {
      const user = c.get('user');
      const cheapest = settingsOf(user, car, c.get('world').clock.now()).tariff?.min ?? 0;
      const limit = car.settings.price_threshold;
      const isTooLow = limit !== null && Number(limit) < cheapest * 100;
      const tooLow = {
        id: 'price-limit',
        message_id: 'PRICE_THRESHOLD_TOO_LOW_MAX_CHARGE_PCT',
        category: 'INFO',
        short_text_title: 'Your price limit is low.',
        short_text_body: 'Your car may not be full.',
        external_link: null,
      };
      return c.json(isTooLow ? [tooLow, ...user.messages] : user.messages);
    }),
  );

  app.post(
    '/devices/:carId/boost',
    withCar((c, car) => {
      car.fixedState = undefined;
      car.isPluggedIn = true;
      car.boostedAt = c.get('world').clock.now();
      return c.json({});
    }),
  );

  app.post(
    '/devices/:carId/smart-charge',
    withCar((c, car) => {
      car.fixedState = undefined;
      car.boostedAt = undefined;
      replan(car, c.get('world').clock.now(), zoneOf(c.get('user')));
      return c.json({});
    }),
  );

  app.get(
    '/devices/:carId',
    withCar((c, car) => c.json(settingsOf(c.get('user'), car, c.get('world').clock.now()))),
  );

  app.patch(
    '/devices/:carId',
    withCar(async (c, car) => {
      const { description, cartrim, ...settings } = await bodyOf(c);
      const now = c.get('world').clock.now();
      if (description) car.car.description = description;
      if (cartrim) car.car.trim = trimRecord(cartrim);
      Object.assign(car.settings, settings);
      if ('dynamic_charging_enabled' in settings) car.fixedState = undefined;
      if (chargingState(car, now) !== 'SMART_NOW') replan(car, now, zoneOf(c.get('user')));
      return c.json(settingsOf(c.get('user'), car, now));
    }),
  );

  app.get(
    '/devices/:carId/smart-schedule',
    withCar((c, car) => c.json(scheduleOf(c.get('user'), car, c.get('world').clock.now()))),
  );

  app.patch(
    '/devices/:carId/smart-schedule',
    withCar(async (c, car) => {
      const { next_ready_by_time, new_schedule_groups } = await bodyOf(c);
      const user = c.get('user');
      const now = c.get('world').clock.now();
      if (next_ready_by_time) {
        car.schedule.override = nextTime(now, next_ready_by_time, zoneOf(user));
      }
      if (new_schedule_groups) {
        car.schedule.groups = regroup(car.schedule.groups, new_schedule_groups);
      }
      replan(car, now, zoneOf(user));
      return c.json(scheduleOf(user, car, now));
    }),
  );

  app.get('/vehicle-authorization/check', (c) => {
    const { make } = trimRecord(Number(c.req.query('cartrim_id'))).model;
    return c.json({
      trim_supported: make.make !== 'Renault',
      in_beta: make.make === 'Audi',
      secure_credential_service: make.make === 'Audi',
    });
  });

  app.post(
    '/devices/:carId/destroy-account',
    withCar((c, car) => {
      const { make } = car.car.trim.model;
      for (const other of c.get('user').cars) {
        if (other.car.trim.model.make.id !== make.id) continue;
        other.car.external_api_state = 'NOT_SET_UP';
        other.level = null;
      }
      return c.json({});
    }),
  );

  app.get('/devices/:carId/*', notFound);
}
