import type { PricingTier, TIME_UNIT } from '#/config/enumerations';

export type StatisticsRow = {
  start: string;
  energy_used_kwh: number;
  /** Costs are in major units. */
  cost: number;
  cost_per_kwh: number;
  cost_currency: string;
  carbon_grams: number;
  /** What the energy would have cost without smart charging. */
  alt_cost?: number;
  /** A value of `SessionType`. */
  session_type?: 0 | 1 | 2 | 3;
  pricing_tier?: PricingTier;
};

/** The rows of one time span: a single one for the whole span, or one per interval. */
export type StatisticsEntry = {
  timeSpan: TIME_UNIT;
  byInterval: boolean;
  statistics: StatisticsRow[];
};
