export type Place = { latitude: number; longitude: number };

type StoredPlace = Record<keyof Place, number | string>;

/** A place that the server keeps. An address that nobody has found on the map may lie at 0, 0. */
export function readPlace(stored?: StoredPlace | null): Place | undefined {
  const latitude = Number.parseFloat(String(stored?.latitude));
  const longitude = Number.parseFloat(String(stored?.longitude));
  const isKnown = Boolean(latitude || longitude) && !Number.isNaN(latitude + longitude);
  return isKnown ? { latitude, longitude } : undefined;
}

/** What a map shows: the place in its middle, and how many degrees it spans. */
export type MapRegion = Place & {
  latitudeDelta: number;
  longitudeDelta: number;
};

/** The spans around a single place. */
export const LOCATION_DELTAS = { latitudeDelta: 0.009, longitudeDelta: 0.009 };

export const around = ({ latitude, longitude }: Place): MapRegion => ({
  latitude,
  longitude,
  ...LOCATION_DELTAS,
});

const region = (
  latitude: number,
  longitude: number,
  latitudeDelta: number,
  longitudeDelta: number,
): MapRegion => ({ latitude, longitude, latitudeDelta, longitudeDelta });

const REGIONS: Record<string, MapRegion> = {
  GB: region(54.1, -3, 1, 10),
  US: region(39.7, -97.6, 10, 65),
  DE: region(51.4, 10.2, 1, 12),
  NL: region(52.2, 5.3, 1, 4),
  AU: region(-25.9, 133.5, 10, 40),
};

export const WORLD = region(30, 10, 60, 150);

/** The whole of a country that the address service has placed. */
export const aroundCountry = ({ latitude, longitude }: Place) => region(latitude, longitude, 1, 12);

/** The whole of a country, as far as nobody has to be asked for it. */
export const findCountryRegion = (country?: string | null): MapRegion | undefined =>
  REGIONS[country ?? ''];
export const getCountryRegion = (country?: string | null) =>
  findCountryRegion(country) ?? REGIONS.GB;

/**
 * Whether a map still stands where it opened for want of a better place: the middle of a country is
 * nobody's home.
 */
export const isMiddleOf = (country: MapRegion, shown: MapRegion) =>
  Math.abs(shown.latitude - country.latitude) < shown.latitudeDelta / 100 &&
  Math.abs(shown.longitude - country.longitude) < shown.longitudeDelta / 100;

/** Kilometres from one place to another that isn't on the other side of the world. */
export function getDistance(one: Place, other: Place) {
  const KM_PER_DEGREE = 111;
  const narrowing = Math.cos((one.latitude * Math.PI) / 180);
  return (
    KM_PER_DEGREE *
    Math.hypot(one.latitude - other.latitude, (one.longitude - other.longitude) * narrowing)
  );
}

/** The side of a map on which a street can just be told from the next, in kilometres. */
const STREETS = 2.2;

export function showsStreets({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
  const centre = { latitude, longitude };
  const height = getDistance(centre, { latitude: latitude + latitudeDelta, longitude });
  const width = getDistance(centre, { latitude, longitude: longitude + longitudeDelta });
  return Math.min(height, width) < STREETS;
}
