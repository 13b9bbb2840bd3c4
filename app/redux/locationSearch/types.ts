/** What the server suggests while the user types. */
export type SentSuggestion = {
  id: string;
  address?: { label?: string };
  position?: { lat: number; lng: number };
  locationId?: string;
};

/** A suggestion that the map can show. */
export type LocationSuggestion = SentSuggestion & Required<Pick<SentSuggestion, 'position'>>;

/** The suggestion that the user has picked. */
export type SearchedLocation = { addressId: string; latitude: number; longitude: number };
