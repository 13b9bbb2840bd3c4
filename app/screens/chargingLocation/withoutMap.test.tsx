/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen, waitFor } from '@testing-library/react-native';
import { PermissionUtils, watchPosition } from '#/platform/location';
import { press } from '../../../jest/press';
import { renderScreen } from '../../../jest/render';
import { read, signIn } from '../../../jest/session';
import type { ChargingLocationRecord } from './types';

jest.mock('#/config/build', () => ({
  ...jest.requireActual('#/config/build'),
  getHasMaps: () => false,
}));

test('where no map can be drawn, the address stands there, and the phone’s position can be taken', async () => {
  jest.mocked(PermissionUtils.checkLocationPermission).mockResolvedValue('granted');
  jest.mocked(watchPosition).mockImplementation(({ onReading }) => {
    onReading({ coords: { latitude: 52.2, longitude: 0.13 } });
    return () => {};
  });
  await signIn('anna');
  await renderScreen('AddressCaptureSettings', { screen: 'SettingsACMap' });
  expect(await screen.findByText(/^12 Willow Lane, Nottingham/)).toBeOnTheScreen();
  expect(
    screen.getByText(
      'We can’t show a map here. If you charge somewhere else, use your phone’s location while you’re there.',
    ),
  ).toBeOnTheScreen();
  await press('focus-location-button');
  expect(await screen.findByText('52.2000, 0.1300')).toBeOnTheScreen();
  await press('continue-location-button');
  await waitFor(async () =>
    expect(await read<ChargingLocationRecord[]>('/users/locations/')).toMatchObject([
      { latitude: '52.2', longitude: '0.13' },
    ]),
  );
});
