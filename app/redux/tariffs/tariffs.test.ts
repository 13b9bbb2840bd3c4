/** @jest-environment <rootDir>/jest/withBackend.js */
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { API_CONFIG_V2 } from '#/config/apiConfig';
import * as build from '#/config/build';
import { push } from '#/navigation/navigationService';
import { store } from '#/redux/store';
import type { TariffRecord } from '#/screens/energy/types';
import { get } from '#/utils/rest/client';
import { control, holdAnswer, signIn, until } from '../../../jest/session';
import { carsByIdRequest, carsByIdSelect, carsByIdSuccess } from '../carsById/slice';
import { getChargingSettingsData } from '../chargingSettings/requests';
import { oauthLogout } from '../oauth/slice';
import { startOnboarding } from '../onboarding/slice';
import { isSaving } from '../saving';
import { setUserProfileEmail, updateAppDataRequest } from '../userProfile/slice';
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

test('the same tariff chosen again leaves the price limit as it is', async () => {
  await choose('tariff-night');
  await until(() => show.mock.calls.length > 0);
  expect((await getChargingSettingsData(11)).data.price_threshold).toBe('12');
});

test('a refused tariff leaves the price limit and the screen as they are', async () => {
  await control('next', { path: '/users/userprofile', status: 500 });
  await choose('tariff-flat');
  await until(() => state().userProfile.error !== null);
  expect(state().userProfile.error?.message).toMatch(/^We could not update your rate/);
  expect(state().chargingSettings.settings?.price_threshold).not.toBeNull();
  expect(opened()).toEqual([]);
});

test.each([
  ['refused once ends with the second try', 1, null, undefined],
  ['refused twice stays, and is named', 2, '12', 'We were unable to reset'],
])('a price limit whose end is %s', async (_, times, limit, message) => {
  await control('next', { path: '/devices/11', method: 'PATCH', status: 500, times });
  await choose('tariff-flat');
  await until(() => !isSaving(updateTariff)(state()));
  expect((await getChargingSettingsData(11)).data.price_threshold).toBe(limit);
  expect(state().chargingSettings.error?.message?.slice(0, 23)).toBe(message);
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
