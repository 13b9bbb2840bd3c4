// The American utility's energy plans: a price for each month, with so much energy in it.
import type {
  SubscriptionHistoryRecord,
  SubscriptionTier,
  SubscriptionUsageRecord,
} from '#/redux/subscriptions/types';
import { monthAt } from '../clock.ts';
import { findCar, type User, type World } from './world.ts';

export type PlanChoice = {
  tierId: number;
  /** The first day of the month in which it begins. */
  from: string;
};

const tier = (
  id: number,
  title: string,
  price: string,
  energy_allowance_kwh: number,
  description: string,
  competitive_supply_price: string | null = null,
): SubscriptionTier => ({
  id,
  title,
  description,
  price,
  price_currency: 'USD',
  price_period: 'MONTH',
  energy_allowance_kwh,
  competitive_supply_price,
});

export const TIERS = [
  tier(0, 'Around town', '20', 250, 'for some 900 miles'),
  tier(1, 'Everyday', '34.50', 500, 'for some 1,800 miles', '7.68'),
  tier(2, 'Long distance', '55', 900, 'for some 3,200 miles', '12.40'),
];

const BONUS = { enrollment_incentive_value: '50', enrollment_incentive_value_currency: 'USD' };

const nameOf = (month: string) =>
  new Date(month).toLocaleDateString('en-US', { month: 'long', year: 'numeric', timeZone: 'UTC' });

const planIn = ({ planChoices }: User, month: string) =>
  planChoices.findLast(({ from }) => from <= month);

/** What the user's cars have charged at home in a month. */
function energyIn(world: World, user: User, month: string) {
  const sessions = user.cars.flatMap(({ car }) => findCar(world, user, car.id)?.sessions ?? []);
  const atHome = sessions.filter(
    ({ end, more }) => end.startsWith(month.slice(0, 7)) && !more.place,
  );
  const wattHours = atHome.reduce((sum, one) => sum + (one.energy_delivered_watt_hours ?? 0), 0);
  return Math.round(wattHours / 100) / 10;
}

/** A choice holds from the next month on; one that hasn't begun yet is forgotten. */
export function choosePlan({ clock }: World, user: User, tierId: number) {
  const from = monthAt(clock.now(), 1);
  user.planChoices = [...user.planChoices.filter((one) => one.from < from), { tierId, from }];
  return from;
}

export function usageOf(world: World, user: User): SubscriptionUsageRecord | null {
  const month = monthAt(world.clock.now(), 0);
  const plan = planIn(user, month);
  if (!plan) return null;
  return {
    tier_id: plan.tierId,
    period: nameOf(month),
    energy_allowance_used_kwh: energyIn(world, user, month),
  };
}

/** The newest month first. */
export function historyOf(world: World, user: User): SubscriptionHistoryRecord {
  const now = world.clock.now();
  const first = user.planChoices[0]?.from;
  const months: string[] = [];
  for (let ago = 1; first && monthAt(now, -ago) >= first; ago += 1) months.push(monthAt(now, -ago));
  return {
    subscription_start_date: user.planChoices.at(-1)?.from ?? null,
    periods: months.map((month) => ({
      tier_title: TIERS.find(({ id }) => id === planIn(user, month)?.tierId)?.title ?? '',
      period: nameOf(month),
      energy_allowance_used_kwh: energyIn(world, user, month),
    })),
    enrollment_incentive_period: first ? nameOf(first) : '',
    ...BONUS,
  };
}
