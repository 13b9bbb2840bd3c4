/** @jest-environment <rootDir>/jest/withBackend.js */
import { waitFor } from '@testing-library/react-native';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { API_CONFIG_V2 } from '#/config/apiConfig';
import * as build from '#/config/build';
import { push } from '#/navigation/navigationService';
import { store } from '#/redux/store';
import type { TariffRecord } from '#/screens/energy/types';
import { getPriceLimitEnd } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import { get } from '#/utils/rest/client';
import { control, holdAnswer, signIn, until } from '../../../jest/session';
import { carsByIdRequest, carsByIdSelect, carsByIdSuccess } from '../carsById/slice';
import { getChargingSettingsData, patchChargingSettings } from '../chargingSettings/requests';
import { updateChargingSettingsRequest } from '../chargingSettings/slice';
import { loginSuccess, oauthLogout } from '../oauth/slice';
import { startOnboarding } from '../onboarding/slice';
import { resetStore } from '../rootReducer';
import { executeUserProfilePatch } from '../userProfile/requests';
import {
  getUserProfileRequest,
  setUserProfileEmail,
  updateAppDataRequest,
} from '../userProfile/slice';
import { sendTariffToFreshdesk, updateTariff } from './slice';

jest.mock('#/navigation/navigationService', () => ({
  ...jest.requireActual('#/navigation/navigationService'),
  push: jest.fn(),
  reset: jest.fn(),
}));

jest.mock('#/config/constants', () => ({
  ...jest.requireActual('#/config/constants'),
  RETRY_PAUSE: 200,
  LOOK_PAUSE: 100,
}));

const show = jest.spyOn(SnackbarProvider, 'show');
const state = () => store.getState();
const opened = () => jest.mocked(push).mock.calls.map(([name]) => name);

async function choose(tariffId: string) {
  const endpoint = API_CONFIG_V2.getTariffEndpoint(tariffId);
  const { data: tariff } = await get<TariffRecord>({ endpoint, apiVersion: 2 });
  store.dispatch(updateTariff({ tariff }));
}

beforeEach(async () => {
  await control('reset');
  await control('user/anna', { mobile_app_settings: {} });
  jest.clearAllMocks();
  await signIn('anna');
  store.dispatch(carsByIdRequest());
  await until(() => state().carsById.success);
  store.dispatch(carsByIdSelect({ carId: 11 }));
  await until(() => state().chargingSettings.success === true);
  // The chosen car is kept in the profile: that is the last thing to be written.
  await until(() => state().userProfile.profile.mobile_app_settings?.selectedCarId === 11);
});

// Ends what a test has left running.
afterEach(async () => {
  store.dispatch(oauthLogout());
  await until(() => state().carsById.selectedCarById === undefined);
});

test.each([
  ['a new tariff', false],
  ['a new tariff whose answer is lost', true],
])('%s is stored, and the price limit of the old one goes', async (_, isLost) => {
  expect(state().chargingSettings.settings?.price_threshold).not.toBeNull();
  if (isLost) await control('next', { path: '/users/userprofile', lost: true });
  await choose('tariff-flat');
  await until(() => state().chargingSettings.settings?.price_threshold === null);
  expect(state().userProfile.profile.tariff_data?.id).toBe('tariff-flat');
  expect(opened()).toEqual(['TariffDetails']);
  await until(() => show.mock.calls.length > 0);
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ type: 'SUCCESS' }));
});

test('a refused tariff leaves the price limit and the screen as they are', async () => {
  await control('next', { path: '/users/userprofile', status: 500 });
  await choose('tariff-flat');
  await until(() => state().userProfile.error !== null);
  expect(state().userProfile.error?.message).toMatch(/^We could not update your rate/);
  expect(state().chargingSettings.settings?.price_threshold).not.toBeNull();
  expect(opened()).toEqual([]);
});

test('a price limit that stays is named, and ends with the next try', async () => {
  await control('next', { path: '/devices/11', method: 'PATCH', status: 500 });
  await choose('tariff-flat');
  await until(() => state().chargingSettings.error !== null);
  expect(state().chargingSettings.error?.message).toMatch(/^We were unable to reset/);
  await until(() => state().chargingSettings.settings?.price_threshold === null);
});

function startAgain() {
  store.dispatch(getUserProfileRequest());
  store.dispatch(carsByIdRequest());
  store.dispatch(loginSuccess());
}

test.each([
  ['was saved', {}],
  ['was saved, by a server that is still at work on it', { status: 504, work_after_ms: 300 }],
])(
  'the limits of all cars end at the next start, when the app ended while the tariff %s',
  async (_, fault) => {
    const { data } = await apiService.createVehicleFromTrim({ description: 'Zoe', trimId: 60 });
    const cars = [11, data.id];
    const readLimits = () =>
      Promise.all(cars.map(async (id) => (await getChargingSettingsData(id)).data.price_threshold));
    await patchChargingSettings(data.id, { price_threshold: '9' });
    store.dispatch(carsByIdRequest());
    await until(() => state().carsById.cars?.length === cars.length);
    const { isHeld, release } = holdAnswer('/users/userprofile/', 'PATCH');
    await control('next', { path: '/users/userprofile', method: 'PATCH', ...fault });
    await choose('tariff-flat');
    await until(isHeld);
    store.dispatch(resetStore());
    release();
    expect(await readLimits()).toEqual(['12', '9']);

    startAgain();
    await waitFor(async () => expect(await readLimits()).toEqual([null, null]));
    await waitFor(async () => expect(await getPriceLimitEnd(data.id)).toBeUndefined());
  },
);

describe('a price limit that comes to a flat tariff, chosen on another phone meanwhile,', () => {
  const readLimit = async () => (await getChargingSettingsData(11)).data.price_threshold;
  const setLimit = () =>
    store.dispatch(updateChargingSettingsRequest({ chargingSettings: { price_threshold: '15' } }));

  beforeEach(() => executeUserProfilePatch({ tariff_id: 'tariff-flat' }));

  test('ends with the next try when the first is refused', async () => {
    await control('next', { path: '/devices/11', method: 'PATCH', delay_ms: 1 });
    await control('next', { path: '/devices/11', method: 'PATCH', status: 500 });
    setLimit();
    await until(() => state().chargingSettings.settings?.price_threshold === '15');
    await waitFor(async () => expect(await readLimit()).toBeNull());
  });

  test.each([
    ['ends at the next start when the app ends before', 'tariff-flat', null],
    ['stays when a tariff that shows it has followed', 'tariff-night', '15'],
  ])('%s', async (_, tariff_id, expected) => {
    const { isHeld, release } = holdAnswer('/devices/11/', 'PATCH');
    setLimit();
    await until(isHeld);
    store.dispatch(resetStore());
    release();
    expect(await readLimit()).toBe('15');
    await executeUserProfilePatch({ tariff_id });
    startAgain();
    await waitFor(async () => expect(await getPriceLimitEnd(11)).toBeUndefined());
    expect(await readLimit()).toBe(expected);
  });
});

test.each([
  ['changes to another car', carsByIdSelect({ carId: 12 })],
  ['no longer has the car', carsByIdSuccess({ cars: [] })],
])('who %s while the price limit ends can still change their profile', async (_, change) => {
  const { isHeld, release } = holdAnswer('/devices/11/', 'PATCH');
  await choose('tariff-flat');
  await until(isHeld);
  store.dispatch(change);
  store.dispatch(updateAppDataRequest({ mobileAppSettings: { tariffCardDismissed: true } }));
  release();
  await until(() => Boolean(state().userProfile.profile.mobile_app_settings?.tariffCardDismissed));
});

test('in the onboarding the success is shown instead', async () => {
  store.dispatch(startOnboarding({ hasCar: true, hasAddress: true }));
  await until(() => opened().includes('Welcome'));
  await choose('tariff-flat');
  await until(() => opened().includes('TariffSuccess'));
});

test.each([
  ['a release tells us of a missing tariff', false, 201, 'sent'],
  ['a user learns when that has failed', false, 500, 'failed'],
  ['a developer tells us nothing', true, 500, 'sent'],
])('%s', async (_, isInDevMode, status, expected) => {
  const spy = jest.spyOn(build, 'getIsInDevMode').mockReturnValue(isInDevMode);
  await control('next', { path: '/proxies/freshdesk', status });
  store.dispatch(setUserProfileEmail({ email: 'anna@example.test' }));
  const outcome = await new Promise((resolve) => {
    const tariff = { supplier: 'Local Energy', name: 'Night', rate: '12' };
    const onSuccess = () => resolve('sent');
    store.dispatch(sendTariffToFreshdesk({ tariff, onSuccess, onError: () => resolve('failed') }));
  });
  spy.mockRestore();
  expect(outcome).toBe(expected);
});
