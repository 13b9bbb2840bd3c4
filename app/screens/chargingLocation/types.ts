type Degrees = number | string;

/** A place where the user charges. The one for smart charging is home. */
export type ChargingLocationRecord = {
  id: number;
  /** The server writes degrees as text. */
  latitude: Degrees;
  longitude: Degrees;
  smart_charge_location: boolean;
  /** The address at which the place was found. */
  address_id?: string | null;
};
