/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { getCurrentScene, pop, push } from '#/navigation/navigationService';
import { WiFiError } from '#/platform/WiFiError';
import { WiFiUtils } from '#/platform/WiFiUtils';
import { getEVSE } from '#/redux/evses/slice';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { changeAppState } from '../../../../../jest/appState';
import { press, pressText, type } from '../../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../../jest/render';
import { control, until } from '../../../../../jest/session';
import { untilOpened, untilRead } from '../../../../../jest/ways';
import { SmartenItAPI } from './SmartenItAPI';

jest.mock('#/config/build', () => ({
  ...jest.requireActual('#/config/build'),
  getSmartenItApiUrl: () => `${globalThis.BACKEND_URL}/v2`,
}));

/** The way onto the home's Wi-Fi takes more than a minute: this one waits only for the test. */
const mockPair = jest.fn();
let mockState = 'Idle';
jest.mock('./useSmartenItConnection', () => ({
  useSmartenItConnection: () => ({
    connectionState: mockState,
    performConfiguration: mockPair,
    resetConnectionState: () => {},
  }),
}));

const serialOfCharger = () => getEVSE(store.getState())?.serial_number;

async function joinWiFi() {
  await SmartenItAPI.saveNetworkDetails('Home', 'under-the-willow');
  return (await SmartenItAPI.ping()).hwId;
}

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
  await openSession('hana');
  mockState = 'Idle';
  mockPair.mockReset().mockImplementation(joinWiFi);
});

const openPairing = () =>
  renderScreen('SmartenItPairing', { ssid: 'Home', password: 'under-the-willow' });

test('who changes the phone’s network in its settings finds the new one here', async () => {
  const readName = jest.spyOn(WiFiUtils, 'getCurrentWiFiSSID').mockResolvedValue('Home 5G');
  await renderScreen('SmartenItPasswordEntry', {});
  await untilRead(
    'Enter your Wi-Fi details',
    'Home 5G',
    'Password(Required)',
    "Your charger can only connect to password-protected, secure 2.4GHz networks. It can't connect to 5GHz networks.",
    'Next',
  );
  readName.mockResolvedValue('Home');
  await changeAppState('background');
  await changeAppState('active');
  expect(await screen.findByText('Home')).toBeOnTheScreen();

  // The phone joins the charger's own network while that is paired.
  await act(async () => push('SmartenItPairing', { ssid: 'Home', password: 'under-the-willow' }));
  readName.mockClear();
  await changeAppState('background');
  await changeAppState('active');
  expect(readName).not.toHaveBeenCalled();
});

test('who can’t find the network gets advice, and can write to support', async () => {
  await renderScreen('SmartenItSelectWiFi');
  await pressText("Can't find your network?");
  await untilRead(
    "Can't find your network?",
    'Your charger only connects to password-protected, secure 2.4 GHz networks.',
    '•On Android, allow location permissions',
    '•Check the Wi-Fi coverage at your charger',
    '•Install a 2.4 GHz range extender if necessary',
    '•Turn your router off and on again',
  );
  await pressText('Contact Support');
  await untilOpened(
    /^mailto:support@.+=VedidOrur Charger Network not found&body=I cannot find my Wi-\u2060?Fi network in the app/,
  );
  await pressText('Got it');
  await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());

  jest.spyOn(WiFiUtils, 'getLocationPermission').mockResolvedValue(true);
  jest.spyOn(WiFiUtils, 'getSecure2GHzWiFiNetworks').mockResolvedValue(['Willow Lane']);
  await press('button-smartenit-refresh');
  await untilRead(
    'Select your Wi-Fi network',
    "We'll use your secured Wi-Fi network to connect to VedidOrur charger later on.",
    'Willow Lane',
    "Your charger can only connect to password-protected, secure 2.4GHz networks. It can't connect to 5GHz networks.",
    'Refresh',
  );
  await pressText('Willow Lane');
  await untilRead('Enter your Wi-Fi details', 'Willow Lane', 'Password');
});

test('who can’t scan for networks learns why, and enters the details by hand', async () => {
  jest.spyOn(WiFiUtils, 'getCurrentWiFiSSID').mockRejectedValue(new WiFiError('WiFiOff'));
  const scan = jest.spyOn(WiFiUtils, 'getSecure2GHzWiFiNetworks');
  scan.mockResolvedValue([]);
  jest.spyOn(WiFiUtils, 'getLocationPermission').mockResolvedValue(true);
  jest.spyOn(WiFiUtils, 'enableAndroidWiFi').mockResolvedValue();
  await renderScreen('SmartenItSelectWiFi');
  await untilRead('No secured networks found');
  const alert = jest.spyOn(Alert, 'alert');
  scan.mockRejectedValueOnce(WiFiError.from({ code: 'couldNotScan' }));
  await press('button-smartenit-refresh');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual([
    'Wait before refreshing',
    "You've reached the refresh limit, please wait approximately 2 minutes before retrying",
  ]);
  scan.mockRejectedValueOnce(WiFiError.from({ code: 'couldNotEnableWifi' }));
  await press('button-smartenit-refresh');
  await untilRead(
    'Scanning for networks has failed',
    'Your phone’s Wi-Fi is off. Turn it on, then try again.',
  );
  await pressText(/details manually/);
  await untilRead('Enter your Wi-Fi details', 'Network name', 'Password');
  await type('input-networkName-input', ' ');
  expect(screen.getByText('A network name must be provided')).toBeOnTheScreen();
  await type('input-password-input', ' ');
  await untilRead('Incorrect password. Passwords are case sensitive');
});

test('a password that was tried leads on to the charger', async () => {
  let finish = (_: boolean) => {};
  const tried = new Promise<boolean>((resolve) => {
    finish = resolve;
  });
  jest.spyOn(WiFiUtils, 'checkPassphrase').mockReturnValue(tried);
  await renderScreen('SmartenItPasswordEntry', { selectedNetwork: 'Home' });
  await type('input-password-input', 'under-the-willow');
  await press('button-smartenit-next');
  await untilRead(
    'Nearly there!',
    'Please wait while we validate your Wi-Fi network. This may take a few seconds.',
  );
  await act(async () => finish(true));
  await untilRead(
    'Wi-Fi validated!',
    "Tap 'Continue' to start pairing VedidOrur charger to your Wi-Fi network.",
  );
  await pressText('Continue');
  await untilScene('SmartenItPairing');
  await press('button-smartenit-pair');
  await waitFor(() => expect(mockPair).toHaveBeenCalledWith('Home', 'under-the-willow'));
  await untilScene('ConfirmChargerDetails');
});

test.each([
  [
    'ConnectingToCharger',
    'Nearly there!',
    "We're connecting to your VedidOrur charger. This will take about 1 minute.",
  ],
  [
    'ConfiguringCharger',
    'Nearly there!',
    "We're setting up your VedidOrur charger. This will take about 1 minute.",
  ],
  [
    'FindingOnSystem',
    'Finding charger on system...',
    "We're looking up your charger. This will take about 1 minute.",
  ],
])('while the app is %s, it says "%s"', async (state, ...texts) => {
  mockState = state;
  await openPairing();
  await untilRead(...texts);
});

test('a charger that is on the Wi-Fi already is only looked up again', async () => {
  await openPairing();
  await untilRead(
    'Put SmartenIt in pairing mode',
    'Power on your VedidOrur and press the SET button 9 times consecutively.',
    "Then, tap 'Continue'",
    'Please refrain from pressing the SET button more than 9 times consecutively. Insert a pause of 3 seconds if you need to try again.',
  );
  await control('next', { path: '/EVSEs/import', status: 500 });
  await press('button-smartenit-pair');
  expect(await screen.findByText(/went wrong/)).toBeOnTheScreen();
  await press('button-smartenit-pair');
  await untilScene('ConfirmChargerDetails');
  expect(serialOfCharger()).toBe('SE432AE');
  expect(mockPair).toHaveBeenCalledTimes(1);
});

/** Presses the button, and opens another screen before the charger is on the Wi-Fi. */
async function pairAndLeave() {
  let goOn = () => {};
  const waited = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  await openPairing();
  mockPair.mockImplementation(() => waited.then(joinWiFi));
  await press('button-smartenit-pair');
  await act(async () => push('Notifications'));
  await act(async () => goOn());
}

test('who comes back to a charger that only the server doesn’t know yet needn’t pair it again', async () => {
  await control('next', { path: '/EVSEs/import', status: 500 });
  await pairAndLeave();
  await until(() => store.getState().evses.error !== null);
  await act(async () => pop());
  await press('button-smartenit-pair');
  await untilScene('ConfirmChargerDetails');
  expect(mockPair).toHaveBeenCalledTimes(1);
});

test('who is led away while it pairs gets the charger all the same', async () => {
  await pairAndLeave();
  expect(await screen.findByText(/Home charger added/)).toBeOnTheScreen();
  expect(serialOfCharger()).toBe('SE432AE');
  expect(getCurrentScene()).toBe('Notifications');
});

test.each([
  ['couldNotEnableWifi', 'Your phone’s Wi-Fi is off. Turn it on, then try again.'],
  [
    'timeoutOccurred',
    'Your phone didn’t join the network in time. Check the password and try again, and allow it when your phone asks.',
  ],
  [
    'didNotFindNetwork',
    'Please check the spelling and whether you are using a password protected 2.4GHz network.',
  ],
])('who can’t join the Wi-Fi because of "%s" learns why', async (code, reason) => {
  jest.spyOn(WiFiUtils, 'checkPassphrase').mockRejectedValue(WiFiError.from({ code }));
  await renderScreen('SmartenItPasswordEntry', { selectedNetwork: 'Home' });
  await type('input-password-input', 'under-the-willow');
  await press('button-smartenit-next');
  await untilRead(reason, 'Try again', 'Help');
  await pressText('Help');
  await untilRead(
    'Password problem?',
    'Please check that you chose the right network and that your password has no errors. Passwords are case sensitive.',
  );
});
