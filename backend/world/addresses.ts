// The places that the geocoder knows, and the time zones of addresses.
import countries from 'i18n-iso-countries';
import type { GeocodeHit } from '#/screens/addresses/types';

type Place = Omit<GeocodeHit['address'], 'houseNumber' | 'street'>;

/** Houses of one street, the first at the given position and the others along the way. */
const street = (
  name: string,
  numbers: string,
  place: Place,
  [lat, lng]: [number, number],
): GeocodeHit[] =>
  numbers.split(' ').map((houseNumber, index) => ({
    id: `here:af:${place.countryCode}-${name}-${houseNumber}`.replaceAll(' ', '_'),
    address: { ...place, street: name, houseNumber },
    position: { lat: Number((lat + index * 0.0002).toFixed(5)), lng },
  }));

const GB = { countryCode: 'GBR' };
const IE = { countryCode: 'IRL' };
const US = { countryCode: 'USA' };
const DE = { countryCode: 'DEU' };
const AE = { countryCode: 'ARE' };
const NL = { countryCode: 'NLD' };

const HITS = [
  street(
    'Downing Street',
    '10 11',
    { ...GB, district: 'Westminster', city: 'London', postalCode: 'SW1A 2AA' },
    [51.50354, -0.12768],
  ),
  street(
    'Baker Street',
    '12 14 221B',
    { ...GB, district: 'Marylebone', city: 'London', postalCode: 'NW1 6XE' },
    [51.52377, -0.15854],
  ),
  street(
    'Willow Lane',
    '12 14 16',
    { ...GB, city: 'Nottingham', postalCode: 'NG1 5FS' },
    [52.95536, -1.15512],
  ),
  street(
    'Harbour Street',
    '2 4',
    { ...GB, district: 'Redcliffe', city: 'Bristol', postalCode: 'BS1 4RW' },
    [51.44872, -2.59613],
  ),
  street(
    'Mill Road',
    '3 5 7',
    { ...GB, county: 'Cambridgeshire', city: 'Cambridge' },
    [52.20187, 0.13264],
  ),
  street(
    'Ffordd Llanfairpwllgwyngyllgogerychwyrndrobwllllantysiliogogogoch',
    '8',
    {
      ...GB,
      county: 'Isle of Anglesey',
      district: 'Llanfairpwllgwyngyll',
      city: 'Llanfair Pwllgwyngyll',
      postalCode: 'LL61 5UJ',
    },
    [53.22133, -4.20017],
  ),
  street(
    'Main Street',
    '5 7 9',
    { ...IE, county: 'Dublin', district: 'Ranelagh', city: 'Dublin', postalCode: 'D06 X2P3' },
    [53.32588, -6.25564],
  ),
  street('Shop Street', '18 20', { ...IE, county: 'Galway', city: 'Galway' }, [53.27245, -9.05317]),
  street(
    'Main St',
    '1 3 5',
    { ...US, stateCode: 'MA', city: 'Springfield', postalCode: '01105' },
    [42.09948, -72.58904],
  ),
  street(
    'Beacon Hill',
    '15 17',
    { ...US, stateCode: 'MA', city: 'Boston', postalCode: '02108-1234' },
    [42.35871, -71.06742],
  ),
  street(
    'Orchard Street',
    '86 88',
    { ...US, stateCode: 'NY', city: 'Albany', postalCode: '12207' },
    [42.65721, -73.74934],
  ),
  street(
    'Lake Avenue',
    '310 312',
    { ...US, stateCode: 'NY', city: 'Rochester', postalCode: '14608' },
    [43.17252, -77.62841],
  ),
  street(
    'Ocean Drive',
    '40 42',
    { ...US, city: 'Santa Cruz', stateCode: 'CA' },
    [36.96341, -122.01852],
  ),
  street(
    'Congress Avenue',
    '900',
    { ...US, stateCode: 'TX', city: 'Austin', postalCode: '78701' },
    [30.27142, -97.74163],
  ),
  street(
    'Gartenweg',
    '5 7 9',
    { ...DE, stateCode: 'BW', city: 'Freiburg', postalCode: '79098' },
    [47.99524, 7.84631],
  ),
  street(
    'Schönhauser Straße',
    '21 23 25',
    { ...DE, stateCode: 'BE', district: 'Prenzlauer Berg', city: 'Berlin', postalCode: '10435' },
    [52.53845, 13.41127],
  ),
  street('Hafenstraße', '2 4', { ...DE, city: 'Hamburg', postalCode: '20359' }, [53.5461, 9.95842]),
  street(
    'Al Wasl Road',
    '101 103',
    { ...AE, district: 'Jumeirah', city: 'Dubai' },
    [25.20387, 55.24216],
  ),
  street(
    'Corniche Street',
    '12 14',
    { ...AE, stateCode: 'AZ', city: 'Abu Dhabi' },
    [24.47523, 54.34768],
  ),
  street(
    'Prinsengracht',
    '263 265',
    { ...NL, city: 'Amsterdam', postalCode: '1016 GV' },
    [52.37521, 4.88397],
  ),
].flat();

/** Letters without accents, so that "strasse" finds "Straße". */
const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('ß', 'ss')
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .split(/[^\p{Letter}\p{Number}]+/u)
    .filter(Boolean);

const isWithin = (text: string, words: string[]) =>
  wordsOf(text).every((part) => words.some((word) => word.startsWith(part)));

const isHouse = (line: string, { address }: GeocodeHit) =>
  isWithin(`${address.houseNumber} ${address.street}`, wordsOf(line));

/**
 * The line with the house must fit, whatever else stands on it, such as a flat. Of what follows
 * one part is enough: a wrong postal code doesn't hide the house.
 */
function fits([line, ...others]: string[], hit: GeocodeHit) {
  const words = wordsOf(Object.values(hit.address).join(' '));
  const isLineRight = isWithin(line, words) || isHouse(line, hit);
  return isLineRight && (others.length === 0 || others.some((part) => isWithin(part, words)));
}

const MOST = 20;

/** The hits for a text, the very house first; in one country when its three letters are given. */
export function findAddresses(text: string, country?: string) {
  const parts = text.split(',').filter((part) => wordsOf(part).length > 0);
  if (parts.length === 0) return [];
  const hits = HITS.filter(
    (hit) => (!country || hit.address.countryCode === country) && fits(parts, hit),
  );
  const isExact = (hit: GeocodeHit) => Number(isHouse(parts[0], hit));
  return hits.sort((one, other) => isExact(other) - isExact(one)).slice(0, MOST);
}

/** Where some countries lie, by their three letters. */
const COUNTRIES: Record<string, [lat: number, lng: number]> = {
  ARE: [24.1, 54.3],
  AUT: [47.6, 14.1],
  CZE: [49.8, 15.5],
  ESP: [40.2, -3.6],
  FRA: [46.6, 2.5],
  IRL: [53.2, -8],
  ITA: [42.8, 12.5],
  NLD: [52.2, 5.4],
  NOR: [61.2, 8.9],
  PRT: [39.6, -8.5],
};

/** The country of this name in a language. */
export function findCountries(text: string, language = 'en'): GeocodeHit[] {
  const countryCode = countries.getAlpha3Code(text, language) ?? '';
  const [lat, lng] = COUNTRIES[countryCode] ?? [];
  if (lat === undefined || lng === undefined) return [];
  return [{ id: `here:cm:${countryCode}`, address: { countryCode }, position: { lat, lng } }];
}

/** The zones of countries, and of the states that differ from their country. */
const ZONES_BY_PLACE: Record<string, string> = {
  AE: 'Asia/Dubai',
  AT: 'Europe/Vienna',
  CZ: 'Europe/Prague',
  DE: 'Europe/Berlin',
  ES: 'Europe/Madrid',
  GB: 'Europe/London',
  IE: 'Europe/Dublin',
  IT: 'Europe/Rome',
  NL: 'Europe/Amsterdam',
  PT: 'Europe/Lisbon',
  US: 'US/Eastern',
  'US-CA': 'US/Pacific',
  'US-TX': 'US/Central',
};

export const zoneNameOf = (address: { country_code: string; state?: string }) =>
  ZONES_BY_PLACE[`${address.country_code}-${address.state}`] ??
  ZONES_BY_PLACE[address.country_code] ??
  'Europe/London';

/** That of the nearest house that the geocoder knows. */
export function zoneNameAt({ latitude, longitude }: { latitude: string; longitude: string }) {
  const distanceTo = ({ position: { lat, lng } }: GeocodeHit) =>
    Math.hypot(lat - Number(latitude), lng - Number(longitude));
  const [{ address }] = HITS.toSorted((one, other) => distanceTo(one) - distanceTo(other));
  const country_code = countries.alpha3ToAlpha2(address.countryCode ?? '') ?? '';
  return zoneNameOf({ country_code, state: address.stateCode });
}
