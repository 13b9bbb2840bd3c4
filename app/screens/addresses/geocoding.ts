import { useQuery } from '@tanstack/react-query';
import axios from 'axios';
import { APP_CONFIG, isDruskApp } from '#/config/appConfig';
import { getGeocoderUrl, getHereMapsApiKey } from '#/config/build';
import { toAlpha2, toAlpha3 } from '#/i18n/countryCodes';
import { Translator } from '#/i18n/translator';
import { useDebouncedValue } from '#/utils/hooks/useDebouncedValue';
import { useUserQuery } from '../account/queries';
import type { AddressFormValues, GeocodeAnswer, GeocodeHit } from './types';

/** Asks the geocoder itself: it must not learn of the user's session. */
export async function getGeocodingResults(text: string, country?: string) {
  const { languageTag } = Translator.getLanguageTag();
  const query = [
    ['q', text],
    ['apiKey', getHereMapsApiKey()],
    ...(country ? [['in', `countryCode:${country}`]] : []),
    ['lang', languageTag.split('-')[0]],
    ['types', 'houseNumber'],
  ].map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  const { data } = await axios.get<GeocodeAnswer>(
    `${getGeocoderUrl()}/v1/geocode?${query.join('&')}`,
  );
  return data;
}

const GEOCODING_QUERY_KEY = 'here-geocoding';
const PAUSE = 250;
const SHORTEST = 3;
const NOTHING: GeocodeHit[] = [];

/**
 * Finds addresses while a text is typed, in one country: the given one, or else the user's own.
 * `isCurrent` is false while the hits still belong to an earlier text.
 */
export function useHereGeocoding(text: string, countryCode?: string) {
  const { data: user } = useUserQuery();
  const settled = useDebouncedValue(text, PAUSE);
  const home = APP_CONFIG.REGISTRATION_COUNTRY_CODE_LOCK || user?.legal_country;
  const country = toAlpha3(countryCode) ?? toAlpha3(home);
  const { data } = useQuery({
    queryKey: [GEOCODING_QUERY_KEY, settled, country],
    queryFn: () => getGeocodingResults(settled, country),
    enabled: settled.length >= SHORTEST,
  });
  return { hits: data?.items ?? NOTHING, isCurrent: settled === text };
}

const join = (...words: (string | undefined)[]) => words.filter(Boolean).join(' ');

/** A hit as the form holds it. The Dutch edition has a field of its own for the house number. */
export function toFormValues({ address }: GeocodeHit): AddressFormValues {
  const { houseNumber = '', unit = '', city = '', postalCode = '' } = address;
  const road = address.streets?.length ? address.streets.join(' & ') : (address.street ?? '');
  return {
    ...(isDruskApp()
      ? { address1: road, address2: houseNumber }
      : { address1: join(houseNumber, road), address2: unit }),
    city,
    postalCode,
    countryCode: toAlpha2(address.countryCode) ?? '',
  };
}

/** A hit as it is recommended, on two lines. */
export function formatGeoResult(hit: GeocodeHit) {
  const { address1, address2, city, postalCode } = toFormValues(hit);
  const area = join(hit.address.stateCode, postalCode);
  return `${join(address1, address2)}\n${area ? `${city}, ${area}` : city}`;
}
