/** An address that fits what the user types. */
export type LocationSuggestion = {
  id: string;
  address?: { label?: string };
  position?: { lat: number; lng: number };
  locationId?: string;
};

/** The suggestion that the user has picked. */
export type SearchedLocation = { addressId: string; latitude: number; longitude: number };
