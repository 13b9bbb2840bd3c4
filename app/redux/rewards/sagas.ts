import { call, put, select } from 'typed-redux-saga';
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { demoStore } from '#/demo/demoStore';
import { demoRewardsOffers, rewardsBalance } from '#/demo/rewards';
import { isKnown } from '#/i18n/currency';
import { translate } from '#/i18n/translator';
import { logError } from '#/utils/crashReporting';
import { createOnce } from '#/utils/createOnce';
import { apiService } from '#/utils/rest/apiService';
import { get, isRefusal, isRequestError } from '#/utils/rest/client';
import { bodyOf, isSessionGone, KnownFailure } from '#/utils/rest/errors';
import { getKnownData } from '../privacyConsent/slice';
import type { RootState } from '../rootReducer';
import { createWriter, latest } from '../workers';
import {
  type Claim,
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
import type { SentOffer, SentOffers } from './types';

const write = createWriter();

const DEMO_CLAIM = 10;

const selectRewards = (state: RootState) => state.rewards;

const isDemo = () => demoStore.getState().isDemoMode;

export async function loadPoints() {
  const endpoint = API_CONFIG.REWARDS_BALANCE_ENDPOINT_URL;
  const response = await get<{ balance: number }>({ endpoint });
  const noAnswer = translate('errorMessage.processRequest');
  const { balance } = bodyOf(response, noAnswer);
  // An unknown balance isn't zero.
  if (!isKnown(balance)) throw new KnownFailure(noAnswer);
  return balance;
}

async function loadOffers() {
  const response = await get<SentOffers>({ endpoint: API_CONFIG.REWARDS_ENDPOINT_URL });
  return bodyOf(response, translate('errorMessage.processRequest'));
}

function* getRewardsBalanceData() {
  const points = isDemo() ? rewardsBalance : yield* call(loadPoints);
  yield* put(getRewardsBalanceSuccess({ points }));
}

function* getRewardsOffersData() {
  // An offer may ask for a consent, which is filled in with what the server knows.
  yield* put(getKnownData());
  const offers = isDemo() ? demoRewardsOffers : yield* call(loadOffers);
  yield* put(getRewardsOffersSuccess({ offers }));
}

/** Why the server refuses a claim is for the support team to say. */
function explainClaimFailure(error: unknown) {
  if (!isRequestError(error) || !error.response || isSessionGone(error)) return error;
  return new KnownFailure(translate('errorMessage.generic', { email: APP_CONFIG.EMAIL_SUPPORT }));
}

/** A claim takes its points at once, and what can be had once is on offer no longer. */
function claim({ offerId, paypalEmailAddress }: Claim, { balance, offers }: RootState['rewards']) {
  const getFacts = (points: number, all: SentOffer[]) => ({
    // What another offer has cost meanwhile says nothing of this one.
    points: points + balance.spent,
    isOffered: all.some(({ id }) => id === offerId),
  });
  const held = [offers.internal, offers.internalWebview, offers.paypal].flat();
  return createOnce({
    kind: `reward ${offerId}`,
    known: balance.isLoaded && offers.isLoaded ? getFacts(balance.points, held) : undefined,
    load: async () => {
      const [points, sent] = await Promise.all([loadPoints(), loadOffers()]);
      return getFacts(
        points,
        Object.values(sent).flatMap((offers) => offers ?? []),
      );
    },
    find: (now, before) => now.points < before.points || (before.isOffered && !now.isOffered),
    ask: async () => {
      await apiService.postRedeemReward(offerId, paypalEmailAddress);
      return true;
    },
  });
}

function* claimRewardBalanceData({ payload }: ReturnType<typeof claimRewardRequest>) {
  const { cost, offerId } = payload;
  if (isDemo()) {
    yield* put(claimRewardSuccess({ offerId, pointsSpent: DEMO_CLAIM }));
    return;
  }
  try {
    yield* call(claim, payload, yield* select(selectRewards));
  } catch (error) {
    // Somebody else of the household may have been faster.
    if (isRefusal(error)) {
      yield* put(getRewardsBalance());
      yield* put(getRewardsOffers());
    }
    // It says nothing of the claim that the user has made since.
    if ((yield* select(selectRewards)).redeem.offerId === offerId) throw explainClaimFailure(error);
    logError(error);
    return;
  }
  yield* put(claimRewardSuccess({ offerId, pointsSpent: cost }));
  // Points that were loaded while it ran may have been without its cost already.
  yield* put(getRewardsBalance());
}

export function* rewardsSaga() {
  yield* latest(getRewardsBalance, getRewardsBalanceData, {
    failure: getRewardsBalanceFailure,
    triesAgain: true,
  });
  yield* latest(getRewardsOffers, getRewardsOffersData, {
    failure: getRewardsOffersFailure,
    overtakenBy: [claimRewardSuccess],
    triesAgain: true,
  });
  yield* write(claimRewardRequest, claimRewardBalanceData, {
    failure: claimRewardFailure,
    getWanted: ({ payload }) => payload.offerId,
  });
}
