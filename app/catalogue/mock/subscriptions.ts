import type {
  SubscriptionTier,
  SubscriptionTiersAnswer,
  SubscriptionUsageRecord,
} from '#/redux/subscriptions/types';

/** One period of a plan; what matters to a test or a story is laid over it. */
export const getMockSubscriptionPeriod = (
  overrides: Partial<SubscriptionUsageRecord> = {},
): SubscriptionUsageRecord => ({
  energy_allowance_total_kwh: 200,
  energy_allowance_used_kwh: 100,
  period: 'February 2023',
  tier_id: 1,
  tier_title: 'TIER 1',
  ...overrides,
});

const tier = (changes: Pick<SubscriptionTier, 'id' | 'title'> & Partial<SubscriptionTier>) => ({
  description: 'home off-peak charging per month',
  price: '20',
  price_currency: 'USD',
  price_period: 'MONTH',
  energy_allowance_kwh: 400,
  competitive_supply_price: '7.68',
  ...changes,
});

export const mockTiers: SubscriptionTiersAnswer = {
  selected_tier_id: null,
  tiers: [
    tier({ id: 0, title: 'TIER 1' }),
    tier({
      id: 1,
      title: 'TIER 2',
      price: '30',
      energy_allowance_kwh: 365,
      competitive_supply_price: '9.98',
    }),
  ],
};

export const mockUsage = getMockSubscriptionPeriod({
  energy_allowance_total_kwh: 400,
  energy_allowance_used_kwh: 200,
  period: 'November 2023',
  tier_id: 0,
});
