export type UserAddressRecord = {
  address1: string;
  address2: string;
  city: string;
  country_code: string;
  postal_code: string;
  state?: string;
  location?: { latitude: string; longitude: string };
};
