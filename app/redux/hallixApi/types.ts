import type { UtilityBillingAccount } from '../accountLink/types';

/** Where the utility delivers; the position in degrees, as text. */
export type UtilityServiceAddress = UtilityBillingAccount['service_address'] & {
  latitude: string;
  longitude: string;
};
