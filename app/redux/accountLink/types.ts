import type { Car } from '../carsById/types';

/** What the maker's own sign-in needs. The verifier goes back to the server, never to the maker. */
export type TeslaAuthInfo = {
  client_id: string;
  code_verifier: string;
  code_verifier_hash: string;
};

/** Where the user signs in to a maker's account. */
export type VehicleAuthorization = { provider: string; redirect_url: string };

/** A completed sign-in brings one car or several. */
export type LinkedCar = { details: Car };

export type UtilityBillingAccount = {
  account_number: string;
  account_type: string;
  /** Only a "VALID" one can be chosen. */
  state: string;
  service_address: {
    address_street_name: string;
    address_street_name_1: string;
    address_street_name_2: string;
    city: string;
    state: string;
    zip_code: string;
    zip_code_extension: string;
  };
};

export type UtilityBillingAccountList = {
  accounts: UtilityBillingAccount[];
  selected_account_number: string | null;
};
