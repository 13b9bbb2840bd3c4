/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { around } from '#/config/mapRegions';
import { getCurrentScene, navigate, pop } from '#/navigation/navigationService';
import { PermissionUtils, readPosition } from '#/platform/location';
import { searchLocationUnmount } from '#/redux/locationSearch/slice';
import { startOnboarding } from '#/redux/onboarding/slice';
import { store } from '#/redux/store';
import { press, pressText } from '../../../jest/press';
import { renderScreen, untilScene } from '../../../jest/render';
import { control, read, signIn } from '../../../jest/session';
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
  await search('14 willow');
  await pressText('Set on a map');
  await untilScene('ConfirmLocation');
  await act(async () => pop());
  await pressText('14 Willow Lane, Nottingham NG1 5FS');
  await waitFor(() => expect(isActive()).toBe(true));
  await press('button-location-confirm');
  await screen.findByText('Your address is set up');
  expect(screen.getByText(/^Your vehicle will smart charge at this address/)).toBeOnTheScreen();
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
  expect(screen.getByText(/^Move the map to your home’s exact location/)).toBeOnTheScreen();
  await press('icon-location-help');
  await screen.findByText(/^Smart charging only works .+ within 250 meters of your home address/);
  await press('button-location-modalHelp');
  expect(screen.queryByTestId('button-location-modalHelp')).toBeNull();
  expect(isActive()).toBe(false);
  const place = around({ latitude: 52.1, longitude: 0.1 });
  await fireEvent(screen.getByTestId('view-location-map'), 'regionChange', place, {
    isGesture: true,
  });
  await press('button-location-confirm');
  await screen.findByText(/precise charger location have been updated/);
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
  await screen.findByText('No results found for "xyz"');
  await fireEvent.changeText(screen.getByTestId('input-searchWrapper'), '');
  await screen.findByText('Search for your address');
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
  await press('button-location-locate');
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
