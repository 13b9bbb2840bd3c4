import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { showAlert } from '#/platform/alert';
import { PermissionUtils, readPosition } from '#/platform/location';
import type { LocationPermissionStatus } from '#/platform/location.types';
import { changeAppState } from '../../../jest/appState';
import { useMapPosition } from './useMapPosition';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));

const request = jest.mocked(PermissionUtils.requestLocationPermission);

test('the return from the phone’s question neither asks nor warns again', async () => {
  await renderHook(() => useMapPosition(false, () => {}));
  let answer = (_: LocationPermissionStatus) => {};
  request.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await changeAppState('active');
  expect(request).toHaveBeenCalledTimes(1);
  await changeAppState('background');
  await act(async () => answer('denied'));
  await changeAppState('active');
  expect(request).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledTimes(1);

  await changeAppState('background');
  await changeAppState('active');
  expect(request).toHaveBeenCalledTimes(2);
});

test('Android’s question for its position, refused, doesn’t come again at once', async () => {
  // The map of the last test has closed.
  jest.mocked(AppState.addEventListener).mockClear();
  jest.mocked(PermissionUtils.checkLocationPermission).mockResolvedValue('granted');
  let refuse = (_: Error) => {};
  const read = jest.mocked(readPosition).mockReturnValue(
    new Promise((_, reject) => {
      refuse = reject;
    }),
  );
  await renderHook(() => useMapPosition(false, () => {}));
  await changeAppState('active');
  await changeAppState('background');
  await act(async () => refuse(new Error('off')));
  await changeAppState('active');
  expect(read).toHaveBeenCalledTimes(1);
});
