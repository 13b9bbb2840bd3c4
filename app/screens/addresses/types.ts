import type { UserAddressRecord } from '#/redux/userProfile/types';

/** What the address form holds, and what it can be opened with. */
export type AddressFormValues = {
  address1: string;
  address2: string;
  city: string;
  countryCode: string;
  postalCode: string;
};

/** Where a house stands, as it is saved with its address; empty when nobody knows. */
export type HousePlace = Pick<UserAddressRecord, 'state' | 'location'>;

/** An address that the geocoder has found; any part of it may be missing. */
export type GeocodeHit = {
  id: string;
  address: {
    city?: string;
    /** Three letters, such as "GBR"; everywhere else countries have two. */
    countryCode?: string;
    county?: string;
    district?: string;
    subdistrict?: string;
    houseNumber?: string;
    street?: string;
    /** The streets of a junction. */
    streets?: string[];
    postalCode?: string;
    stateCode?: string;
    unit?: string;
  };
  position: { lat: number; lng: number };
};

export type GeocodeAnswer = { items: GeocodeHit[] };
