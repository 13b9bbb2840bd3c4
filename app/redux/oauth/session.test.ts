/** @jest-environment <rootDir>/jest/withBackend.js */
import axios from 'axios';
import { demoStore } from '#/demo/demoStore';
import { setLocale, translate } from '#/i18n/translator';
import { reset } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import * as preferences from '#/platform/preferences';
import { carsByIdSetDemoMode } from '#/redux/carsById/slice';
import { resetStore } from '#/redux/rootReducer';
import { isSaving } from '#/redux/saving';
import { store } from '#/redux/store';
import { sessionSummaryRequest } from '#/redux/timelineByDeviceId/slice';
import { setUserProfileCountry, updateAppDataRequest } from '#/redux/userProfile/slice';
import { getOAuthCredentials } from '#/utils/credentials';
import { setOnboardingDone } from '#/utils/devicePreferences';
import { get, post } from '#/utils/rest/client';
import { TokenService } from '#/utils/TokenService';
import { control, holdAnswer, signIn, until, watchCalls } from '../../../jest/session';
import {
  oauthLogout,
  oauthRefreshRequest,
  oauthRefreshRequestWithToken,
  oauthRefreshSuccess,
} from './slice';

jest.mock('#/navigation/navigationService', () => ({
  ...jest.requireActual('#/navigation/navigationService'),
  navigate: jest.fn(),
  push: jest.fn(),
  reset: jest.fn(),
  getCurrentScene: jest.fn(),
  untilLeft: jest.fn(() => new Promise(() => {})),
}));

const { navigate, push, untilLeft } = jest.requireMock('#/navigation/navigationService');
const state = () => store.getState();
const opened = () =>
  [...navigate.mock.calls, ...push.mock.calls].map(([name, params]) => params?.screen ?? name);

async function signInAs(name: 'anna' | 'ben' | 'cleo') {
  await signIn(name);
  store.dispatch(oauthRefreshSuccess({ loginMethod: 'emailpass' }));
  await until(() => opened().length > 0);
}

beforeEach(async () => {
  await control('reset');
  await TokenService.getInstance().clearTokens();
  store.dispatch(resetStore());
  jest.clearAllMocks();
});

test('a user with a car goes to the dashboard, with everything loaded for the car', async () => {
  await signInAs('anna');
  expect(opened()).toEqual(['Dashboard']);
  await until(
    () => state().statusByCarId[11] !== undefined && state().smartSchedule.schedule !== null,
  );
  expect(state().carsById.selectedCarById).toBe(11);
  expect(state().userProfile.email).toBe('anna@example.test');
});

test('a device that can not be read keeps nobody out', async () => {
  const broken = new Error('The database is malformed.');
  const reading = jest.spyOn(preferences, 'getPreference').mockRejectedValue(broken);
  await signInAs('anna');
  reading.mockRestore();
  expect(opened()).toEqual(['Dashboard']);
});

test('a user without anything goes into the onboarding', async () => {
  await signInAs('cleo');
  expect(opened()).toEqual(['Welcome']);
  expect(state().onboarding.inProgress).toBe(true);
});

const ADDRESS = { address1: '1 Farm Track', city: 'Nowhere', country_code: 'GB' };
const PLACE = { latitude: 52.2, longitude: 0.13 };

test.each([
  ['an address without a position', [{ endpoint: '/users/address/', body: ADDRESS }], undefined],
  [
    'an address with a position',
    [{ endpoint: '/users/address/', body: { ...ADDRESS, location: PLACE } }],
    { LOCATION_SETUP: 'done' },
  ],
  [
    'a place that was shown on the map',
    [
      { endpoint: '/users/address/', body: ADDRESS },
      { endpoint: '/users/locations/', body: { ...PLACE, smart_charge_location: true } },
    ],
    { LOCATION_SETUP: 'done' },
  ],
] as const)('who comes back with %s', async (_, saves, finishedSteps) => {
  await signIn('cleo');
  for (const save of saves) await post(save);
  await signInAs('cleo');
  expect(push).toHaveBeenCalledWith('Welcome', { finishedSteps });
});

test('a restart goes straight to the dashboard', async () => {
  await signInAs('anna');
  jest.clearAllMocks();
  await control('expire');
  store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
  await until(() => opened().length > 0);
  expect(navigate).toHaveBeenCalledWith('TabStack', {
    screen: 'Dashboard',
    params: { appJustStarted: true },
  });
});

test('a start without a session shows the landing screen', async () => {
  store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
  await until(() => jest.mocked(reset).mock.calls.length > 0);
  expect(reset).toHaveBeenCalledWith({ name: 'landing', params: { appJustLaunched: true } });
});

test('an app that is drawn anew during the demo lets its user sign in', async () => {
  demoStore.getState().setIsDemoMode(true);
  store.dispatch(carsByIdSetDemoMode());
  store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
  await until(() => jest.mocked(reset).mock.calls.length > 0);
  await signInAs('anna');
  expect(state().carsById.selectedCarById).toBe(11);
});

test('a refused refresh token ends the session', async () => {
  await signIn('anna');
  await control('expire', { refresh: true });
  store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
  await until(() => jest.mocked(reset).mock.calls.length > 0);
  expect(reset).toHaveBeenCalledWith({ name: AppStackRouteNames.Landing });
  await until(() => !state().oauth.fetching);
  expect((await TokenService.getInstance().getExistingCredentials()).refreshToken).toBeUndefined();
});

test('after a logout the first screen is in the words of the device again', async () => {
  setLocale(undefined, true);
  const isRead = new Promise((resolve) => {
    jest.mocked(reset).mockImplementationOnce(() => resolve(translate('onboardingWelcome.body')));
  });
  store.dispatch(oauthLogout());
  expect(await isRead).toMatch('To smart charge');
});

test.each([
  ['a server that is down', { path: '/o/token', status: 503 }],
  ["a user's record that can't be loaded", { path: '/rest-auth/user', status: 500 }],
  ["a user's record that comes empty", { path: '/rest-auth/user', empty: true }],
])('%s keeps the session and shows the offline screen', async (_, fault) => {
  await signIn('anna');
  await control('next', fault);
  store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
  await until(() => opened().length > 0);
  expect(opened()).toEqual(['Offline']);
  expect((await getOAuthCredentials())?.refreshToken).toBeTruthy();
});

test('a refused sign-in link keeps the session that waits for the server', async () => {
  await signIn('anna');
  await control('next', { path: '/o/token', status: 503 });
  store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
  await until(() => opened().length > 0);
  store.dispatch(oauthRefreshRequestWithToken({ loginMethod: 'sunpower', refreshToken: 'old' }));
  await until(() => !state().oauth.fetching);
  expect(reset).not.toHaveBeenCalled();
  expect((await getOAuthCredentials())?.refreshToken).toBeTruthy();
});

test('a start that is tried again before it has ended keeps the session', async () => {
  await signIn('anna');
  await control('next', { path: '/o/token', delay_ms: 200, times: 2 });
  let goOn = () => {};
  const isTriedAgain = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  const { post: send } = axios;
  const refreshing = jest.spyOn(axios, 'post').mockImplementationOnce(async (...request) => {
    await isTriedAgain;
    return send(...request);
  });
  store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
  await until(() => refreshing.mock.calls.length > 0);
  // It leaves with the first start's new token, which makes the old refresh token worthless.
  const call = get({ endpoint: '/rest-auth/user/' });
  store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
  goOn();
  await call;
  await until(() => !state().oauth.fetching);
  expect(reset).not.toHaveBeenCalled();
});

test('leaving the demo keeps the session of a user whose start had failed', async () => {
  await signIn('anna');
  demoStore.getState().setIsDemoMode(true);
  store.dispatch(oauthLogout({ isDemoMode: true }));
  await until(() => !demoStore.getState().isDemoMode);
  expect((await getOAuthCredentials())?.refreshToken).toBeTruthy();
});

test('a session that starts during the demo ends it, and nothing of the demo stays', async () => {
  await signIn('anna');
  demoStore.getState().setIsDemoMode(true);
  store.dispatch(carsByIdSetDemoMode());
  store.dispatch(oauthRefreshRequest({}));
  await until(() => opened().length > 0);
  expect(demoStore.getState().isDemoMode).toBe(false);
  expect(state().carsById.selectedCarById).toBe(11);
  expect((await getOAuthCredentials())?.refreshToken).toBeTruthy();
});

test('ten calls with an expired token all get their answers after one refresh', async () => {
  await signIn('anna');
  await control('expire');
  const refreshing = jest.spyOn(axios, 'post').mockClear();
  const calls = Array.from({ length: 10 }, () => get<any>({ endpoint: '/rest-auth/user/' }));
  const emails = (await Promise.all(calls)).map(({ data }) => data.email);
  expect(new Set(emails)).toEqual(new Set(['anna@example.test']));
  expect(refreshing).toHaveBeenCalledTimes(1);
});

test('nothing of the last user remains, also of what was still loading', async () => {
  await signInAs('anna');
  await setOnboardingDone();
  await control('next', { path: '/devices/11/timeline', delay_ms: 5000 });
  const untilAnswered = watchCalls();
  store.dispatch(sessionSummaryRequest({ sessionId: 'session-11-419' }));
  // Once a later call has its answer, this one is on its way.
  await get({ endpoint: '/rest-auth/user/' });
  store.dispatch(oauthLogout());
  await until(() => state().userProfile.email === undefined);
  jest.clearAllMocks();
  await signInAs('ben');
  await untilAnswered();
  expect(state().userProfile.email).toBe('ben@example.test');
  expect(state().carsById.cars?.map(({ id }) => id)).toEqual([21, 22, 23, 24]);
  expect(state().statusByCarId[11]).toBeUndefined();
  expect(state().timelineByDeviceId.sessionSummary).toBeNull();
});

test('who goes back while the app loads is signed out, and keeps only the country they chose', async () => {
  let leave = () => {};
  const left = new Promise((resolve) => {
    leave = () => resolve(true);
  });
  untilLeft.mockReturnValueOnce(left);
  await control('next', { path: '/devices/vehicles', delay_ms: 60_000 });
  await signIn('anna');
  store.dispatch(setUserProfileCountry({ countryCode: 'DE' }));
  store.dispatch(oauthRefreshSuccess({ loginMethod: 'emailpass' }));
  await until(() => state().userProfile.email !== undefined);
  leave();
  await until(() => state().userProfile.email === undefined);
  expect(state().userProfile.countryCode).toBe('DE');
  expect(opened()).toEqual([]);
  expect(await getOAuthCredentials()).toBeUndefined();
});

test.each(['emailpass', 'sunpower'] as const)(
  'a sign-in (%s) that has failed isn’t made up for by the next start',
  async (loginMethod) => {
    await control('next', { path: '/rest-auth/user', status: 500 });
    await signIn('anna');
    store.dispatch(oauthRefreshSuccess({ loginMethod }));
    await until(() => state().oauth.hasFailed);
    store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
    await until(() => jest.mocked(reset).mock.calls.length > 0);
    expect(reset).toHaveBeenCalledWith({ name: 'landing', params: { appJustLaunched: true } });
    expect(opened()).toEqual([]);
  },
);

test('a session that could not be opened leaves nothing to the next user', async () => {
  await control('user/ben', { mobile_app_settings: {} });
  await control('next', { path: '/rest-auth/user', status: 500 });
  const { release } = holdAnswer('/rest-auth/user/');
  // Anna's choice of a car is still being stored when Ben signs in.
  await control('next', { path: '/users/userprofile' });
  await control('next', { path: '/users/userprofile', delay_ms: 5000 });
  await signIn('anna');
  store.dispatch(oauthRefreshSuccess({ loginMethod: 'emailpass' }));
  await until(() => isSaving(updateAppDataRequest)(state()));
  release();
  await until(() => state().oauth.hasFailed);
  await signInAs('ben');
  await until(() => state().userProfile.profile.mobile_app_settings?.selectedCarId === 21);
  expect(state().userProfile.profile.mobile_app_settings).toEqual({ selectedCarId: 21 });
  expect(state().userProfile.email).toBe('ben@example.test');
  expect((await getOAuthCredentials())?.email).toBe('ben@example.test');
});
