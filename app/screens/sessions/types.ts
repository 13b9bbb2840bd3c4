import type {
  CARBON_INTENSITY,
  CHARGING_SESSION_TYPE,
  PricingTier,
  SESSION_LOCATION_TYPE,
} from '#/config/enumerations';
import type { Degrees } from '#/i18n/formats';
import type { INTENSITY } from '#/i18n/sessionFormats';

export type ChargingSubSession = {
  id: string;
  end: string;
  mode: CHARGING_SESSION_TYPE;
  energy_delivered_watt_hours: number;
  percentage_added: number | null;
  /** In minor units. */
  cost: number | null;
  currency: string | null;
};

/** Each is null where the server doesn't know it. Money is in major units. */
export type SessionUsageSummary = {
  /** What was paid: energy from the own roof is free. */
  total_cost: number | null;
  total_cost_currency: string | null;
  total_cost_savings: number | null;
  kWh_cost: number | null;
  kWh_cost_currency: string | null;
  /** In kWh, as the next two, which add up to it. */
  total_energy_delivered: number | null;
  grid_energy_delivered: number | null;
  solar_energy_delivered: number | null;
  duration_minutes: number | null;
  total_points: number | null;
  total_points_missed: number | null;
  carbon_classification: (typeof INTENSITY)[keyof typeof INTENSITY] | null;
  /** In grams. */
  savings_co2: number | null;
  /** In grams per kWh. */
  unit_carbon: number | null;
  /** In kilograms. */
  total_carbon: number | null;
  /** Only a null means that the session can't earn any. */
  bill_credits_amount?: number | null;
  bill_credits_currency?: string | null;
  /** In kWh, however it came. */
  total_electricity?: number | null;
};

export type SessionSummary = {
  id: string;
  /** When the car was plugged in, and unplugged. */
  session_start: string;
  session_stop: string | null;
  mode: CHARGING_SESSION_TYPE;
  /** Smart, boosted, or neither. */
  session_mode: 'S' | 'I' | 'O';
  latitude: Degrees;
  longitude: Degrees;
  location: { type: SESSION_LOCATION_TYPE | null; name: string; address?: string | null };
  /** How clean the grid was meanwhile. */
  carbon_intensity_classification?: SessionUsageSummary['carbon_classification'];
  usage: { summary: SessionUsageSummary };
};

export type TimeSeriesPriceType = 'FLAT' | 'LOW' | 'MID' | 'HIGH' | 'VARIABLE';

export type SessionTimeSeriesSample = {
  start: string;
  /** In watts; nothing without a reading. */
  charge_rate?: number | null;
  /** In major units per kWh. */
  tariff_price: number | null;
  tariff_price_type: TimeSeriesPriceType | null;
  /** Under a rebate it holds instead of the tariff's. */
  rebate_price_type?: TimeSeriesPriceType | null;
};

export type SessionTimeSeries = {
  data?: SessionTimeSeriesSample[] | null;
  units?: { tariff_currency?: string | null } | null;
  /** Which sample the chart begins with. */
  charge_start_index?: number | null;
  period_seconds?: number | null;
};

/** What a span or one slot of it adds up to. Each figure is null where the server doesn't know it. */
export type StatisticsRow = {
  start: string;
  energy_used_kwh: number | null;
  /** Costs are in major units. */
  cost: number | null;
  cost_per_kwh: number | null;
  cost_currency: string | null;
  carbon_grams: number | null;
  /** What the energy would have cost without smart charging. */
  alt_cost?: number | null;
  /** A value of `SessionType`. */
  session_type?: 0 | 1 | 2 | 3;
  pricing_tier?: PricingTier;
};

/** What the statistics say of a span besides its sums. Money is in major units. */
export type RoundelSummary = {
  /** How clean the energy was. The server may count the levels, from 0 for the cleanest. */
  ci_index: keyof typeof CARBON_INTENSITY;
  total_co2: number;
  total_vary_tariff: number;
  savings: number;
  total_bill_credits: number;
  total_vary_tariff_currency: string;
};
