import { call, put } from 'typed-redux-saga';
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { demoStore } from '#/demo/demoStore';
import { demoRewardsOffers, rewardsBalance } from '#/demo/rewards';
import { translate } from '#/i18n/translator';
import { apiService } from '#/utils/rest/apiService';
import { get, isRequestError } from '#/utils/rest/client';
import { bodyOf, isSessionGone, KnownFailure } from '#/utils/rest/errors';
import { getKnownData } from '../privacyConsent/slice';
import { latest } from '../workers';
import {
  claimRewardFailure,
  claimRewardRequest,
  claimRewardSuccess,
  getRewardsBalance,
  getRewardsBalanceFailure,
  getRewardsBalanceSuccess,
  getRewardsOffers,
  getRewardsOffersFailure,
  getRewardsOffersSuccess,
} from './slice';
import type { SentOffers } from './types';

const DEMO_CLAIM = 10;

const isDemo = () => demoStore.getState().isDemoMode;

function* getRewardsBalanceData() {
  if (isDemo()) {
    yield* put(getRewardsBalanceSuccess({ points: rewardsBalance }));
    return;
  }
  const endpoint = API_CONFIG.REWARDS_BALANCE_ENDPOINT_URL;
  const response = yield* call(get<{ balance: number }>, { endpoint });
  const { balance } = bodyOf(response, translate('errorMessage.processRequest'));
  yield* put(getRewardsBalanceSuccess({ points: balance }));
}

function* getRewardsOffersData() {
  // An offer may ask for a consent, which is filled in with what the server knows.
  yield* put(getKnownData());
  if (isDemo()) {
    yield* put(getRewardsOffersSuccess({ offers: demoRewardsOffers }));
    return;
  }
  const response = yield* call(get<SentOffers>, { endpoint: API_CONFIG.REWARDS_ENDPOINT_URL });
  const offers = bodyOf(response, translate('errorMessage.processRequest'));
  yield* put(getRewardsOffersSuccess({ offers }));
}

/** Why the server refuses a claim is for the support team to say. */
function explainClaimFailure(error: unknown) {
  if (!isRequestError(error) || !error.response || isSessionGone(error)) return error;
  return new KnownFailure(translate('errorMessage.generic', { email: APP_CONFIG.EMAIL_SUPPORT }));
}

function* claimRewardBalanceData({ payload }: ReturnType<typeof claimRewardRequest>) {
  const { cost, offerId, paypalEmailAddress } = payload;
  if (isDemo()) {
    yield* put(claimRewardSuccess({ pointsSpent: DEMO_CLAIM }));
    return;
  }
  try {
    yield* call(apiService.postRedeemReward, offerId, paypalEmailAddress);
  } catch (error) {
    throw explainClaimFailure(error);
  }
  yield* put(claimRewardSuccess({ pointsSpent: cost }));
}

export function* rewardsSaga() {
  yield* latest(getRewardsBalance, getRewardsBalanceData, {
    failure: getRewardsBalanceFailure,
    overtakenBy: [claimRewardSuccess],
  });
  yield* latest(getRewardsOffers, getRewardsOffersData, { failure: getRewardsOffersFailure });
  yield* latest(claimRewardRequest, claimRewardBalanceData, { failure: claimRewardFailure });
}
