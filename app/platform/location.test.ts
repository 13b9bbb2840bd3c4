import type { LocationPermissionResponse } from 'expo-location';

const { toStatus } = jest.requireActual<typeof import('./location')>('./location');

const answer = (status: string, canAskAgain: boolean, accuracy?: string) =>
  ({
    status,
    canAskAgain,
    granted: status === 'granted',
    android: accuracy && { accuracy },
  }) as LocationPermissionResponse;

test.each([
  ['nobody was asked yet', answer('undetermined', true), 'denied', 'denied'],
  ['refused, to be asked again', answer('denied', true), 'denied', 'denied'],
  ['refused for good', answer('denied', false), 'blocked', 'blocked'],
  ['granted on an iPhone', answer('granted', true), 'granted', 'granted'],
  ['granted exactly on Android', answer('granted', true, 'fine'), 'granted', 'granted'],
  ['granted roughly on Android', answer('granted', true, 'coarse'), 'granted', 'denied'],
])('%s', (_, given, status, exactStatus) => {
  expect(toStatus(given, false)).toBe(status);
  expect(toStatus(given, true)).toBe(exactStatus);
});
