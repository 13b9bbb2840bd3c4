/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { around } from '#/config/mapRegions';
import { getCurrentScene, navigate, pop } from '#/navigation/navigationService';
import { PermissionUtils, readPosition } from '#/platform/location';
import { searchLocationUnmount } from '#/redux/locationSearch/slice';
import { startOnboarding } from '#/redux/onboarding/slice';
import { store } from '#/redux/store';
import { reopenApp } from '../../../jest/appState';
import { press, pressText } from '../../../jest/press';
import { renderScreen, untilScene } from '../../../jest/render';
import { control, read, signIn } from '../../../jest/session';
import { untilRead } from '../../../jest/ways';
import type { ChargingLocationRecord } from './types';

const getLocations = () => read<ChargingLocationRecord[]>('/users/locations/');

const isActive = () =>
  !screen.getByTestId('button-location-confirm').props.accessibilityState?.disabled;

const search = async (text: string) => {
  await press('button-searchInput-open');
  await fireEvent.changeText(await screen.findByTestId('input-searchWrapper'), text);
};

beforeEach(async () => {
  await control('reset');
  store.dispatch(searchLocationUnmount());
});

test('a newcomer finds the address, and the save names it', async () => {
  await signIn('cleo');
  await renderScreen('LocationSearch');
  await untilRead(
    'What is your home address?',
    'Enter your exact home address for accurate smart charging.',
    'Search a street or town',
    'Pick location from a map',
  );
  await search('14 willow');
  await untilRead('Cancel', '14 Willow Lane, Nottingham NG1 5FS', 'Set on a map');
  await untilRead('Enable location to search nearby');
  await pressText('Set on a map');
  await untilScene('ConfirmLocation');
  await act(async () => pop());
  await pressText('14 Willow Lane, Nottingham NG1 5FS');
  await waitFor(() => expect(isActive()).toBe(true));
  await press('button-location-confirm');
  await screen.findByText('Your address is set up');
  await untilRead(
    'Your vehicle will smart charge at this address using the greenest, cheapest and most grid-friendly energy available.',
    'Continue',
  );
  expect(await getLocations()).toEqual([
    expect.objectContaining({
      latitude: '52.95556',
      address_id: 'here:af:GBR-Willow_Lane-14',
      smart_charge_location: true,
    }),
  ]);
  // The schedule needs it.
  await waitFor(() =>
    expect(store.getState().userProfile.profile.timezone_name).toBe('Europe/London'),
  );
});

test('from the settings, the map asks for a move and leads back with a message', async () => {
  await signIn('anna');
  await renderScreen('ChargingLocations');
  expect(await screen.findByTestId('location-card')).toHaveTextContent('Home address');
  await pressText('Update location');
  await untilScene('ConfirmLocation');
  await act(async () => pop());
  await press('location-card');
  await screen.findByTestId('view-location-map');
  await untilRead(
    'Charger location',
    'Move the map to your home’s exact location to enable smart charging.',
    'Confirm',
  );
  await press('icon-location-help');
  await untilRead(
    'Why is this important?',
    'Smart charging only works when your vehicle is within 250 meters of your home address. Outside of this location, your vehicle won’t smart charge. It will charge as soon as you plug it in.',
    'Got it',
  );
  await press('button-location-modalHelp');
  expect(screen.queryByTestId('button-location-modalHelp')).toBeNull();
  expect(isActive()).toBe(false);
  await search('14 willow');
  await screen.findByText('14 Willow Lane, Nottingham NG1 5FS');
  await press('button-search-cancel');
  await waitFor(() => expect(screen.queryByTestId('input-searchWrapper')).toBeNull());
  expect(isActive()).toBe(false);
  await press('button-searchInput-open');
  await untilRead('Search for your address');
  await fireEvent.changeText(screen.getByTestId('input-searchWrapper'), '14 willow');
  await pressText('14 Willow Lane, Nottingham NG1 5FS');
  await waitFor(() => expect(isActive()).toBe(true));
  const place = around({ latitude: 52.1, longitude: 0.1 });
  await fireEvent(screen.getByTestId('view-location-map'), 'regionChange', place, {
    isGesture: true,
  });
  await press('button-location-confirm');
  await screen.findByText('Your home address and precise charger location have been updated.');
  expect(getCurrentScene()).toBe('ChargingLocations');
  expect(await getLocations()).toMatchObject([{ id: 1, latitude: '52.1', longitude: '0.1' }]);
});

test('a failed search says so, and so does one without results', async () => {
  await signIn('cleo');
  await renderScreen('LocationSearch');
  await control('next', { path: '/proxies', status: 500 });
  await search('willow');
  await screen.findByText('We couldn’t search for this location. Please try again.');
  await fireEvent.changeText(screen.getByTestId('input-searchWrapper'), 'xyz');
  await untilRead('No results found for "xyz"', 'Try entering street, town, or a place name.');
  await fireEvent.changeText(screen.getByTestId('input-searchWrapper'), '');
  await untilRead('Search for your address', 'Try entering a street, town, or a place name.');
  await press('button-search-cancel');
  expect(await screen.findByText('What is your home address?')).toBeOnTheScreen();
  await pressText('Pick location from a map');
  await untilScene('ConfirmLocation');
  expect(await screen.findByText('Zoom in until you can see your street.')).toBeOnTheScreen();
});

test('the map goes to a newcomer who lets the phone tell the position', async () => {
  jest.mocked(PermissionUtils.requestLocationPermission).mockResolvedValueOnce('granted');
  const coords = { latitude: 51.5, longitude: -0.1 };
  jest.mocked(readPosition).mockResolvedValueOnce({ coords });
  await signIn('cleo');
  await renderScreen('LocationSearch');
  store.dispatch(startOnboarding());
  await untilScene('Welcome');
  await act(async () => navigate('ConfirmLocation', { scene: 'onboarding' }));
  await waitFor(() => expect(isActive()).toBe(true));
  const elsewhere = around({ latitude: 52.1, longitude: 0.1 });
  await fireEvent(screen.getByTestId('view-location-map'), 'regionChange', elsewhere, {});
  await press(screen.getByLabelText('Focus on location'));
  await press('button-location-confirm');
  await screen.findByText('Your address is set up');
  expect(await getLocations()).toMatchObject([{ latitude: '51.5', longitude: '-0.1' }]);
  // Who goes back isn't held on the map.
  await press('button-locationSuccess-back');
  await untilScene('ConfirmLocation');
  await press('button-location-confirm');
  await untilScene('LocationSuccess');
  await press('button-locationSuccess-continue');
  await untilScene('EVManualDetails');
});

test('the place that a newcomer has chosen is still there after a look at another app', async () => {
  jest.mocked(PermissionUtils.checkLocationPermission).mockResolvedValue('granted');
  jest.mocked(readPosition).mockResolvedValue({ coords: { latitude: 51.5, longitude: -0.1 } });
  await signIn('cleo');
  await renderScreen('LocationSearch');
  await pressText('Pick location from a map');
  const map = await screen.findByTestId('view-location-map');
  const home = around({ latitude: 52.1, longitude: 0.1 });
  await fireEvent(map, 'regionChange', home, { isGesture: true });
  await reopenApp(5);
  await press('button-location-confirm');
  await screen.findByText('Your address is set up');
  expect(await getLocations()).toMatchObject([{ latitude: '52.1', longitude: '0.1' }]);
});
