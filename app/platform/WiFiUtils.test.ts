import { Platform } from 'react-native';
import { WiFiError } from './WiFiError';
import { WiFiUtils } from './WiFiUtils';
import { wifiFacility } from './wifiFacility';

jest.mock('./wifiFacility', () => ({
  wifiFacility: jest.requireActual('./simulatedWifi').simulatedWifi,
}));

beforeEach(() => {
  jest.restoreAllMocks();
  jest.replaceProperty(Platform, 'OS', 'android');
});

test('a charger can join secure networks of 2.4 GHz that show their name, each listed once', async () => {
  expect(await WiFiUtils.getSecure2GHzWiFiNetworks(true)).toEqual([
    'Willow Lane',
    'Willow Lane Garage',
    'The Neighbours',
  ]);
});

test('who has scanned too often is asked to wait', async () => {
  jest.spyOn(wifiFacility, 'reScanAndLoadWifiList').mockResolvedValue('Too often' as never);
  await expect(WiFiUtils.getSecure2GHzWiFiNetworks(true)).rejects.toMatchObject({
    wifiErrorType: 'WaitRequiredBeforeRefreshing',
    isFatal: false,
  });
});

test('after the hotspot the app’s requests find the internet again, also when it won’t let go', async () => {
  const force = jest.spyOn(wifiFacility, 'forceWifiUsageWithOptions');
  await WiFiUtils.connectToInsecureSSIDPrefix('smartenit iotevse');
  expect(force).toHaveBeenLastCalledWith(true, { noInternet: true });
  jest.spyOn(wifiFacility, 'disconnect').mockRejectedValue(new Error('no'));
  await expect(WiFiUtils.disconnectFromTemporaryHotspot()).rejects.toThrow(WiFiError);
  expect(force).toHaveBeenLastCalledWith(false, { noInternet: false });
});

test('an iPhone can’t try a password for the network that it stays on', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const current = jest.spyOn(wifiFacility, 'getCurrentWifiSSID').mockResolvedValue('Home');
  const join = jest.spyOn(wifiFacility, 'connectToProtectedSSID');
  expect(await WiFiUtils.checkPassphrase('Home', 'secret')).toBe(false);
  expect(join).not.toHaveBeenCalled();
  expect(await WiFiUtils.checkPassphrase('Neighbours', 'secret')).toBe(true);
  // It had joined this one for the app, and lets go of it.
  current.mockResolvedValueOnce('Home').mockResolvedValue('Neighbours');
  expect(await WiFiUtils.checkPassphrase('Home', 'secret')).toBe(true);
  // Without the position only the attempt tells.
  current.mockRejectedValue({ code: 'locationPermissionDenied' });
  const onIt = Object.assign(new Error('already associated.'), { code: 'unableToConnect' });
  join.mockRejectedValueOnce(onIt);
  expect(await WiFiUtils.checkPassphrase('Home', 'secret')).toBe(false);
});

test.each([
  ['is on it', ['Home', 'Smartenit IOTEVSE 432AE'], 2],
  ['may not tell where it is', [undefined], 1],
])('an iPhone has joined the hotspot once it %s', async (_, networks, looks) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const current = jest.spyOn(wifiFacility, 'getCurrentWifiSSID');
  for (const name of networks) {
    if (name) current.mockResolvedValueOnce(name);
    else current.mockRejectedValueOnce({ code: 'locationPermissionDenied' });
  }
  await WiFiUtils.connectToInsecureSSIDPrefix('Smartenit IOTEVSE');
  expect(current).toHaveBeenCalledTimes(looks);
});

test.each([
  [
    'locationServicesOff',
    'We need access to your location to scan for networks, please enable it in settings.',
    true,
  ],
  [
    'locationPermissionDenied',
    'We need precise location permissions to connect to your charger and configure it. Please turn this on from your device settings.',
    true,
  ],
  ['didNotFindNetwork', 'The network could not be found, the given name may be invalid', false],
  [
    'authenticationErrorOccurred',
    'The password given was incorrect, or this network is saved on your device with a different password',
    false,
  ],
  ['userDenied', 'We need to connect to your Wi-Fi to add your charger', false],
  ['couldNotEnableWifi', 'Your phone’s Wi-Fi is off. Turn it on, then try again.', false],
  [
    'timeoutOccurred',
    'Your phone didn’t join the network in time. Check the password and try again, and allow it when your phone asks.',
    false,
  ],
  [
    'couldNotScan',
    "You've reached the refresh limit, please wait approximately 2 minutes before retrying",
    false,
  ],
  [undefined, 'An unexpected error occurred', true],
])('the phone’s "%s" is told as "%s"', (code, text, isFatal) => {
  const error = WiFiError.from({ code });
  // An invisible sign keeps "Wi-Fi" on its line.
  expect(error.message.replaceAll('\u2060', '')).toBe(text);
  expect(error.isFatal).toBe(isFatal);
});
