import { keepPreviousData, queryOptions } from '@tanstack/react-query';
import axios from 'axios';
import { APP_CONFIG, isDruskApp } from '#/config/appConfig';
import { getGeocoderUrl, getHereMapsApiKey } from '#/config/build';
import { TIMEOUT } from '#/config/constants';
import { aroundCountry } from '#/config/mapRegions';
import { toAlpha2, toAlpha3 } from '#/i18n/countryCodes';
import { Translator, translate } from '#/i18n/translator';
import { useDebouncedValue } from '#/utils/hooks/useDebouncedValue';
import { useQuery } from '#/utils/hooks/useQuery';
import { queryClient } from '#/utils/queryClient';
import { useUserQuery } from '../account/queries';
import { getStreetLine, getTownLine } from './addressFormats';
import type { AddressFormValues, GeocodeAnswer, GeocodeHit, HousePlace } from './types';

/**
 * Asks the geocoder itself: it must not learn of the user's session. It looks for houses, unless it
 * is asked for anything of that name.
 */
export async function getGeocodingResults(text: string, country?: string, types = 'houseNumber') {
  const { languageTag } = Translator.getLanguageTag();
  const query = [
    ['q', text],
    ['apiKey', getHereMapsApiKey()],
    ...(country ? [['in', `countryCode:${country}`]] : []),
    ['lang', languageTag.split('-')[0]],
    ...(types ? [['types', types]] : []),
  ].map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  // A search that never ended would be joined by each later one for the same text.
  const { data } = await axios.get<GeocodeAnswer>(
    `${getGeocoderUrl()}/v1/geocode?${query.join('&')}`,
    { timeout: TIMEOUT },
  );
  return data;
}

const search = (text: string, country?: string) =>
  queryOptions({
    queryKey: ['here-geocoding', text, country],
    queryFn: () => getGeocodingResults(text, country),
    staleTime: Number.POSITIVE_INFINITY,
  });

/** Where a country lies, by its two letters. */
export const countryPlace = (country: string) =>
  queryOptions({
    queryKey: ['here-geocoding', 'country', country],
    queryFn: async () => {
      const name = translate(`country.${country}`);
      const [hit] = (await getGeocodingResults(name, toAlpha3(country), '')).items;
      return hit
        ? aroundCountry({ latitude: hit.position.lat, longitude: hit.position.lng })
        : null;
    },
    staleTime: Number.POSITIVE_INFINITY,
  });

const PAUSE = 250;
const SHORTEST = 3;
const NOTHING: GeocodeHit[] = [];

/**
 * Finds addresses while a text is typed, in one country: the given one, or else the user's own.
 * What was found last stays until the next answer.
 */
export function useHereGeocoding(text: string, countryCode?: string) {
  const { data: user } = useUserQuery();
  const settled = useDebouncedValue(text, PAUSE);
  const home = APP_CONFIG.REGISTRATION_COUNTRY_CODE_LOCK || user?.legal_country;
  const isLongEnough = text.length >= SHORTEST && settled.length >= SHORTEST;
  const { data, error, isFetching, refetch } = useQuery({
    ...search(settled, toAlpha3(countryCode) ?? toAlpha3(home)),
    enabled: isLongEnough,
    placeholderData: keepPreviousData,
  });
  const hits = (isLongEnough && data?.items) || NOTHING;
  return { hits, isFetching, error: isLongEnough ? error : null, refetch };
}

/** What the form holds, as the geocoder reads it. */
export const toSearchText = ({ address1, address2, city, postalCode }: AddressFormValues) =>
  address1 && `${address1} ${address2}, ${city}, ${postalCode}`;

const LONGEST_WAIT = 10_000;

/** The house of an address, if there is one. Fails when the geocoder can't be asked. */
export async function findHouse(address: AddressFormValues): Promise<GeocodeHit | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The geocoder is too slow.')), LONGEST_WAIT);
  });
  const answer = queryClient.fetchQuery(
    search(toSearchText(address), toAlpha3(address.countryCode)),
  );
  try {
    return (await Promise.race([answer, tooLate])).items[0];
  } finally {
    clearTimeout(timer);
  }
}

/** What is saved of the place of a hit. */
export const placeOf = ({ address, position }: GeocodeHit): HousePlace => ({
  state: address.stateCode,
  ...(position && { location: { latitude: `${position.lat}`, longitude: `${position.lng}` } }),
});

/** The geocoder may not know what follows a house number, such as "263-3" or "12 bis". */
const keepAddition = (found = '', entered = '') =>
  entered.startsWith(found) && !/^\d/.test(entered.slice(found.length)) ? entered : found;

/**
 * A hit as the form holds it. The Dutch edition has a field of its own for the house number, where
 * more may be `entered` than is found.
 */
export function toFormValues(
  { address }: GeocodeHit,
  entered?: AddressFormValues,
): AddressFormValues {
  const { houseNumber, unit, city, postalCode } = address;
  return {
    ...(isDruskApp()
      ? {
          address1: getStreetLine({ ...address, houseNumber: undefined }),
          address2: keepAddition(houseNumber, entered?.address2.trim()),
        }
      : { address1: getStreetLine(address), address2: unit ?? '' }),
    city: city ?? '',
    postalCode: postalCode ?? '',
    countryCode: toAlpha2(address.countryCode) ?? '',
  };
}

/** An address as it is offered, on two lines. */
export const formatAddress = (
  { address1, address2, ...town }: AddressFormValues,
  stateCode?: string,
) => `${`${address1} ${address2}`.trim()}\n${getTownLine({ ...town, stateCode })}`;
