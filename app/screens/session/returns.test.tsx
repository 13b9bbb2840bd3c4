/** @jest-environment <rootDir>/jest/withBackend.js */
import NetInfo from '@react-native-community/netinfo';
import { act } from '@testing-library/react-native';
import { useDemoMode } from '#/demo/useDemoMode';
import { moment } from '#/i18n/dates';
import { carSelector, getSelectedCarById } from '#/redux/carsById/slice';
import { updateChargingSettingsRequest } from '#/redux/chargingSettings/slice';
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
import { clientV1, patch } from '#/utils/rest/client';
import { reopenApp } from '../../../jest/appState';
import { MINUTE, passTime } from '../../../jest/clock';
import { openSession, renderHookInApp } from '../../../jest/render';
import { control, until, watchCalls } from '../../../jest/session';
import { useFreshDemo, useLateWork, useNetInfoSubscription, useReturnToApp } from './hooks';

jest.mock('#/config/constants', () => ({
  ...jest.requireActual('#/config/constants'),
  LOOK_PAUSE: 100,
}));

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
    useLateWork();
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
  const changes = { price_threshold: '20', dynamic_charging_enabled: false };
  await patch({ endpoint: `/devices/${next}/`, body: changes });
  await comeBack(5 * MINUTE);
  await until(() => getUserTimezoneName(state()) === 'Asia/Tokyo');
  await until(() => selectors.getChargerLockMode(state()) === 'SMART');
  await until(() => selectors.getPriceThreshold(state()) === 20);
  expect(carSelector(state())?.id).toBe(next);
});

test('after a moment the car’s state is asked for, and what has failed before', async () => {
  await control('next', { path: '/EVSEs', status: 500 });
  store.dispatch(getEVSEsRequest());
  await until(() => state().evses.error !== null);
  const car = `/devices/${getSelectedCarById(state())}`;
  const untilAnswered = watchCalls();
  await reopenApp(5);
  await untilAnswered();
  const asked = jest.mocked(clientV1.request).mock.calls.map(([{ url }]) => url);
  expect(asked).toEqual([`${car}/dashboard/`, `${car}/smart-schedule/`, '/EVSEs/']);
});

test('what there is on the market loads again only after a failure', () => {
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

test('what the server has done after its gateway gave up shows at last', async () => {
  const isOn = () => state().chargingSettings.settings?.dynamic_charging_enabled;
  await until(() => isOn() === true);
  const late = { status: 504, work_after_ms: 250 };
  await control('next', {
    path: `/devices/${getSelectedCarById(state())}`,
    method: 'PATCH',
    ...late,
  });
  const chargingSettings = { dynamic_charging_enabled: false };
  const onError = jest.fn(isOn);
  store.dispatch(updateChargingSettingsRequest({ chargingSettings, onError }));
  await until(() => isOn() === false);
  expect(onError).toHaveReturnedWith(true);
});
