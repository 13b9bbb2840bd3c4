import type { CHARGING_SESSION_TYPE } from '#/config/enumerations';

export type ChargingSubSession = {
  id: string;
  end: string;
  mode: CHARGING_SESSION_TYPE;
  energy_delivered_watt_hours: number;
  percentage_added: number | null;
  /** In minor units. */
  cost: number | null;
  currency: string;
};
