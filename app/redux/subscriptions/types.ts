/** An energy plan: a price for each period, with so much energy in it. */
export type SubscriptionTier = {
  /** 0 is one like any other. */
  id: number;
  title: string;
  description: string;
  /** In major units of the currency: "20". */
  price: string | null;
  price_currency: string;
  /** "MONTH" has texts of its own. */
  price_period: string;
  energy_allowance_kwh: number;
  /** What a supplier of the user's own choice adds to each period. */
  competitive_supply_price: string | null;
};

export type SubscriptionTiersAnswer = {
  tiers: SubscriptionTier[];
  selected_tier_id: number | null;
};

/** The current period, and the plan that it runs on. */
export type SubscriptionUsageRecord = {
  tier_id: number;
  /** Its name: "November 2023". */
  period: string;
  energy_allowance_used_kwh?: number | null;
  /** These two belong to the plan, and are read there. */
  energy_allowance_total_kwh?: number;
  tier_title?: string;
};

export type SubscriptionPeriod = {
  tier_title: string;
  period: string;
  energy_allowance_used_kwh: number;
};

export type SubscriptionHistoryRecord = {
  /** Missing until a plan is chosen. */
  subscription_start_date?: string | null;
  periods: SubscriptionPeriod[];
  enrollment_incentive_period: string;
  /** A whole number of major units: "50". */
  enrollment_incentive_value: string;
  enrollment_incentive_value_currency: string;
};
