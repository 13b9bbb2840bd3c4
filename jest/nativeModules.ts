// What the phone's native side answers in tests.
import { NativeModules } from 'react-native';

// The Android build has a key for its maps.
process.env.EXPO_PUBLIC_ANDROID_MAPS = 'true';

// Android asks for a time in a dialog of its own, which stays open here.
for (const picker of ['Date', 'Time', 'MaterialDate', 'MaterialTime']) {
  NativeModules[`RNC${picker}Picker`] = {
    open: () => new Promise(() => {}),
    dismiss: async () => true,
  };
}

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('expo-crypto', () => ({ randomUUID: () => require('node:crypto').randomUUID() }));

jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void entries.set(key, value),
    deleteItemAsync: async (key: string) => void entries.delete(key),
  };
});

jest.mock('#/platform/device', () => ({
  getDeviceLocale: () => 'en_GB',
  getUniqueDeviceId: async () => 'device',
}));
jest.mock('#/platform/LottieView', () => ({ LottieView: () => null }));
jest.mock('#/platform/WebPage', () => require('./webPage'));
jest.mock('#/platform/pushPermission', () => ({
  isPushPermitted: async () => true,
  canAskForPush: async () => false,
  askForPush: async () => {},
}));
jest.mock('#/platform/MapView', () => require('./mapView'));
jest.mock('#/platform/crashReporter', () => require('../app/platform/crashReporter.web'));
// Nobody has been asked for the position yet, and whoever is asked refuses.
jest.mock('#/platform/location', () => ({
  PermissionUtils: {
    checkLocationPermission: jest.fn(async () => 'denied'),
    requestLocationPermission: jest.fn(async () => 'denied'),
  },
  watchPosition: jest.fn(() => () => {}),
  readPosition: jest.fn(() => new Promise(() => {})),
}));
