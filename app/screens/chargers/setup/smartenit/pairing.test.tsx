/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen } from '@testing-library/react-native';
import { getCurrentScene, push } from '#/navigation/navigationService';
import { getEVSE } from '#/redux/evses/slice';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { press } from '../../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../../jest/render';
import { control } from '../../../../../jest/session';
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
  await renderScreen('SmartenItPairing', { ssid: 'Home', password: 'under-the-willow' });
});

test('a charger that is on the Wi-Fi already is only looked up again', async () => {
  await control('next', { path: '/EVSEs/import', status: 500 });
  await press('button-smartenit-pair');
  expect(await screen.findByText(/went wrong/)).toBeOnTheScreen();
  await press('button-smartenit-pair');
  await untilScene('ConfirmChargerDetails');
  expect(serialOfCharger()).toBe('SE432AE');
  expect(mockPair).toHaveBeenCalledTimes(1);
});

test('who is led away while it pairs gets the charger all the same', async () => {
  let goOn = () => {};
  const waited = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  mockPair.mockImplementation(() => waited.then(joinWiFi));
  await press('button-smartenit-pair');
  await act(async () => push('Notifications'));
  await act(async () => goOn());
  expect(await screen.findByText(/Home charger added/)).toBeOnTheScreen();
  expect(serialOfCharger()).toBe('SE432AE');
  expect(getCurrentScene()).toBe('Notifications');
});
