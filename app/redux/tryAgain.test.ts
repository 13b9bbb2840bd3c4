import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { clientV1 } from '#/utils/rest/client';
import { TokenService } from '#/utils/TokenService';
import { billCreditsRequest } from './billCredits/slice';
import { getChargingSettingsRequest } from './chargingSettings/slice';
import { getLatestParticipationAgreementRequest, getProgramDetailRequest } from './config/slice';
import { oauthLogout, oauthRefreshRequest } from './oauth/slice';
import { getRewardsBalance, getRewardsOffers } from './rewards/slice';
import { resetStore } from './rootReducer';
import { statusByCarIdRequest } from './statusByCarId/slice';
import { store } from './store';
import { getUserProfileRequest, storeCountryRequest } from './userProfile/slice';

const MINUTE = 60_000;
const pass = (minutes: number) => jest.advanceTimersByTimeAsync(minutes * MINUTE);

/** When the server was asked for something. */
let asked: number[];
/** Lets the server answer everything with this status from now on. */
function answerWith(status: number) {
  asked = [];
  let first: string | undefined;
  const answer = async (config: InternalAxiosRequestConfig) => {
    first ??= config.url;
    // A car's plan is asked for beside its state.
    if (config.url === first) asked.push(Date.now());
    const response = { config, data: {}, headers: {}, status, statusText: '' };
    throw new AxiosError('No', undefined, config, undefined, response);
  };
  for (const client of [axios, clientV1]) client.defaults.adapter = answer;
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  store.dispatch(resetStore());
  await TokenService.getInstance().setTokens({ accessToken: 'a', refreshToken: 'b' });
});
afterEach(() => {
  store.dispatch(resetStore());
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const LOADS = [
  ['the start', oauthRefreshRequest({ isAppStarting: true })],
  ['the profile', getUserProfileRequest()],
  ['the program', getProgramDetailRequest()],
  ['the agreement', getLatestParticipationAgreementRequest()],
  ['the country', storeCountryRequest()],
  ['the car’s state', statusByCarIdRequest({ carId: 1 })],
  ['the car’s settings', getChargingSettingsRequest({ carId: 1 })],
  ['the points', getRewardsBalance()],
  ['the rewards', getRewardsOffers()],
  ['the bill credits', billCreditsRequest()],
] as const;

const getPauses = () => asked.slice(1).map((at, index) => Math.round((at - asked[index]) / 1000));

test.each(LOADS)('%s is asked for again, less and less often', async (_, request) => {
  answerWith(503);
  store.dispatch(request);
  await pass(5);
  expect(getPauses()).toEqual([5, 10, 20, 40, 80, 80]);
});

test('a start that is refused goes on: its user can do nothing else', async () => {
  answerWith(403);
  store.dispatch(oauthRefreshRequest({ isAppStarting: true }));
  await pass(1);
  expect(getPauses()).toEqual([5, 10, 20]);
});

test.each(LOADS.slice(1))('%s is asked for once when the server refuses', async (_, request) => {
  answerWith(403);
  store.dispatch(request);
  await pass(60);
  expect(asked).toHaveLength(1);
});

test.each(LOADS)('%s is asked for no more once its user has left', async (_, request) => {
  answerWith(503);
  store.dispatch(request);
  await pass(1);
  store.dispatch(oauthLogout());
  await pass(1);
  answerWith(503);
  await pass(60);
  expect(asked).toEqual([]);
});
