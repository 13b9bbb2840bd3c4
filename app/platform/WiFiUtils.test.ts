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

test('an iPhone leaves the home’s network before it tries a password for it', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const leave = jest.spyOn(wifiFacility, 'disconnectFromSSID');
  await WiFiUtils.checkPassphrase('Home', 'secret', 'Neighbours');
  expect(leave).not.toHaveBeenCalled();
  await WiFiUtils.checkPassphrase('Home', 'secret', 'Home');
  expect(leave).toHaveBeenCalledWith('Home');
});

test.each([
  ['locationServicesOff', 'LocationServicesOff', true],
  ['didNotFindNetwork', 'CouldNotConnectToNetwork', false],
  ['authenticationErrorOccurred', 'InvalidPassphrase', false],
  ['timeoutOccurred', 'UnexpectedError', true],
  [undefined, 'UnexpectedError', true],
])('the phone’s "%s" is told as %s', (code, wifiErrorType, isFatal) => {
  expect(WiFiError.from({ code })).toMatchObject({ wifiErrorType, isFatal });
});
