/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { isDruskApp } from '#/config/appConfig';
import { queryClient } from '#/utils/queryClient';
import { renderHookInApp } from '../../../jest/render';
import { control, signIn } from '../../../jest/session';
import { formatAddress, toFormValues, useHereGeocoding } from './geocoding';
import type { GeocodeHit } from './types';

jest.mock('#/config/appConfig', () => ({
  ...jest.requireActual('#/config/appConfig'),
  isDruskApp: jest.fn(() => false),
}));

jest.mock('#/config/constants', () => ({
  ...jest.requireActual('#/config/constants'),
  // Long enough for a busy machine.
  TIMEOUT: 5000,
}));

const asked = jest.spyOn(axios, 'get');

beforeAll(() => signIn('anna'));
afterEach(() => asked.mockClear());

const search = (text: string, country?: string) =>
  renderHookInApp((props: [string, string?]) => useHereGeocoding(...props), [text, country]);

const streets = (hits: GeocodeHit[]) => [...new Set(hits.map(({ address }) => address.street))];

test('an address is looked for once the typing pauses, in the user’s country', async () => {
  const { result, rerender } = await search('');
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  for (const text of ['m', 'mi', 'mil', 'MILL']) await rerender([text]);
  await waitFor(() => expect(streets(result.current.hits)).toEqual(['Mill Road']));
  expect(asked.mock.calls.map(([url]) => new URL(url).search)).toEqual([
    '?q=MILL&apiKey=&in=countryCode%3AGBR&lang=en&types=houseNumber',
  ]);
});

test('a search that is never answered ends, and can be repeated', async () => {
  const { result, rerender } = await search('');
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await control('next', { path: '/v1/geocode', delay_ms: 60_000 });
  await rerender(['mill']);
  await waitFor(() => expect(result.current.error).not.toBeNull());
  await act(async () => result.current.refetch());
  await waitFor(() => expect(streets(result.current.hits)).toEqual(['Mill Road']));
});

test('another country finds other houses for the same text', async () => {
  const { result, rerender } = await search('main', 'IE');
  await waitFor(() => expect(streets(result.current.hits)).toEqual(['Main Street']));
  await rerender(['main', 'US']);
  await waitFor(() => expect(streets(result.current.hits)).toEqual(['Main St']));
});

const hit = (address: GeocodeHit['address']) => ({ id: '', address, position: { lat: 0, lng: 0 } });
const MAIN = { countryCode: 'USA', houseNumber: '1', street: 'Main St', city: 'Springfield' };
const BERLIN = { countryCode: 'DEU', houseNumber: '21', street: 'Schönhauser Straße' };

test.each<[GeocodeHit['address'], string]>([
  [
    { ...MAIN, unit: '4B', stateCode: 'MA', postalCode: '12345' },
    '1 Main St 4B\nSpringfield, MA 12345',
  ],
  [{ ...MAIN, postalCode: '12345' }, '1 Main St\nSpringfield, 12345'],
  [{ streets: ['Main St', 'Oak Ave'], city: 'Springfield' }, 'Main St & Oak Ave\nSpringfield'],
  [{ ...BERLIN, city: 'Berlin', postalCode: '10435' }, 'Schönhauser Straße 21\n10435 Berlin'],
  [
    {
      countryCode: 'ESP',
      street: 'Calle Mayor',
      houseNumber: '5',
      city: 'Madrid',
      postalCode: '28013',
    },
    'Calle Mayor, 5\n28013 Madrid',
  ],
  [
    {
      countryCode: 'IRL',
      street: 'Main Street',
      houseNumber: '5',
      city: 'Dublin',
      postalCode: 'D06 X2P3',
    },
    '5 Main Street\nDublin, D06 X2P3',
  ],
])('%j is recommended as %j', (address, text) => {
  expect(formatAddress(toFormValues(hit(address)), address.stateCode)).toBe(text);
});

test('a hit fills every field, with nothing where it knows nothing', () => {
  const house = hit({ countryCode: 'NLD', houseNumber: '263', street: 'Prinsengracht' });
  const rest = { city: '', postalCode: '', countryCode: 'NL' };
  expect(toFormValues(house)).toEqual({ address1: 'Prinsengracht 263', address2: '', ...rest });
  jest.mocked(isDruskApp).mockReturnValueOnce(true);
  expect(toFormValues(house)).toEqual({ address1: 'Prinsengracht', address2: '263', ...rest });
});
