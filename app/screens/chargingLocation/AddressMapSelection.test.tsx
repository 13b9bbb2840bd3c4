/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { API_CONFIG } from '#/config/apiConfig';
import { around, getCountryRegion, type MapRegion } from '#/config/mapRegions';
import { PermissionUtils, watchPosition } from '#/platform/location';
import { patch, post } from '#/utils/rest/client';
import { press, pressText } from '../../../jest/press';
import { renderScreen } from '../../../jest/render';
import { control, read, signIn } from '../../../jest/session';
import { untilRead } from '../../../jest/ways';
import { isChecked } from './AddressCaptureMap';
import type { ChargingLocationRecord } from './types';

const getLocations = () => read<ChargingLocationRecord[]>('/users/locations/');

const GARAGE = around({ latitude: 40.5, longitude: -74.25 });
/** Where the device's country has its middle. */
const COUNTRY = getCountryRegion('US');

const confirm = () => screen.getByTestId('continue-location-button');
const isActive = () => !confirm().props.accessibilityState?.disabled;
const move = (region: MapRegion, isGesture = true) =>
  fireEvent(screen.getByTestId('view-location-map'), 'regionChangeComplete', region, { isGesture });

/** The phone may tell where it is, and does so at once. */
function allowPosition(place: { latitude: number; longitude: number }) {
  jest.mocked(PermissionUtils.checkLocationPermission).mockResolvedValue('granted');
  jest.mocked(watchPosition).mockImplementation(({ onReading }) => {
    onReading({ coords: place });
    return () => {};
  });
}

async function open(name: 'anna' | 'ben' | 'cleo') {
  await signIn(name);
  await renderScreen('AddressCaptureSettings', { screen: 'SettingsACMap' });
  await screen.findByTestId('continue-location-button');
}

beforeEach(async () => {
  await control('reset');
  jest.mocked(PermissionUtils.checkLocationPermission).mockResolvedValue('denied');
  jest.mocked(watchPosition).mockReturnValue(() => {});
});

test('the first home location is where the user has moved the map', async () => {
  await open('cleo');
  expect(isActive()).toBe(false);
  await move(GARAGE);
  await fireEvent.press(confirm());
  await screen.findByText('Precise charger location');
  expect(await getLocations()).toEqual([
    expect.objectContaining({
      latitude: '40.5',
      longitude: '-74.25',
      smart_charge_location: true,
    }),
  ]);
});

test.each([
  ['DE', 51.4],
  ['NO', 61.2],
])(
  'the map opens in the country of an address without a place: %s',
  async (country_code, latitude) => {
    await signIn('cleo');
    await post({ endpoint: '/users/address/', body: { address1: 'Storgata 77', country_code } });
    await open('cleo');
    const getRegion = () => screen.getByTestId('view-location-map').props.initialRegion;
    await waitFor(() => expect(getRegion().latitude).toBe(latitude));
  },
);

test('a home location is moved, at once by whoever lets the phone tell the position', async () => {
  allowPosition({ latitude: 52.2, longitude: 0.13 });
  await open('anna');
  await waitFor(() => expect(isActive()).toBe(true));
  await fireEvent.press(screen.getByLabelText('Focus on location'));
  await fireEvent.press(confirm());
  await screen.findByText('Precise charger location');
  expect(await getLocations()).toEqual([
    { id: 1, latitude: '52.2', longitude: '0.13', smart_charge_location: true, address_id: null },
  ]);
});

test('a map that opens at the house can be confirmed as it is', async () => {
  await open('ben');
  await waitFor(() => expect(isActive()).toBe(true));
  await press('continue-location-button');
  await screen.findByText('Precise charger location');
  expect(await getLocations()).toEqual([
    expect.objectContaining({ latitude: '51.44892', longitude: '-2.59613' }),
  ]);
});

test('a map that nobody has touched leaves the place where another phone has put it', async () => {
  await open('anna');
  await waitFor(() => expect(isActive()).toBe(true));
  const [home] = await getLocations();
  const moved = { ...home, latitude: '52.3', longitude: '0.15' };
  await patch({ endpoint: API_CONFIG.getLocationInfoUrl(home.id), body: moved });
  await press('continue-location-button');
  await screen.findByText('Precise charger location');
  expect(await getLocations()).toMatchObject([moved]);
});

test('a place is good only while streets can be told apart', async () => {
  await open('cleo');
  await press('nav-help-button');
  await untilRead(
    'Why is this important?',
    'Smart charging only works when your vehicle is within 800 feet of your home address.',
    'Got it',
  );
  await pressText('Got it');
  await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
  await move({ ...GARAGE, latitudeDelta: 5, longitudeDelta: 3 });
  expect(isActive()).toBe(false);
  expect(await screen.findByText('Zoom in until you can see your street.')).toBeOnTheScreen();
  await move(GARAGE);
  expect(isActive()).toBe(true);
  await untilRead(
    'Charger location',
    'Move the pin to the exact location of your home charger. Smart charging will only work here.',
    'Confirm',
  );
});

test('the middle of a country is nobody’s home', async () => {
  jest.mocked(PermissionUtils.checkLocationPermission).mockResolvedValue('granted');
  await open('cleo');
  await act(async () => {});
  expect(isActive()).toBe(false);
  await move(GARAGE);
  expect(isActive()).toBe(true);
  // Zoomed in, the same place is still the middle.
  await move({ ...COUNTRY, latitudeDelta: 0.01, longitudeDelta: 0.01 });
  expect(isActive()).toBe(false);
});

test('a failed save says so, and can be repeated', async () => {
  await open('cleo');
  await move(GARAGE);
  await control('next', { path: '/users/locations', status: 500 });
  await fireEvent.press(confirm());
  await screen.findByText('Failed to update home location. Please try again later.');
  expect(await getLocations()).toEqual([]);
  await waitFor(() => expect(isActive()).toBe(true));
});

test('a first place that may have been saved doesn’t get a second one beside it', async () => {
  await open('cleo');
  await move(GARAGE);
  await control('next', { path: '/users/locations', method: 'POST', lost: true });
  // It looks before it asks, and again afterwards.
  await control('next', { path: '/users/locations', method: 'GET' });
  await control('next', { path: '/users/locations', method: 'GET', status: 500 });
  await press('continue-location-button');
  await screen.findByText(/^We don’t know yet/);
  await move({ ...GARAGE, latitude: 40.6 });
  await press('continue-location-button');
  await screen.findByText('Precise charger location');
  expect(await getLocations()).toEqual([expect.objectContaining({ latitude: '40.6' })]);
});

test.each([
  ['a drag', true, { isGesture: true }, COUNTRY, true],
  ['the app’s own move', true, { isGesture: false }, GARAGE, false],
  ['an untold move away', false, {}, GARAGE, true],
  ['an untold move that stays', false, {}, COUNTRY, false],
  ['an untold move along a line', false, {}, { ...GARAGE, latitude: COUNTRY.latitude }, false],
])('%s', (_, isTold, details, region, expected) => {
  expect(isChecked(region, details, COUNTRY, isTold)).toBe(expected);
});
