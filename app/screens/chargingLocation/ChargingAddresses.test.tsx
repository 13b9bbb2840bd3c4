/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { around, getCountryRegion } from '#/config/mapRegions';
import { navigationRef } from '#/navigation/navigationService';
import { queryClient } from '#/utils/queryClient';
import { post } from '#/utils/rest/client';
import { press, pressText } from '../../../jest/press';
import { renderHookInApp, renderScreen, untilScene } from '../../../jest/render';
import { control, read, signIn } from '../../../jest/session';
import { untilRead } from '../../../jest/ways';
import { useFetchAddress, useUpdateAddress } from '../addresses/queries';
import { formatAddressLine } from './ChargingAddresses';
import { useHomeLocation, useUpdateHomeChargingLocation } from './queries';
import type { ChargingLocationRecord } from './types';

beforeEach(() => control('reset'));

async function open(name: 'anna' | 'ben') {
  await signIn(name);
  await renderScreen('AddressCaptureSettings', { screen: 'SettingsChargeAddress' });
}

/** As the address form does after a save. */
const reportSave = () =>
  act(async () => navigationRef.navigate('SettingsChargeAddress', { isHomeLocationUpdated: true }));

const DEFAULTED = 'This defaults to your home address.';

test('the charger stands at the address until it has a place of its own', async () => {
  await open('ben');
  await screen.findByText('4 Harbour Street, Flat 2, Bristol BS1 4RW');
  await untilRead(
    'Charging location',
    'Home address',
    'Edit',
    '4 Harbour Street, Flat 2, Bristol BS1 4RW',
    'Precise charger location',
    'Edit',
    'Smart charging will only work when your vehicle is plugged in here. Anywhere else, it will charge as soon as you plug it in.',
    'Charger location',
  );
  expect(screen.getByText(DEFAULTED)).toBeOnTheScreen();
  await reportSave();
  expect(
    await screen.findByText('Your home address and precise charger location have been updated.'),
  ).toBeOnTheScreen();
  for (const [button, target] of [
    ['edit-address-button', 'SettingsACIntro'],
    ['edit-charger-button', 'SettingsACMap'],
  ]) {
    await press(button);
    await untilScene(target);
    await act(async () => navigationRef.goBack());
  }
  await press('edit-address-button');
  await press('need-help-button');
  await untilScene('SuggestedAddress');
  await act(async () => navigationRef.goBack());
  await press('back-button');
  await untilScene('Settings');
});

const ADDRESS_SAVED = 'Your home address has been updated.';
const FAR =
  'Your charger is still set to a place away from this address. Have you moved? Tap to change it.';

test('a saved address leaves a charger with a place of its own alone', async () => {
  await open('anna');
  await screen.findByText('12 Willow Lane, Nottingham NG1 5FS');
  expect(screen.queryByText(DEFAULTED)).toBeNull();
  expect(screen.queryByText(FAR)).toBeNull();
  await reportSave();
  expect(await screen.findByText(ADDRESS_SAVED)).toBeOnTheScreen();
});

const NEW_HOME = { address1: '221B Baker Street', city: 'London', country_code: 'GB' };
const saveAddress = (location?: object) =>
  post({ endpoint: '/users/address/', body: { ...NEW_HOME, location } });

test('who has moved house can bring the charger along', async () => {
  await signIn('anna');
  await saveAddress({ latitude: '51.52417', longitude: '-0.15854' });
  await open('anna');
  await pressText(FAR);
  await press('continue-location-button');
  // The map covers the note until the new place is saved.
  await screen.findByText('Precise charger location');
  await waitFor(() => expect(screen.queryByText(FAR)).toBeNull());
  expect(await read<ChargingLocationRecord[]>('/users/locations/')).toEqual([
    expect.objectContaining({ latitude: '51.52417', longitude: '-0.15854' }),
  ]);
});

test('an address without a position puts no pin anywhere, and leads to the map', async () => {
  await signIn('ben');
  await saveAddress();
  await open('ben');
  await reportSave();
  expect(await screen.findByText(ADDRESS_SAVED)).toBeOnTheScreen();
  expect(screen.queryByTestId('location-card')).toBeNull();
  expect(screen.queryByText(DEFAULTED)).toBeNull();
  await untilRead(
    'We don’t know yet where your charger is. Smart charging needs its location.',
    'Pick location from a map',
  );
  await press('pick-charger-button');
  expect(await screen.findByText('Zoom in until you can see your street.')).toBeOnTheScreen();
});

test('the charger of an address without a position can be moved again and again', async () => {
  await signIn('anna');
  await saveAddress();
  await open('anna');
  for (const latitude of [51.5, 51.6]) {
    await press('location-card');
    const place = around({ latitude, longitude: -0.1 });
    const map = await screen.findByTestId('view-location-map');
    await fireEvent(map, 'regionChange', place, { isGesture: true });
    await press('continue-location-button');
    await untilRead(
      'We can’t find this address on the map. Your charger is set to the place below: tap it if your charger stands elsewhere.',
    );
    const moved = [{ latitude: String(latitude) }];
    await waitFor(async () => expect(await read('/users/locations/')).toMatchObject(moved));
    expect(screen.queryByText(FAR)).toBeNull();
  }
  expect(await read('/users/address/')).toMatchObject(NEW_HOME);
});

test('a failed load shows no place, and can be tried again', async () => {
  await control('next', { path: '/users/locations', status: 500 });
  await open('anna');
  await press('button-load-retry');
  expect(await screen.findByTestId('location-card')).toBeOnTheScreen();
});

test('what is known of the home outlives a reload that fails', async () => {
  await signIn('anna');
  const { result } = await renderHookInApp(useHomeLocation);
  await waitFor(() => expect(result.current.isLoaded).toBe(true));
  await control('next', { path: '/users/address', status: 403 });
  await act(() => queryClient.refetchQueries());
  await waitFor(() => expect(result.current.error).not.toBeNull());
  expect(result.current.isLoaded).toBe(true);
});

test('a home that was moved shows its new place when only the answer was lost', async () => {
  await signIn('anna');
  const { result } = await renderHookInApp(() => ({
    home: useHomeLocation(),
    move: useUpdateHomeChargingLocation().updateHomeChargeLocation,
    ...useUpdateAddress({ setError: () => {}, onSaved: () => {} }),
    known: useFetchAddress().address,
  }));
  await waitFor(() => expect(result.current.home.isLoaded).toBe(true));
  const place = { latitude: 51.5, longitude: -0.25 };
  await control('next', { path: '/users/locations', method: 'PATCH', lost: true });
  await control('next', { path: '/users/address', method: 'POST', lost: true });
  const { move, updateAddress, known } = result.current;
  await act(async () => {
    move(place);
    updateAddress({ address: { ...known, address1: '3 Mill Yard' }, place: {} });
  });
  await waitFor(() => expect(result.current.home.place).toEqual(place));
  await waitFor(() => expect(result.current.home.homeLocation?.address1).toBe('3 Mill Yard'));
});

test('an address without a position or a country is looked for in the country of the user', async () => {
  await signIn('ben');
  const location = { latitude: 0, longitude: 0 };
  await post({ endpoint: '/users/address/', body: { address1: '4 Harbour Street', location } });
  const { result } = await renderHookInApp(() => ({ ...useHomeLocation(), ...useFetchAddress() }));
  await waitFor(() => {
    const { address, chargeLocation, isLoaded } = result.current;
    expect(isLoaded).toBe(true);
    expect(address).toMatchObject({ address1: '4 Harbour Street', countryCode: 'GB' });
    expect(chargeLocation).toEqual(getCountryRegion('GB'));
  });
});

const PLACE = { address2: '', country_code: 'US', postal_code: '12207' };
test.each([
  [null, ''],
  [{ ...PLACE, address1: '88 Orchard St', city: 'Albany' }, '88 Orchard St, Albany, 12207'],
  [
    { ...PLACE, address1: '88 Orchard St', city: 'Albany', state: 'NY' },
    '88 Orchard St, Albany, NY 12207',
  ],
  [{ ...PLACE, address1: '', city: 'Albany' }, 'Albany, 12207'],
])('the line of %j', (address, line) => {
  expect(formatAddressLine(address)).toBe(line);
});
