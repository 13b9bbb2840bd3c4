export type TariffBand = {
  /** Major units per kWh. */
  price: number | string;
  times: { start: string; end: string }[];
};

/** The ways to price energy that the app tells apart; the server knows more. */
export const TariffType = {
  FLAT_RATE: 'FLAT_RATE',
  DUAL_RATE: 'DUAL_RATE',
  /** The price follows the market. */
  DYNAMIC: 'DYNAMIC',
  /** The supplier decides when the car charges. */
  EXTERNALLY_MANAGED: 'EXTERNALLY_MANAGED',
} as const;
export type TariffType = (typeof TariffType)[keyof typeof TariffType];

export type SupplierRecord = { id: string; name: string; icon?: string | null };

export type TariffRecord = {
  id: string;
  name: string;
  /** Its id in a list. */
  supplier: string | SupplierRecord;
  /** A `TariffType` or any other word. Without one, the supplier decides when the car charges. */
  type?: string | null;
  highlighted: boolean;
  currency?: string;
  daily_prices?: { peak?: TariffBand; mid_peak?: TariffBand; off_peak?: TariffBand };
};

export type SolarSettingsRecord = {
  id: number;
  /** kW */
  capacity?: number | null;
  use_solar?: boolean;
  /** Charges from the panels alone. */
  solar_only_enabled?: boolean;
  supported_solar_modes?: ('SOLAR_ONLY' | 'SOLAR_SMART')[] | null;
  /** "UNAVAILABLE", "HARDWARE", or any other word for software only. */
  supported_solar_mode?: string | null;
  /** The id of the user's profile; a change names it. */
  userprofile?: number;
};

export type SolarChargeForecast = {
  solar_production: { solar_power_watts: number };
  forecasted_charge_kwh_by_midnight: number;
  forecasted_charge_percent_increase_by_ready_by_time: number;
};

/** A new inverter comes without its model until it is loaded again. */
export type InverterRecord = {
  id: string;
  model?: { name?: string; make?: { name?: string } };
  latest_status_log?: { sampled_at: string; solar_power_watts: number };
};

export type HomeBatteryRecord = {
  id: string;
  model?: { name?: string; make?: { name?: string } };
};

/** Whoever has an address for it is linked on the maker's own pages. */
export type InverterMakeRecord = {
  id: string;
  name: string;
  icon?: string | null;
  onboarding_url?: string | null;
};

export type InverterModelRecord = {
  id: string;
  name: string;
  /** The model's own address on the server; it names the model of a new inverter. */
  url: string;
  onboarding_url?: string | null;
};

export type HomeBatteryMakeRecord = { id: number; name: string; icon?: string | null };
export type HomeBatteryModelRecord = { id: number; name: string };
