import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import { OfferType } from '#/config/enumerations';
import { createErrorAction } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';
import type { RewardOffer, SentOffer, SentOffers } from './types';

type Offers = Record<OfferType, RewardOffer[]>;
/** Whether a load has ever succeeded: a first load that fails says nothing of what there is. */
type Loaded = { isLoaded: boolean };

export type RewardsState = {
  /** `spent` is what the claims of this session have cost. */
  balance: RequestState & Loaded & { points: number; spent: number };
  offers: RequestState & Loaded & Offers;
  /** How the claim of this offer stands. */
  redeem: RequestState & { offerId?: number };
};

export type Claim = { cost: number; offerId: number; paypalEmailAddress?: string };

export const getRewardsBalance = createAction('GET_REWARDS_BALANCE_REQUEST');
export const getRewardsBalanceSuccess = createAction<{ points: number }>(
  'GET_REWARDS_BALANCE_SUCCESS',
);
export const getRewardsBalanceFailure = createErrorAction('GET_REWARDS_BALANCE_FAILURE');
export const getRewardsOffers = createAction('GET_REWARDS_OFFERS_REQUEST');
export const getRewardsOffersSuccess = createAction<{ offers: SentOffers }>(
  'GET_REWARDS_OFFERS_SUCCESS',
);
export const getRewardsOffersFailure = createErrorAction('GET_REWARDS_OFFERS_FAILURE');
export const claimRewardRequest = createAction<Claim>('CLAIM_REWARD_REQUEST');
export const claimRewardSuccess = createAction<{ offerId: number; pointsSpent: number }>(
  'CLAIM_REWARD_SUCCESS',
);
export const claimRewardFailure = createErrorAction('CLAIM_REWARD_FAILURE');
export const claimRewardUnmount = createAction('CLAIM_REWARD_UNMOUNT');
export const clearRewardError = createAction('CLEAR_REWARD_ERROR');

const initialState: RewardsState = {
  balance: { ...idle, isLoaded: false, points: 0, spent: 0 },
  offers: {
    ...idle,
    isLoaded: false,
    internal: [],
    internalWebview: [],
    partner: [],
    paypal: [],
  },
  redeem: idle,
};

const loaded = { error: null, fetching: false, isLoaded: true, success: true };

/** A server that lacks a list has no such offers. */
const tag = (offers: SentOffer[] | undefined | null, offer_type: OfferType) =>
  (offers ?? []).map((offer) => ({
    ...offer,
    name: offer.name || (offer.detail?.title ?? ''),
    offer_type,
  }));

export const rewardsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getRewardsBalance, ({ balance }) => {
      Object.assign(balance, { error: null, fetching: true });
    })
    .addCase(getRewardsBalanceSuccess, ({ balance }, { payload }) => {
      Object.assign(balance, loaded, { points: payload.points });
    })
    .addCase(getRewardsBalanceFailure, ({ balance }, { payload }) => {
      Object.assign(balance, failed(payload.error));
    })
    .addCase(getRewardsOffers, ({ offers }) => {
      Object.assign(offers, { error: null, fetching: true });
    })
    .addCase(getRewardsOffersSuccess, (state, { payload: { offers } }) => {
      state.offers = {
        ...loaded,
        internal: tag(offers['internal-offers'], OfferType.Internal),
        internalWebview: tag(offers['internal-webview-offers'], OfferType.InternalWebview),
        partner: tag(offers['partner-offers'], OfferType.Partner),
        paypal: tag(offers['paypal-offers'], OfferType.PayPal),
      };
    })
    .addCase(getRewardsOffersFailure, ({ offers }, { payload }) => {
      Object.assign(offers, failed(payload.error));
    })
    .addCase(claimRewardRequest, (state, { payload }) => {
      state.redeem = { ...idle, fetching: true, offerId: payload.offerId };
    })
    .addCase(claimRewardSuccess, ({ balance, offers, redeem }, { payload }) => {
      balance.points -= payload.pointsSpent;
      balance.spent += payload.pointsSpent;
      for (const offer of [offers.internal, offers.internalWebview, offers.paypal].flat()) {
        if (offer.id === payload.offerId) offer.isUsedUp = offer.single_use;
      }
      // The user may have made another claim since.
      if (redeem.offerId !== payload.offerId) return;
      Object.assign(redeem, { error: null, fetching: false, success: true });
    })
    .addCase(claimRewardFailure, ({ redeem }, { payload }) => {
      Object.assign(redeem, failed(payload.error));
    })
    // Whoever comes back while a claim runs mustn't make it twice, and learns then how it has ended.
    .addCase(claimRewardUnmount, (state) => {
      if (!state.redeem.fetching) state.redeem = idle;
    })
    .addCase(clearRewardError, ({ balance, offers, redeem }) => {
      redeem.error = null;
      // What has never been loaded is still missing.
      for (const load of [balance, offers]) if (load.isLoaded) load.error = null;
    }),
);

export const rewardsBalanceSelector = ({ rewards }: RootState) => rewards.balance;
export const rewardsOffersSelector = ({ rewards }: RootState) => rewards.offers;
export const rewardsPartnerOffersSelector = ({ rewards }: RootState) => rewards.offers.partner;
/** Everything that points buy. */
export const rewardsSpendOffersSelector = createSelector(
  rewardsOffersSelector,
  ({ internal, internalWebview, paypal }) => [...internal, ...internalWebview, ...paypal],
);

export const selectRewardDetailsSelector = ({ rewards }: RootState, rewardId: number) => {
  const { partner, internal, internalWebview, paypal } = rewards.offers;
  return (
    [partner, internal, internalWebview, paypal].flat().find(({ id }) => id === rewardId) ?? null
  );
};

/** How the claim of an offer stands; that of another one is none of its business. */
export const rewardsRedeemSelector = ({ rewards }: RootState, rewardId: number): RequestState =>
  rewards.redeem.offerId === rewardId ? rewards.redeem : idle;
