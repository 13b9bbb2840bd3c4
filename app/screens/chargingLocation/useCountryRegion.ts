import { findCountryRegion, getCountryRegion, WORLD } from '#/config/mapRegions';
import { useQuery } from '#/utils/hooks/useQuery';
import { countryPlace } from '../addresses/geocoding';

/** The whole of a country, for a map that knows no place in it. Until it is found that is the world. */
export function useCountryRegion(country?: string | null) {
  const known = country ? findCountryRegion(country) : getCountryRegion();
  const { data } = useQuery({ ...countryPlace(country ?? ''), enabled: !known });
  return known ?? data ?? WORLD;
}
