/** @jest-environment <rootDir>/jest/withBackend.js */
import { APP_CONFIG } from '#/config/appConfig';
import { store } from '#/redux/store';
import { queryClient } from '#/utils/queryClient';
import { clientV1 } from '#/utils/rest/client';
import { control, holdAnswer, signIn, until, watchCalls } from '../../../jest/session';
import { carsByIdRequest, carsByIdSelect } from '../carsById/slice';
import { oauthLogout } from '../oauth/slice';
import { isSaving } from '../saving';
import { executeUserProfilePatch } from '../userProfile/requests';
import { getUserProfileRequest } from '../userProfile/slice';
import { getChargingSettingsData, patchChargingSettings } from './requests';
import {
  endPriceLimitsRequest,
  getChargingSettingsRequest,
  updateChargingSettingsRequest,
} from './slice';

jest.mock('#/config/constants', () => ({
  ...jest.requireActual('#/config/constants'),
  RETRY_PAUSE: 1,
}));

const CARS = [21, 22];
const state = () => store.getState();
const readLimits = () =>
  Promise.all(CARS.map(async (id) => (await getChargingSettingsData(id)).data.price_threshold));

/** Loads the first car as a start does, and waits for all that follows. */
async function load() {
  queryClient.clear();
  const untilAnswered = watchCalls();
  store.dispatch(getChargingSettingsRequest({ carId: 21 }));
  store.dispatch(getUserProfileRequest());
  await untilAnswered();
  await until(() => !isSaving(endPriceLimitsRequest)(state()));
}

beforeEach(async () => {
  await control('reset');
  await signIn('ben');
  const untilAnswered = watchCalls();
  store.dispatch(getUserProfileRequest());
  store.dispatch(carsByIdRequest());
  await untilAnswered();
  store.dispatch(carsByIdSelect({ carId: 21 }));
  await untilAnswered();
});

afterEach(async () => {
  jest.restoreAllMocks();
  store.dispatch(oauthLogout());
  await until(() => state().carsById.selectedCarById === undefined);
});

test.each([
  ['a flat tariff hides', 'tariff-flat', {}, [null, null]],
  ['a tariff with two rates hides', 'tariff-dual', {}, [null, null]],
  ['the server may keep for the cheap hours', 'tariff-dual', { only_charge_off_peak: true }, 'all'],
  ['a tariff shows', 'tariff-night', {}, 'all'],
  ['an edition that only reads finds', 'tariff-flat', { isReadOnly: true }, 'all'],
])('a price limit that %s after a change elsewhere', async (_, tariff_id, facts, left) => {
  const { isReadOnly, ...settings } = { isReadOnly: false, ...facts };
  if (isReadOnly) jest.replaceProperty(APP_CONFIG, 'READ_ONLY', true);
  for (const id of CARS) await patchChargingSettings(id, { price_threshold: '15', ...settings });
  await executeUserProfilePatch({ tariff_id });
  await load();
  expect(await readLimits()).toEqual(left === 'all' ? ['15', '15'] : left);
});

test('a limit that the user sets while the old ones end is kept', async () => {
  const { isHeld, release } = holdAnswer('/devices/21/', 'PATCH');
  store.dispatch(endPriceLimitsRequest({ carIds: CARS }));
  await until(isHeld);
  store.dispatch(carsByIdSelect({ carId: 22 }));
  store.dispatch(updateChargingSettingsRequest({ chargingSettings: { price_threshold: '15' } }));
  release();
  await until(() => !isSaving(endPriceLimitsRequest, updateChargingSettingsRequest)(state()));
  expect(await readLimits()).toEqual([null, '15']);
});

test('a server that refuses the end is asked twice, and the other car’s limit goes', async () => {
  for (const id of CARS) await patchChargingSettings(id, { price_threshold: '15' });
  await control('next', { path: '/devices/21', method: 'PATCH', status: 500, times: 9 });
  await load();
  expect(await readLimits()).toEqual(['15', null]);
  const calls = jest.mocked(clientV1.request).mock.calls.map(([config]) => config);
  const ends = calls.filter(({ method, url }) => method === 'PATCH' && url === '/devices/21/');
  // One has set the limit.
  expect(ends).toHaveLength(3);
});
