/** @jest-environment <rootDir>/jest/withBackend.js */
import { waitFor } from '@testing-library/react-native';
import { openSession, renderHookInApp } from '../jest/render';
import { control, holdAnswer, signIn, until, watchCalls } from '../jest/session';
import {
  getChargingSettingsRequest,
  updateChargingSettingsRequest,
} from './redux/chargingSettings/slice';
import { areEVSEsKnown, getEVSEsRequest, updateChargerLockRequest } from './redux/evses/slice';
import { selectors } from './redux/selectors';
import { getSmartScheduleRequest, updateSmartScheduleRequest } from './redux/smartSchedule/slice';
import { store } from './redux/store';
import { getUserProfileRequest, patchUserProfileRequest } from './redux/userProfile/slice';
import { usePatchUser, useUserQuery } from './screens/account/queries';
import { useFetchAddress, useUpdateAddress } from './screens/addresses/queries';
import { useChargeSettingsQuery, usePatchChargeSettingsQuery } from './screens/chargeLimit/queries';
import { useGetSolarSettings } from './screens/energy/queries';
import { usePatchSolarSettings } from './screens/energy/solar/queries';
import { useGetNotificationSettings, useSwitchGroup } from './screens/notifications/pushGroups';
import { queryClient } from './utils/queryClient';
import { clientV1 } from './utils/rest/client';

const ANNAS_CAR = 11;
const state = () => store.getState();
const callbacks = { onSuccess: () => {}, onError: () => {} };

// Takes off the spies of a test, so that the next one does not count its requests.
afterEach(() => jest.restoreAllMocks());

beforeEach(async () => {
  // The reset comes before the session opens, so that the session loads the data as reset.
  await control('reset');
  await openSession('anna');
  await until(() => areEVSEsKnown(state()));
});

// Each row loads a part of the store from `path` and changes it while that load is under way.
// `changed` is what `read` returns afterwards, which may differ in form from what is sent: the
// threshold goes out as '22' and is read as 22.
test.each([
  {
    domain: 'charging settings',
    path: `/devices/${ANNAS_CAR}/`,
    load: getChargingSettingsRequest({ carId: ANNAS_CAR }),
    change: updateChargingSettingsRequest({ chargingSettings: { price_threshold: '22' } }),
    read: () => selectors.getPriceThreshold(state()),
    changed: 22,
  },
  {
    domain: 'schedule',
    path: `/devices/${ANNAS_CAR}/smart-schedule/`,
    load: getSmartScheduleRequest(),
    change: updateSmartScheduleRequest({
      getGroups: () => [{ days: ['MON'], ready_by_time: '05:15', keep_battery_warm: false }],
      options: {},
    }),
    read: () => selectors.getScheduleGroupWithMonday(state())?.ready_by_time,
    changed: '05:15',
  },
  {
    domain: 'profile',
    path: '/users/userprofile/',
    load: getUserProfileRequest(),
    change: patchUserProfileRequest({ profile: { pending_deletion: true } }),
    read: () => selectors.getUserPendingDeletion(state()),
    changed: true,
  },
  {
    domain: 'chargers',
    path: '/EVSEs/',
    load: getEVSEsRequest(),
    change: updateChargerLockRequest({ lockMode: 'LOCKED' }),
    read: () => selectors.getChargerLockMode(state()),
    changed: 'LOCKED',
  },
])('a late answer leaves a change of the $domain alone', async (row) => {
  const { path, load, change, read, changed } = row;
  // The hold has to be in place before the load is dispatched, or the answer could slip through.
  const { isHeld, release } = holdAnswer(path);
  const untilAnswered = watchCalls();
  store.dispatch(load);
  // The change may start only when the load is known to be waiting. Otherwise the answer would not
  // be late and the test would prove nothing.
  await until(isHeld);
  store.dispatch(change);
  await until(() => read() === changed);
  release();
  // Without this wait the check could run before the late answer has reached the store, and pass
  // whatever that answer does.
  await untilAnswered();
  expect(read()).toBe(changed);
});

/** What a screen reads of a query, and how its user changes that. */
type Use = () => { data: unknown; change: () => void };

/**
 * The query gives the limit as `max_charge_percent`, while the change takes it as
 * `maxChargePercent`.
 */
const useLimit: Use = () => {
  const { data } = useChargeSettingsQuery({ vehicleId: ANNAS_CAR, isDemoMode: false });
  const { mutate } = usePatchChargeSettingsQuery(callbacks);
  return {
    data: data?.max_charge_percent,
    change: () => mutate({ maxChargePercent: 70, vehicleId: ANNAS_CAR }),
  };
};
const useSolar: Use = () => {
  const { mutate } = usePatchSolarSettings(callbacks);
  const { data } = useGetSolarSettings();
  return { data: data?.use_solar, change: () => mutate({ use_solar: false }) };
};
/**
 * The server's list becomes a yes or no for one group. Before the list has loaded this is
 * undefined, not false, so the test can tell a missing answer from a group that is off.
 */
const useGroups: Use = () => {
  const { mutate } = useSwitchGroup();
  const { data } = useGetNotificationSettings();
  return {
    data: data?.includes('charging_issues'),
    change: () => mutate({ group: 'charging_issues', isOn: false }),
  };
};
const useTariff: Use = () => {
  const { mutate } = usePatchUser();
  return {
    data: useUserQuery().data?.tariff_data?.id,
    change: () => mutate({ tariff_id: 'tariff-flat' }),
  };
};
const useAddress: Use = () => {
  const { updateAddress } = useUpdateAddress({ setError: () => {}, onSaved: () => {} });
  const { address } = useFetchAddress();
  // An address without a city counts as not loaded, in line with the undefined of the other hooks.
  return {
    data: address.city || undefined,
    change: () =>
      updateAddress({
        address: {
          ...address,
          address1: '1 Elm Road',
          city: 'Derby',
          countryCode: 'GB',
          postalCode: 'DE1 1AA',
        },
        place: {},
      }),
  };
};

// Rows without `isReload` hold the answer to the very first load, so the change is made before any
// data is there. Rows with it let the first load finish and hold a later refetch, so the change is
// made to data already shown.
test.each([
  { what: 'charge limit', path: `/devices/${ANNAS_CAR}/`, use: useLimit, changed: 70 },
  { what: 'tariff', path: '/users/userprofile/', use: useTariff, changed: 'tariff-flat' },
  { what: 'address', path: '/users/address/', use: useAddress, changed: 'Derby' },
  {
    what: 'solar charging',
    path: '/solar/',
    use: useSolar,
    changed: false,
    isReload: true,
    user: 'gil' as const,
  },
  {
    what: 'notifications',
    path: '/users/notification-prefs/',
    use: useGroups,
    changed: false,
    isReload: true,
  },
])('a late answer leaves a change of the $what alone', async (row) => {
  const { path, use, changed, isReload, user = 'anna' } = row;
  await signIn(user);
  // With answers still in the cache, the hook could render without a request, and there would be
  // nothing to hold.
  queryClient.clear();
  // A first load is sent as soon as the hook renders, so its hold must come before that. For a
  // reload it must come after the data has arrived, or it would catch the first load instead.
  const first = isReload ? undefined : holdAnswer(path);
  const { result } = await renderHookInApp(use);
  if (isReload) await waitFor(() => expect(result.current.data).toBeDefined());
  const { isHeld, release } = first ?? holdAnswer(path);
  const untilAnswered = watchCalls();
  // The promise is left alone on purpose: it settles only after the held answer, which is released
  // further down, so awaiting it here would never end.
  if (isReload) queryClient.refetchQueries();
  await until(isHeld);
  result.current.change();
  await waitFor(() => expect(result.current.data).toBe(changed));
  release();
  await untilAnswered();
  // A change may set off refetches of its own. The value has to outlast these too, not only the
  // late answer.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(result.current.data).toBe(changed);
});

// `values` holds what `read` gives after choosing true and after choosing false, in this order.
test.each([
  {
    choice: 'a switch',
    path: `/devices/${ANNAS_CAR}/`,
    choose: (isOn: boolean, onSuccess: () => void) =>
      updateChargingSettingsRequest({
        chargingSettings: { trickle_charge_enabled: isOn },
        onSuccess,
      }),
    read: selectors.isTrickleChargeEnabled,
    values: [true, false],
  },
  {
    choice: 'the lock',
    path: '/EVSEs/evse-1/',
    choose: (isOn: boolean, onSuccess: () => void) =>
      updateChargerLockRequest({ lockMode: isOn ? 'SMART' : 'UNLOCKED', onSuccess }),
    read: selectors.getChargerLockMode,
    values: ['SMART', 'UNLOCKED'],
  },
])('$choice that is pressed again while it is being saved ends as pressed last', async (row) => {
  const { path, choose, read, values } = row;
  // Only the saving request is held; loads from the same path go through.
  const { isHeld, release } = holdAnswer(path, 'PATCH');
  const untilAnswered = watchCalls();
  const onSuccess = jest.fn();
  store.dispatch(choose(true, onSuccess));
  // There is no wait before this check: the store must show the choice at once, while the request
  // is still on its way.
  expect(read(state())).toBe(values[0]);
  await until(isHeld);
  // Three more presses follow while the first is being saved: off, on, off. Only the last one
  // should count.
  for (const isOn of [false, true, false]) store.dispatch(choose(isOn, onSuccess));
  expect(read(state())).toBe(values[1]);
  release();
  await untilAnswered();
  expect(read(state())).toBe(values[1]);
  // All four presses carry the callback, yet it runs once, when the saving as a whole is done.
  expect(onSuccess).toHaveBeenCalledTimes(1);
  const patches = jest
    .mocked(clientV1.request)
    .mock.calls.filter(([{ url, method }]) => url === path && method === 'PATCH');
  // Four presses make two requests: the one that was held, and a single one for the three presses
  // made meanwhile.
  expect(patches).toHaveLength(2);
});

test('a solar mode that is taken back while it is being saved stays as it was', async () => {
  await signIn('gil');
  queryClient.clear();
  const onSuccess = jest.fn();
  // Both hooks run in one component, so `unsaved` and `stored` always come from the same render.
  const { result } = await renderHookInApp(() => ({
    ...usePatchSolarSettings({ onSuccess, onError: () => {} }),
    stored: useGetSolarSettings().data,
  }));
  await waitFor(() => expect(result.current.stored).toBeDefined());
  // The path contains the id of the stored settings, so the hold can be set up only after they
  // have loaded.
  const { isHeld, release } = holdAnswer(`/solar/${result.current.stored?.id}/`, 'PATCH');
  result.current.mutate({ solar_only_enabled: true });
  await until(isHeld);
  result.current.mutate({ solar_only_enabled: false });
  // The second change has to be waiting behind the first before the answer is released, or the two
  // would simply be saved one after the other.
  await waitFor(() => expect(result.current.unsaved.at(-1)).toEqual({ solar_only_enabled: false }));
  release();
  // The list is empty only when neither change is waiting any more, so what is stored now is the
  // final state.
  await waitFor(() => expect(result.current.unsaved).toEqual([]));
  expect(result.current.stored?.solar_only_enabled).toBe(false);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});
