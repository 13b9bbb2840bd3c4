/*
 * Answers the app's calls about the user's cars: their list, status, settings, schedule, messages
 * and charging mode. The routes below /devices/:carId run through withCar, which hands the handler
 * a SimulatedCar and a Home that carries the time, zone and tariff. Handlers write to that car in
 * place, and settingsOf and scheduleOf then build the answer from it. Smart charging, settings and
 * schedule changes call replan after the last field is written, so that the plan is made from the
 * new values.
 */
import type { DeviceErrorMessage } from '#/redux/errorMessages/types';
import type { ScheduleGroup, SmartScheduleRecord } from '#/redux/smartSchedule/types';
import { iso, nextTime, timeOfDay } from '../clock.ts';
import { type App, addressOf, bodyOf, withCar } from '../http.ts';
import { askToUnlink } from '../world/carLinks.ts';
import { carStatus, lastHeardOf } from '../world/carStatus.ts';
import { trimRecord } from '../world/catalogue.ts';
import { type Home, lowestPrice } from '../world/chargePlan.ts';
import { keepMessages } from '../world/notifications.ts';
import { endSession, nextReadyBy, replan, type SimulatedCar } from '../world/simulatedCar.ts';

/**
 * The stored settings are spread first, so the derived fields below replace any stored ones of the
 * same name. The ready-by moment becomes a local time with seconds added, such as 07:30 to
 * 07:30:00, and a maximum charge of 80 becomes the text 80.0.
 */
function settingsOf(car: SimulatedCar, { now, zone, tariff }: Home) {
  // Prices are turned into numbers before Math.min and Math.max take the range that the app shows.
  const prices = Object.values(tariff?.daily_prices ?? {}).map(({ price }) => Number(price));
  return {
    ...car.settings,
    required_charge_time: `${timeOfDay(nextReadyBy(car, now, zone), zone)}:00`,
    target_charge_level: car.settings.max_charge_percent.toFixed(1),
    tariff: tariff && {
      is_flat_rate: tariff.type === 'FLAT_RATE',
      currency: tariff.currency,
      min: Math.min(...prices),
      max: Math.max(...prices),
    },
  };
}

/**
 * The next ready-by time is worked out at the moment of the call, so it moves on with the clock
 * although nothing is stored.
 */
const scheduleOf = (car: SimulatedCar, { now, zone }: Home): SmartScheduleRecord => ({
  default_ready_by_time: car.schedule.defaultTime,
  next_ready_by_time: iso(nextReadyBy(car, now, zone)),
  schedule_groups: car.schedule.groups,
});

/**
 * Compares what a group asks for and leaves out its days, because groups that agree on both fields
 * can share one entry.
 */
const likes = (a: ScheduleGroup, b: ScheduleGroup) =>
  a.ready_by_time === b.ready_by_time && a.keep_battery_warm === b.keep_battery_warm;

/** The named days leave their old groups; equal groups become one and empty ones go. */
function regroup(old: ScheduleGroup[], changes: ScheduleGroup[]): ScheduleGroup[] {
  // Holds the days named by the changes. It must be filled by the pass over the changes before the
  // old groups are filtered, or those would keep days that have moved.
  const taken = new Set<string>();
  // Set.add returns the set, which is truthy, so the filter records a day and keeps it in one
  // step. A day named twice stays with the first group that names it.
  const added = changes.map((group) => ({
    ...group,
    days: group.days.filter((day) => !taken.has(day) && taken.add(day)),
  }));
  // With Monday and Tuesday at 07:00 and a change that puts Tuesday at 08:00, the old group keeps
  // Monday and the new one gets Tuesday.
  const kept = old.map((group) => ({
    ...group,
    days: group.days.filter((day) => !taken.has(day)),
  }));
  const merged: ScheduleGroup[] = [];
  // Both lists hold copies made above, so giving one of them more days doesn't touch the stored
  // groups. Old groups come first and so keep their place when a new one joins them.
  for (const group of [...kept, ...added]) {
    const same = merged.find((one) => likes(one, group));
    if (same) same.days = [...same.days, ...group.days];
    else merged.push(group);
  }
  // Empty groups are dropped last, after their days have moved or merged.
  return merged.filter(({ days }) => days.length > 0);
}

/** Raised as soon as no hour of the tariff is as cheap as the user wants it. */
const PRICE_LIMIT_TOO_LOW: DeviceErrorMessage = {
  id: 'price-limit',
  message_id: 'PRICE_THRESHOLD_TOO_LOW_MAX_CHARGE_PCT',
  category: 'INFO',
  short_text_title: 'Your price limit is low.',
  short_text_body: 'Your car may not be full.',
  external_link: null,
};

export function carsArea(app: App) {
  app.get('/devices/vehicles', (c) => {
    const now = c.var.world.clock.now();
    // A car whose charge level is null gets null as its time of change as well. The key's address
    // is added to a copy, so the stored car stays without it.
    return c.json(
      c.var.user.cars.map((one) => ({
        ...one.car,
        virtual_key: one.car.virtual_key && {
          ...one.car.virtual_key,
          url: `${addressOf(c)}/virtual-key/${one.car.id}`,
        },
        modified_at_externally: one.level === null ? null : lastHeardOf(one, now),
      })),
    );
  });

  app.get(
    '/devices/:carId/dashboard',
    withCar((c, car, home) => c.json(carStatus(car, home))),
  );

  app.get(
    '/devices/:carId/errors',
    withCar((c, car, home) => {
      const { user } = c.var;
      const limit = car.settings.price_threshold;
      // A limit of null means that the user set none, and without a tariff there is nothing to
      // compare. With a limit of 0.10 and a lowest price of 0.12 the message is raised; at 0.12 it
      // isn't, since the comparison is strict.
      const isTooLow = limit !== null && home.tariff && Number(limit) < lowestPrice(home);
      const messages = isTooLow ? [PRICE_LIMIT_TOO_LOW, ...user.messages] : user.messages;
      // Gets the same list that is answered, so the price message is passed on together with the
      // user's own.
      keepMessages(user, messages, home.now);
      return c.json(messages);
    }),
  );

  app.post(
    '/devices/:carId/boost',
    withCar((c, car, home) => {
      // Runs first, while the car still has the mode it was charging in. Only then do the fields
      // below switch it to the boost.
      endSession(car, home.now, home);
      car.fixedState = undefined;
      car.boostedAt = home.now;
      return c.json({});
    }),
  );

  app.post(
    '/devices/:carId/smart-charge',
    withCar((c, car, home) => {
      // The session ends before the boost is cleared, and the plan is made after that, so replan
      // sees a car that is neither pinned to a state nor boosted.
      endSession(car, home.now, home);
      car.fixedState = undefined;
      car.boostedAt = undefined;
      replan(car, home);
      return c.json({});
    }),
  );

  app.get(
    '/devices/:carId',
    withCar((c, car, home) => c.json(settingsOf(car, home))),
  );

  app.patch(
    '/devices/:carId',
    withCar(async (c, car, home) => {
      // The description and trim belong to the car's record and are taken out here; what remains
      // is merged into the settings as it was sent.
      const { description, cartrim, ...settings } = await bodyOf(c);
      if (description) car.car.description = description;
      if (cartrim) car.car.trim = trimRecord(cartrim);
      Object.assign(car.settings, settings);
      // Tests for the key and not its value, so switching smart charging off also releases a state
      // that was pinned from outside.
      if ('dynamic_charging_enabled' in settings) car.fixedState = undefined;
      replan(car, home);
      return c.json(settingsOf(car, home));
    }),
  );

  app.get(
    '/devices/:carId/smart-schedule',
    withCar((c, car, home) => c.json(scheduleOf(car, home))),
  );

  app.patch(
    '/devices/:carId/smart-schedule',
    withCar(async (c, car, home) => {
      const { next_ready_by_time, new_schedule_groups } = await bodyOf(c);
      // An absent or empty time leaves the present override alone.
      if (next_ready_by_time) {
        car.schedule.override = nextTime(home.now, next_ready_by_time, home.zone);
      }
      if (new_schedule_groups) {
        car.schedule.groups = regroup(car.schedule.groups, new_schedule_groups);
      }
      replan(car, home);
      return c.json(scheduleOf(car, home));
    }),
  );

  app.post(
    '/devices/:carId/destroy-account',
    withCar((c, car) => {
      // The make is passed on and not the single car, and the answer doesn't wait for or report an
      // outcome.
      askToUnlink(c.var.world, c.var.user, car.car.trim.model.make.id);
      return c.json({});
    }),
  );
}
