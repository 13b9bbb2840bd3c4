/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen, waitFor } from '@testing-library/react-native';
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
jest.mock('./useSmartenItConnection', () => ({
  useSmartenItConnection: () => ({
    connectionState: 'Idle',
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
  mockPair.mockReset().mockImplementation(joinWiFi);
});

const openPairing = () =>
  renderScreen('SmartenItPairing', { ssid: 'Home', password: 'under-the-willow' });

test('who changes the phone’s network in its settings finds the new one here', async () => {
  const readName = jest.spyOn(WiFiUtils, 'getCurrentWiFiSSID').mockResolvedValue('Home 5G');
  await renderScreen('SmartenItPasswordEntry', {});
  await screen.findByText('Home 5G');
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
  await screen.findByText('Install a 2.4 GHz range extender if necessary');
  await pressText('Contact Support');
  await untilOpened(/^mailto:support@.+=VedidOrur Charger Network not found/);
  await pressText('Got it');
  await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());

  jest.spyOn(WiFiUtils, 'getLocationPermission').mockResolvedValue(true);
  jest.spyOn(WiFiUtils, 'getSecure2GHzWiFiNetworks').mockResolvedValue(['Willow Lane']);
  await press('button-smartenit-refresh');
  expect(await screen.findByText('Willow Lane')).toBeOnTheScreen();
});

test('a charger that is on the Wi-Fi already is only looked up again', async () => {
  await openPairing();
  await untilRead(
    'Put SmartenIt in pairing mode',
    'Power on your VedidOrur and press the SET button 9 times consecutively.',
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
  ['couldNotEnableWifi', /Wi-\u2060Fi is off/],
  ['timeoutOccurred', /didn’t join the network in time/],
  ['didNotFindNetwork', /check the spelling/],
])('who can’t join the Wi-Fi because of "%s" learns why', async (code, reason) => {
  jest.spyOn(WiFiUtils, 'checkPassphrase').mockRejectedValue(WiFiError.from({ code }));
  await renderScreen('SmartenItPasswordEntry', { selectedNetwork: 'Home' });
  await type('input-password-input', 'under-the-willow');
  await press('button-smartenit-next');
  expect(await screen.findByText(reason)).toBeOnTheScreen();
  await pressText('Help');
  expect(await screen.findByText('Password problem?')).toBeOnTheScreen();
});
