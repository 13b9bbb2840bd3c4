/** @jest-environment <rootDir>/jest/withBackend.js */
import NetInfo from '@react-native-community/netinfo';
import { act } from '@testing-library/react-native';
import { useDemoMode } from '#/demo/useDemoMode';
import { moment } from '#/i18n/dates';
import { carSelector, getSelectedCarById } from '#/redux/carsById/slice';
import { areEVSEsKnown, getEVSEMakesFailure, getEVSEMakesRequest } from '#/redux/evses/slice';
import { selectors } from '#/redux/selectors';
import { getSessionRequests } from '#/redux/sessionData';
import { store } from '#/redux/store';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { patch } from '#/utils/rest/client';
import { changeAppState } from '../../../jest/appState';
import { openSession, renderHookInApp } from '../../../jest/render';
import { control, until } from '../../../jest/session';
import { useFreshDemo, useNetInfoSubscription, useReturnToApp } from './hooks';

const state = () => store.getState();

const setNetwork = (isInternetReachable: boolean | null) =>
  act(async () => {
    for (const [listener] of jest.mocked(NetInfo.addEventListener).mock.calls) {
      listener({ isInternetReachable, type: 'wifi' } as never);
    }
  });

async function reopenApp() {
  await changeAppState('background');
  await changeAppState('active');
}

async function leaveGarage() {
  await setNetwork(false);
  await setNetwork(null);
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
  const changes = { price_threshold: '20', dynamic_charging_enabled: false };
  await patch({ endpoint: `/devices/${next}/`, body: changes });
  await comeBack();
  await until(() => getUserTimezoneName(state()) === 'Asia/Tokyo');
  await until(() => selectors.getChargerLockMode(state()) === 'SMART');
  await until(() => selectors.getPriceThreshold(state()) === 20);
  expect(carSelector(state())?.id).toBe(next);
});

test('what there is on the market loads again only after a failure', () => {
  expect(getSessionRequests(state())).not.toContainEqual(getEVSEMakesRequest());
  store.dispatch(getEVSEMakesFailure({ error: { message: 'lost' } }));
  expect(getSessionRequests(state())).toContainEqual(getEVSEMakesRequest());
});

test('the demo, left open for days, is ready tomorrow again', async () => {
  const { result } = await renderHookInApp(useDemoMode);
  await act(async () => result.current.setupDemoData());
  const inDays = (days: number) => moment().add(days, 'days').format('YYYY-MM-DDT07:00');
  const getNext = () => selectors.getNextReadyByTime(state())?.slice(0, 16);
  expect(getNext()).toBe(inDays(1));
  const later = Date.now() + 3 * 24 * 3600 * 1000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  await reopenApp();
  expect(getNext()).toBe(inDays(1));
  clock.mockRestore();
  await act(async () => result.current.closeDemo());
});
