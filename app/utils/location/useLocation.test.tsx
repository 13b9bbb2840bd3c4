import { act, renderHook } from '@testing-library/react-native';
import { showAlert } from '#/platform/alert';
import { openAppSettings } from '#/platform/appSettings';
import { PermissionUtils, watchPosition } from '#/platform/location';
import type { LocationPermissionStatus } from '#/platform/location.types';
import { changeAppState } from '../../../jest/appState';
import { useLocation } from './useLocation';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));

const check = jest.mocked(PermissionUtils.checkLocationPermission);
const request = jest.mocked(PermissionUtils.requestLocationPermission);
const watch = jest.mocked(watchPosition);
const alert = jest.mocked(showAlert);
const stop = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  watch.mockReturnValue(stop);
});

async function open(status: LocationPermissionStatus, isAsking = true) {
  check.mockResolvedValue(status);
  return renderHook(({ asks }: { asks: boolean }) => useLocation(asks), {
    initialProps: { asks: isAsking },
  });
}

/** The user leaves for the phone's settings and comes back. */
async function comeBack(status: LocationPermissionStatus) {
  check.mockResolvedValue(status);
  await changeAppState('background');
  await changeAppState('active');
}

test('follows the position until the screen closes', async () => {
  const { result, unmount } = await open('granted');
  const reading = { coords: { latitude: 52, longitude: -1 } };
  await act(async () => watch.mock.calls[0][0].onReading(reading));
  expect(result.current.currentLocation).toBe(reading);
  expect(watch).toHaveBeenCalledTimes(1);
  await unmount();
  expect(stop).toHaveBeenCalledTimes(1);
});

test('asks once, and a refusal for good is followed by no further question', async () => {
  request.mockResolvedValue('blocked');
  await open('denied');
  expect(request).toHaveBeenCalledTimes(1);
  await comeBack('blocked');
  expect(request).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();
});

test('offers the settings where the position is blocked, and follows it after a change there', async () => {
  await open('blocked');
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['Allow access to your location']);
  expect(alert.mock.calls[0][2]?.[1].onPress).toBe(openAppSettings);
  await comeBack('blocked');
  expect(alert).toHaveBeenCalledTimes(1);
  await comeBack('granted');
  expect(watch).toHaveBeenCalledTimes(1);
});

test('whoever asks again is looked for again, and needs no further permission', async () => {
  const { result } = await open('granted');
  await act(async () => void result.current.requestPermission());
  expect(watch).toHaveBeenCalledTimes(2);
  expect(request).not.toHaveBeenCalled();
});

test('without a reason to ask, it waits for the permission', async () => {
  const { rerender } = await open('denied', false);
  expect(request).not.toHaveBeenCalled();
  request.mockResolvedValue('granted');
  await rerender({ asks: true });
  expect(watch).toHaveBeenCalledTimes(1);
});

test('says once why there is no position, and keeps the last one', async () => {
  const { result } = await open('granted');
  const [{ onReading, onError }] = watch.mock.calls[0];
  await act(async () => onReading({ coords: { latitude: 52, longitude: -1 } }));
  onError('Location is switched off');
  onError('Location is switched off');
  expect(alert).toHaveBeenCalledTimes(1);
  expect(result.current.currentLocation?.coords.latitude).toBe(52);
});
