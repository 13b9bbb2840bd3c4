export type ChargingSettings = {
  dynamic_charging_enabled: boolean;
  only_charge_off_peak: boolean;
  /** Price limit in minor units per kWh, as decimal text; null is none. */
  price_threshold: string | null;
  trickle_charge_enabled: boolean;
  can_trickle_charge: boolean;
  max_charge_percent: number;
  toggle_features: string[];
  /** "HH:MM:SS" */
  required_charge_time: string;
  target_charge_level: string;
  keep_battery_warm: boolean;
  auto_disabled_smart_charging: boolean;
  auto_reenabled_smart_charging: boolean;
  is_controlable: boolean;
  is_monitorable: boolean;
  /** The tariff's price range, in major units per kWh. */
  tariff?: { is_flat_rate: boolean; currency: string; min: number; max: number };
};
