/** @jest-environment <rootDir>/jest/withBackend.js */
import NetInfo from '@react-native-community/netinfo';
import { act } from '@testing-library/react-native';
import { useDemoMode } from '#/demo/useDemoMode';
import { moment } from '#/i18n/dates';
import { carSelector, getSelectedCarById } from '#/redux/carsById/slice';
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
