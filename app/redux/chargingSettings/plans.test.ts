/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, waitFor } from '@testing-library/react-native';
import { store } from '#/redux/store';
import { useChargeSettingsQuery, usePatchChargeSettingsQuery } from '#/screens/chargeLimit/queries';
import { isSmartChargingDue, setSmartChargingDue } from '#/utils/devicePreferences';
import { refetchShown } from '#/utils/queryClient';
import { clientV1 } from '#/utils/rest/client';
import { renderHookInApp } from '../../../jest/render';
import { control, holdAnswer, signIn, until, watchCalls } from '../../../jest/session';
import { carsByIdSelect } from '../carsById/slice';
import { oauthLogout } from '../oauth/slice';
import { getUnsaved, isSaving } from '../saving';
import { getSmartScheduleRequest, updateSmartScheduleRequest } from '../smartSchedule/slice';
import { getChargingSettingsData, patchChargingSettings } from './requests';
import { getChargingSettingsRequest, updateChargingSettingsRequest } from './slice';

const state = () => store.getState();
const isQuiet = () => !state().chargingSettings.fetching && !state().smartSchedule.fetching;

beforeEach(async () => {
  await control('reset');
  await signIn('ben');
  store.dispatch(carsByIdSelect({ carId: 21 }));
  await until(() => state().smartSchedule.success && isQuiet());
});

afterEach(async () => {
  jest.restoreAllMocks();
  store.dispatch(oauthLogout());
  await until(() => state().carsById.selectedCarById === undefined);
});

test.each([
  ['is answered', {}, 'onSuccess'],
  ['loses its answer', { lost: true }, 'onError'],
] as const)(
  'a change that %s after another car was chosen leaves that car’s data alone',
  async (_, fault, end) => {
    await control('next', { path: '/devices/21', method: 'PATCH', delay_ms: 100, ...fault });
    const untilAnswered = watchCalls();
    const ended = jest.fn();
    const chargingSettings = { max_charge_percent: 55 };
    store.dispatch(updateChargingSettingsRequest({ chargingSettings, [end]: ended }));
    store.dispatch(carsByIdSelect({ carId: 22 }));
    await until(() => ended.mock.calls.length > 0);
    await untilAnswered();
    expect(state().statusByCarId[22]).toBeDefined();
    expect(state().chargingSettings.settings?.max_charge_percent).not.toBe(55);
  },
);

test('smart charging that was turned off although the answer is lost is off everywhere, for good', async () => {
  await setSmartChargingDue();
  const isOn = () => [
    state().chargingSettings.settings?.dynamic_charging_enabled,
    state().statusByCarId[21]?.smart_charge_enabled,
  ];
  await until(() => isOn().every((value) => value === true));
  await control('next', { path: '/devices/21', method: 'PATCH', lost: true });
  const untilAnswered = watchCalls();
  store.dispatch(
    updateChargingSettingsRequest({ chargingSettings: { dynamic_charging_enabled: false } }),
  );
  await untilAnswered();
  expect(isOn()).toEqual([false, false]);
  expect(await isSmartChargingDue()).toBe(false);
});

test('a plan that is saved or arrives for the last car doesn’t become the new car’s', async () => {
  const everyDay = { ready_by_time: '04:30', keep_battery_warm: false };
  const days = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'] as const;
  const times = () =>
    state().smartSchedule.schedule?.schedule_groups.map((one) => one.ready_by_time);
  const onSuccess = jest.fn();
  const { isHeld, release } = holdAnswer('/devices/21/smart-schedule/', 'PATCH');
  store.dispatch(
    updateSmartScheduleRequest({
      getGroups: () => [{ days: [...days], ...everyDay }],
      options: { onSuccess },
    }),
  );
  await until(isHeld);
  store.dispatch(carsByIdSelect({ carId: 22 }));
  await until(() => Boolean(times()) && isQuiet());
  release();
  await until(() => onSuccess.mock.calls.length > 0);
  expect(times()).not.toContain('04:30');

  store.dispatch(carsByIdSelect({ carId: 21 }));
  await until(() => times()?.[0] === '04:30' && isQuiet());
  await control('next', { path: '/devices/21/smart-schedule', delay_ms: 200 });
  const untilAnswered = watchCalls();
  store.dispatch(getSmartScheduleRequest());
  store.dispatch(carsByIdSelect({ carId: 22 }));
  await untilAnswered();
  expect(times()).not.toContain('04:30');
});

test('a new car whose plan and settings can’t be loaded doesn’t show the last car’s', async () => {
  await control('next', { path: '/devices/22', status: 500, times: 3 });
  store.dispatch(carsByIdSelect({ carId: 22 }));
  await until(() => state().chargingSettings.error !== null && isQuiet());
  expect(state().chargingSettings.settings).toBeUndefined();
  expect(state().smartSchedule.schedule).toBeNull();
});

test('a refused change keeps the settings and tells the caller', async () => {
  const before = state().chargingSettings.settings;
  await control('next', { path: '/devices/21', method: 'PATCH', status: 500 });
  const onError = jest.fn(() => state().chargingSettings.error);
  store.dispatch(
    updateChargingSettingsRequest({ chargingSettings: { max_charge_percent: 55 }, onError }),
  );
  await until(() => onError.mock.calls.length > 0);
  expect(onError).toHaveReturnedWith(expect.objectContaining({ status: 500 }));
  expect(state().chargingSettings).toMatchObject({ settings: before, success: false });
});

test('changes that come at once are saved one after the other, each for the car it was meant for', async () => {
  const { trickle_charge_enabled, only_charge_off_peak } = state().chargingSettings.settings ?? {};
  const ended: string[] = [];
  const change = (name: string, chargingSettings: object) =>
    store.dispatch(
      updateChargingSettingsRequest({
        chargingSettings,
        onSuccess: () => ended.push(`${name} saved`),
        onError: () => ended.push(`${name} refused`),
      }),
    );
  await control('next', { path: '/devices/21', method: 'PATCH', delay_ms: 100 });
  await control('next', { path: '/devices/21', method: 'PATCH', status: 500 });
  change('trickle', { trickle_charge_enabled: !trickle_charge_enabled });
  change('off-peak', { only_charge_off_peak: !only_charge_off_peak });
  change('limit', { max_charge_percent: 65 });
  expect(isSaving(updateChargingSettingsRequest)(state())).toBe(true);
  store.dispatch(carsByIdSelect({ carId: 22 }));
  expect(getUnsaved(updateChargingSettingsRequest)(state())).toEqual({});
  change('next limit', { max_charge_percent: 70 });
  await until(() => !isSaving(updateChargingSettingsRequest)(state()));
  expect(ended).toEqual(['trickle saved', 'off-peak refused', 'limit saved', 'next limit saved']);
  expect((await getChargingSettingsData(22)).data).toMatchObject({ max_charge_percent: 70 });
  const { data } = await getChargingSettingsData(21);
  expect(data).toMatchObject({
    trickle_charge_enabled: !trickle_charge_enabled,
    only_charge_off_peak,
    max_charge_percent: 65,
  });
});

test('what the store and a query have changed shows in both, for the current car alone', async () => {
  const { result } = await renderHookInApp(() => ({
    limit: useChargeSettingsQuery({ vehicleId: 21, isDemoMode: false }).data?.max_charge_percent,
    change: usePatchChargeSettingsQuery({ onSuccess: () => {}, onError: () => {} }).mutateAsync,
  }));
  const stored = () => state().chargingSettings.settings?.max_charge_percent;
  await waitFor(() => expect(result.current.limit).toBeDefined());
  await act(async () => {
    store.dispatch(updateChargingSettingsRequest({ chargingSettings: { max_charge_percent: 72 } }));
  });
  await waitFor(() => expect(result.current.limit).toBe(72));
  await act(() => result.current.change({ vehicleId: 21, maxChargePercent: 61 }));
  expect(stored()).toBe(61);
  await act(() => result.current.change({ vehicleId: 22, maxChargePercent: 55 }));
  expect(stored()).toBe(61);
});

const useLimit = () =>
  useChargeSettingsQuery({ vehicleId: 21, isDemoMode: false }).data?.max_charge_percent;

test('the store and the screens ask for a car’s settings once', async () => {
  const { result } = await renderHookInApp(useLimit);
  await waitFor(() => expect(result.current).toBeDefined());
  const untilAnswered = watchCalls();
  const count = () =>
    jest
      .mocked(clientV1.request)
      .mock.calls.filter(([{ url, method }]) => url === '/devices/21/' && method === 'GET').length;
  await renderHookInApp(useLimit);
  await untilAnswered();
  expect(count()).toBe(0);
  await act(async () => {
    store.dispatch(getChargingSettingsRequest({ carId: 21 }));
    refetchShown();
  });
  await untilAnswered();
  expect(count()).toBe(1);
});

test('a load that is asked for anew brings no answer that was on its way before', async () => {
  const { result } = await renderHookInApp(useLimit);
  await waitFor(() => expect(result.current).toBeDefined());
  const { isHeld, release } = holdAnswer('/devices/21/');
  const untilAnswered = watchCalls();
  store.dispatch(getChargingSettingsRequest({ carId: 21 }));
  await until(isHeld);
  await patchChargingSettings(21, { max_charge_percent: 58 });
  const stored = () => state().chargingSettings.settings?.max_charge_percent;
  await act(async () => store.dispatch(getChargingSettingsRequest({ carId: 21 })));
  await until(() => stored() === 58);
  await act(async () => release());
  await untilAnswered();
  expect([stored(), result.current]).toEqual([58, 58]);
});
