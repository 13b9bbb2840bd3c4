/** @jest-environment <rootDir>/jest/withBackend.js */
import { API_CONFIG } from '#/config/apiConfig';
import { store } from '#/redux/store';
import { apiService } from '#/utils/rest/apiService';
import { clientV1 } from '#/utils/rest/client';
import { tariffStore } from '#/utils/stores/tariffStore';
import { pressOnPage } from '../../../jest/makerPages';
import { control, signIn, until, watchCalls } from '../../../jest/session';
import { carsByIdRequest } from '../carsById/slice';
import { resetStore } from '../rootReducer';
import { getUserProfileRequest, setUserProfileEmail } from '../userProfile/slice';
import {
  completeVehicleWebAuthRequest,
  getTeslaAuthType,
  getVehicleAuthUrl,
  hallixBillingAccountsLookupRequest,
  hallixBillingAccountsSubmitRequest,
  linkTeslaAccountRequest,
  utilityAccountEmailLookupRequest,
  utilityAccountLookupRequest,
} from './slice';

jest.mock('#/navigation/navigationService', () => ({
  ...jest.requireActual('#/navigation/navigationService'),
  popTo: jest.fn(),
  push: jest.fn(),
}));
const { popTo, push } = jest.requireMock('#/navigation/navigationService');
const state = () => store.getState();
const cars = () => state().carsById.cars ?? [];

async function open(name: Parameters<typeof signIn>[0]) {
  await signIn(name);
  store.dispatch(carsByIdRequest());
  store.dispatch(getUserProfileRequest());
  await until(() => state().carsById.success && state().userProfile.success);
}

let settled: () => Promise<void>;
beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
  tariffStore.getState().setTariffPreMatched(false);
  jest.clearAllMocks();
  settled = watchCalls();
});
afterEach(async () => {
  await settled();
  jest.restoreAllMocks();
});

/** Signs in at the maker of a trim, and hands over the code as it stands in the address. */
async function link(trimId: number, button: string, carId?: number) {
  const [address, provider] = await new Promise<string[]>((resolve) => {
    store.dispatch(getVehicleAuthUrl({ trimId, onSuccess: (...answer) => resolve(answer) }));
  });
  const redirectUrl = await pressOnPage(address, button);
  const authCode = /code=([^&]+)/.exec(redirectUrl)?.[1] ?? '';
  const request = { authCode, carId, provider, redirectUrl, trimId };
  store.dispatch(completeVehicleWebAuthRequest(request));
  await until(() => !state().accountLink.fetching);
}

test('a new car is linked, and an old one is linked again', async () => {
  await open('ben');
  await link(50, 'Allow access');
  await until(() => cars().length === 5);
  expect(state().accountLink).toMatchObject({
    completeCarAuthSuccess: true,
    cars: [{ id: cars()[4].id }],
  });
  await settled();
  // Once at the start, and once for the new car.
  const asked = jest.mocked(clientV1.request).mock.calls.map(([{ url }]) => url);
  expect(asked.filter((url) => url === API_CONFIG.USER_DEVICES_ENDPOINT)).toHaveLength(2);

  await link(30, 'Allow access', 21);
  await until(() => cars()[0].external_api_state === 'AUTHORISED');
  expect(state().accountLink.cars).toMatchObject([{ id: 21 }]);
  expect(cars()).toHaveLength(5);
  expect(push).not.toHaveBeenCalled();
});

test('a refused link opens its own screen, a failed one goes back', async () => {
  await open('anna');
  await link(30, 'Allow access, but the link fails');
  expect(popTo).toHaveBeenCalledWith('CarApiInfo');
  expect(push).toHaveBeenCalledWith('CarApiConnectionError', { email: 'support@orvane.example' });
  expect(state().accountLink).toMatchObject({ completeCarAuthSuccess: false });

  push.mockClear();
  await control('next', { path: '/vehicle-authorization/complete', status: 500 });
  await link(30, 'Allow access');
  expect(popTo).toHaveBeenCalledTimes(2);
  expect(push).not.toHaveBeenCalled();
  expect(state().accountLink.error).toMatchObject({ isReportable: true });

  // The next attempt begins without the last failure.
  await link(30, 'Allow access');
  expect(state().accountLink).toMatchObject({ completeCarAuthSuccess: true, error: null });
});

async function linkTeslas(button: string) {
  store.dispatch(getTeslaAuthType());
  await until(() => !state().accountLink.fetching);
  const { code_verifier_hash = '' } = state().accountLink.teslaAuth ?? {};
  const redirect_uri = `${BACKEND_URL}/tesla/void/callback`;
  const query = new URLSearchParams({ code_challenge: code_verifier_hash, redirect_uri });
  const address = `${BACKEND_URL}/tesla/oauth2/v3/authorize?${query}`;
  const callback = await pressOnPage(address, button);
  const authCode = /code=([^&]+)/.exec(callback)?.[1] ?? '';
  store.dispatch(linkTeslaAccountRequest({ authCode }));
  await until(() => !state().accountLink.fetching);
}

test('a Tesla account brings all its cars, or none', async () => {
  await open('anna');
  await linkTeslas('Allow access to two cars');
  await until(() => cars().length === 2);
  expect(state().accountLink.linkAccountSuccess).toBe(true);
  expect(state().accountLink.cars?.map(({ trim }) => trim.model.make.make)).toEqual([
    'Tesla',
    'Tesla',
  ]);
  push.mockClear();
  await linkTeslas('Allow access, but there is no car');
  expect(push).toHaveBeenLastCalledWith('CarApiConnectionError', expect.anything());
  expect(state().accountLink.linkAccountSuccess).toBe(false);
});

test('a code for Tesla without its verifier isn’t sent', async () => {
  await open('anna');
  const send = jest.spyOn(apiService, 'connectTeslaAccountWithAuthCode');
  store.dispatch(linkTeslaAccountRequest({ authCode: 'code' }));
  await until(() => state().accountLink.error !== null);
  expect(send).not.toHaveBeenCalled();
  expect(popTo).toHaveBeenCalledWith('CarApiInfo');
});

test('a utility account is found by its e-mail address or its number', async () => {
  await open('fay');
  store.dispatch(setUserProfileEmail({ email: 'fay@example.test' }));
  store.dispatch(utilityAccountEmailLookupRequest());
  await until(() => tariffStore.getState().tariffPreMatched);
  expect(push).not.toHaveBeenCalled();

  store.dispatch(utilityAccountLookupRequest({ account: '1000200031' }));
  await until(() => push.mock.calls.length === 1);
  store.dispatch(utilityAccountLookupRequest({ account: '7' }));
  await until(() => push.mock.calls.length === 2);
  expect(push.mock.calls).toEqual([
    ['AccountSuccess'],
    ['AccountNotFound', { accountNumber: '7', email: 'support@orvane.example' }],
  ]);
});

test.each([200, 204])(
  'billing accounts are listed, and one chosen with a %i brings its tariff',
  async (status) => {
    await open('dara');
    const billing = () => state().accountLink.billingAccounts;
    store.dispatch(hallixBillingAccountsLookupRequest({ scene: 'settings' }));
    await until(() => !billing().fetching);
    // This edition has no address for them.
    expect(billing()).toMatchObject({ data: null, error: { type: 'APIError' } });

    jest.replaceProperty(API_CONFIG, 'BILLING_ACCOUNTS_URL', '/hallix/billing-accounts/');
    store.dispatch(hallixBillingAccountsLookupRequest({ scene: 'settings' }));
    await until(() => billing().data !== null);
    const onSuccess = jest.fn();
    const [data] = billing().data?.accounts ?? [];
    if (status === 204) await control('next', { path: '/hallix/billing-accounts', status });
    store.dispatch(hallixBillingAccountsSubmitRequest({ data, onSuccess }));
    await until(() => onSuccess.mock.calls.length > 0);
    await until(() => billing().data?.selected_account_number === data.account_number);
    await until(() => state().userProfile.profile.tariff === 'tariff-hallix-nights');
  },
);

test('who has no billing account learns it in the onboarding, and waits for nothing', async () => {
  await open('anna');
  jest.replaceProperty(API_CONFIG, 'BILLING_ACCOUNTS_URL', '/hallix/billing-accounts/');
  store.dispatch(hallixBillingAccountsLookupRequest({ scene: 'onboarding' }));
  await until(() => push.mock.calls.length > 0);
  expect(push).toHaveBeenCalledWith('AccountNotFound', { scene: 'onboarding' });
  expect(state().accountLink.billingAccounts).toMatchObject({ error: null, fetching: false });
});
