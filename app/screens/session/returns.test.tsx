/** @jest-environment <rootDir>/jest/withBackend.js */
import NetInfo from '@react-native-community/netinfo';
import { act, screen } from '@testing-library/react-native';
import { API_CONFIG } from '#/config/apiConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import { moment } from '#/i18n/dates';
import { carSelector, getSelectedCarById } from '#/redux/carsById/slice';
import {
  chargingSettingsClearError,
  getChargingSettingsRequest,
} from '#/redux/chargingSettings/slice';
import {
  areEVSEsKnown,
  getEVSEMakesFailure,
  getEVSEMakesRequest,
  getEVSEsRequest,
} from '#/redux/evses/slice';
import { selectors } from '#/redux/selectors';
import { getSessionRequests } from '#/redux/sessionData';
import { store } from '#/redux/store';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { clientV1, patch, post } from '#/utils/rest/client';
import { reopenApp } from '../../../jest/appState';
import { MINUTE, passTime } from '../../../jest/clock';
import { openSession, renderHookInApp, renderScreen } from '../../../jest/render';
import { control, until, watchCalls } from '../../../jest/session';
import { useFreshDemo, useNetInfoSubscription, useReturnToApp } from './hooks';

const state = () => store.getState();

const setNetwork = (isInternetReachable: boolean | null) =>
  act(async () => {
    for (const [listener] of jest.mocked(NetInfo.addEventListener).mock.calls) {
      listener({ isInternetReachable, type: 'wifi' } as never);
    }
  });

async function leaveGarage(seconds: number) {
  await setNetwork(false);
  await setNetwork(null);
  passTime(seconds);
  await setNetwork(true);
}

beforeEach(async () => {
  await control('reset');
  await openSession('ben');
  await until(() => areEVSEsKnown(state()));
  await renderHookInApp(() => {
    useNetInfoSubscription();
    useReturnToApp();
    useFreshDemo();
  });
});

test.each([
  ['app', reopenApp],
  ['network', leaveGarage],
])('what has changed elsewhere shows when the %s returns', async (_, comeBack) => {
  const current = getSelectedCarById(state());
  const next = state().carsById.cars?.find(({ id }) => id !== current)?.id;
  await control(`car/${current}`, { removed: true });
  await control('charger/evse-2', { lock_mode: 'SMART' });
  await control('user/ben', { timezone_name: 'Asia/Tokyo' });
  const changes = { max_charge_percent: 57, dynamic_charging_enabled: false };
  await patch({ endpoint: `/devices/${next}/`, body: changes });
  await comeBack(5 * MINUTE);
  await until(() => getUserTimezoneName(state()) === 'Asia/Tokyo');
  await until(() => selectors.getChargerLockMode(state()) === 'SMART');
  await until(() => state().chargingSettings.settings?.max_charge_percent === 57);
  expect(carSelector(state())?.id).toBe(next);
});

const listCalls = () => jest.mocked(clientV1.request).mock.calls.map(([{ url }]) => url);

test('after a moment the car’s state is asked for, and what has failed, whatever message was closed', async () => {
  const carId = getSelectedCarById(state());
  const car = `/devices/${carId}`;
  for (const path of ['/EVSEs', car]) await control('next', { path, status: 500 });
  store.dispatch(getEVSEsRequest());
  store.dispatch(getChargingSettingsRequest({ carId }));
  await until(() => Boolean(state().evses.error && state().chargingSettings.error));
  store.dispatch(chargingSettingsClearError());
  const untilAnswered = watchCalls();
  await reopenApp(5);
  await untilAnswered();
  expect(listCalls()).toEqual([
    `${car}/dashboard/`,
    `${car}/smart-schedule/`,
    `${car}/`,
    '/EVSEs/',
  ]);
});

test('quick glances elsewhere on a slow network ask for nothing a second time', async () => {
  await control('next', { path: '/', delay_ms: 300, times: 50 });
  const untilAnswered = watchCalls();
  await reopenApp(60 * MINUTE);
  const { length } = listCalls();
  for (let glance = 0; glance < 3; glance += 1) await reopenApp(5);
  expect(listCalls()).toHaveLength(length);
  await untilAnswered();
});

test('solar panels of which another phone has told aren’t asked for any more', async () => {
  await renderScreen('SolarSetup');
  await screen.findByTestId('solar-set-up');
  await post({ endpoint: API_CONFIG.SOLAR_SETTINGS_ENDPOINT, body: { capacity: 4 } });
  await reopenApp(5 * MINUTE);
  expect(await screen.findByTestId('array-size')).toBeOnTheScreen();
});

test('what there is on the market loads again only after a failure', async () => {
  store.dispatch(getEVSEMakesRequest());
  await until(() => state().evses.makesRequest.success);
  expect(getSessionRequests(state(), false)).not.toContainEqual(getEVSEMakesRequest());
  store.dispatch(getEVSEMakesFailure({ error: { message: 'lost' } }));
  expect(getSessionRequests(state(), true)).toContainEqual(getEVSEMakesRequest());
});

test('the demo, left open for days, is ready tomorrow again', async () => {
  const { result } = await renderHookInApp(useDemoMode);
  await act(async () => result.current.setupDemoData());
  const inDays = (days: number) => moment().add(days, 'days').format('YYYY-MM-DDT07:00');
  const getNext = () => selectors.getNextReadyByTime(state())?.slice(0, 16);
  expect(getNext()).toBe(inDays(1));
  await reopenApp(3 * 24 * 60 * MINUTE);
  expect(getNext()).toBe(inDays(1));
  await act(async () => result.current.closeDemo());
});
