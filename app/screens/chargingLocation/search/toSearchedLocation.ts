import type { LocationSuggestion, SearchedLocation } from '#/redux/locationSearch/types';

/** A suggestion as the map needs it. */
export const toSearchedLocation = ({ id, position }: LocationSuggestion): SearchedLocation => ({
  addressId: id,
  latitude: position.lat,
  longitude: position.lng,
});
