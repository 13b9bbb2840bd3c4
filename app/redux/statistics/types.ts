import type { PricingTier } from '#/config/enumerations';

export type StatisticsRow = {
  start: string;
  energy_used_kwh: number;
  cost: number;
  cost_per_kwh: number;
  cost_currency: string;
  carbon_grams: number;
  /** What the energy would have cost without smart charging. */
  alt_cost?: number;
  session_type?: 0 | 1 | 2 | 3;
  pricing_tier?: PricingTier;
};
