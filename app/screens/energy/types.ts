export type TariffBand = {
  /** Major units per kWh. */
  price: number | string;
  times: { start: string; end: string }[];
};

export type SupplierRecord = { id: string; name: string; icon: string | null };

export type TariffRecord = {
  id: string;
  name: string;
  supplier: string | SupplierRecord;
  /** "FLAT_RATE", "DUAL_RATE", "DYNAMIC", "EXTERNALLY_MANAGED", or any other word. */
  type: string;
  highlighted: boolean;
  currency: string;
  daily_prices: { peak?: TariffBand; mid_peak?: TariffBand; off_peak?: TariffBand };
};

export type SolarSettingsRecord = {
  id: number;
  /** kW */
  capacity: number | null;
  use_solar: boolean;
  solar_only_enabled: boolean;
  supported_solar_modes: ('SOLAR_ONLY' | 'SOLAR_SMART')[];
  /** "UNAVAILABLE", "HARDWARE", or any other word for software only. */
  supported_solar_mode: string;
};

export type SolarChargeForecast = {
  solar_production: { solar_power_watts: number };
  forecasted_charge_kwh_by_midnight: number;
  forecasted_charge_percent_increase_by_ready_by_time: number;
};

export type InverterRecord = {
  id: string;
  model: { name: string; make: { name: string } };
  latest_status_log?: { sampled_at: string; solar_power_watts: number };
};

export type HomeBatteryRecord = {
  id: string;
  model: { name: string; make: { name: string } };
};
