import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction } from '../createErrorAction';
import { type FetchState, failed, idle, loaded, set } from '../requestState';
import type { RootState } from '../rootReducer';
import type {
  SubscriptionHistoryRecord,
  SubscriptionTier,
  SubscriptionTiersAnswer,
  SubscriptionUsageRecord,
} from './types';

type SubscriptionsState = {
  tiers: FetchState<SubscriptionTier[]>;
  /** The id of the plan that the user has chosen. It may begin later than the current one ends. */
  selected: FetchState<number>;
  /** Of the current period. */
  usage: FetchState<SubscriptionUsageRecord>;
  history: FetchState<SubscriptionHistoryRecord>;
};

type Choice = {
  selectedTierId: number;
  onSuccess: (begun: { startDate: string; tier: SubscriptionTier }) => void;
  onError?: (failure: unknown) => void;
};

export const getSubscriptionTiersRequest = createAction('GET_SUBSCRIPTION_TIERS_REQUEST');
export const getSubscriptionTiersSuccess = createAction<SubscriptionTiersAnswer>(
  'GET_SUBSCRIPTION_TIERS_SUCCESS',
);
export const getSubscriptionTiersFailure = createErrorAction('GET_SUBSCRIPTION_TIERS_FAILURE');

export const getSubscriptionUsageRequest = createAction('GET_SUBSCRIPTION_USAGE_REQUEST');
export const getSubscriptionUsageSuccess = createAction<{
  current_subscription: SubscriptionUsageRecord | null;
}>('GET_SUBSCRIPTION_USAGE_SUCCESS');
export const getSubscriptionUsageFailure = createErrorAction('GET_SUBSCRIPTION_USAGE_FAILURE');

export const pushSelectedSubscriptionTierRequest = createAction<Choice>(
  'PUSH_SELECTED_SUBSCRIPTION_TIER_REQUEST',
);
export const pushSelectedSubscriptionTierSuccess = createAction<{
  selectedTierId: number;
  startDate: string;
}>('PUSH_SELECTED_SUBSCRIPTION_TIER_SUCCESS');
export const pushSelectedSubscriptionTierFailure = createErrorAction(
  'PUSH_SELECTED_SUBSCRIPTION_TIER_FAILURE',
);

export const getSubscriptionHistoryRequest = createAction('GET_SUBSCRIPTION_HISTORY_REQUEST');
export const getSubscriptionHistorySuccess = createAction<SubscriptionHistoryRecord>(
  'GET_SUBSCRIPTION_HISTORY_SUCCESS',
);
export const getSubscriptionHistoryFailure = createErrorAction('GET_SUBSCRIPTION_HISTORY_FAILURE');

const initialState: SubscriptionsState = {
  tiers: idle,
  selected: idle,
  usage: idle,
  history: idle,
};

const REQUESTS = [
  ['tiers', getSubscriptionTiersRequest, getSubscriptionTiersFailure],
  ['selected', pushSelectedSubscriptionTierRequest, pushSelectedSubscriptionTierFailure],
  ['usage', getSubscriptionUsageRequest, getSubscriptionUsageFailure],
  ['history', getSubscriptionHistoryRequest, getSubscriptionHistoryFailure],
] as const;

export const subscriptionsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getSubscriptionTiersSuccess, (state, { payload }) => ({
      ...state,
      tiers: loaded(payload.tiers),
      selected: loaded(payload.selected_tier_id),
    }))
    .addCase(getSubscriptionUsageSuccess, (state, { payload }) =>
      set(state, 'usage', loaded(payload.current_subscription)),
    )
    .addCase(pushSelectedSubscriptionTierSuccess, (state, { payload }) =>
      set(state, 'selected', loaded(payload.selectedTierId)),
    )
    .addCase(getSubscriptionHistorySuccess, (state, { payload }) =>
      set(state, 'history', loaded(payload)),
    );
  for (const [field, request, failure] of REQUESTS) {
    builder
      .addCase(request, (state) => set(state, field, { fetching: true }))
      .addCase(failure, (state, { payload }) => set(state, field, failed(payload.error)));
  }
});

export const subscriptionFetchingSelector = ({ subscriptions }: RootState) =>
  Object.values(subscriptions).some(({ fetching }) => fetching);
export const subscriptionTiersFetchingSelector = ({ subscriptions }: RootState) =>
  subscriptions.tiers.fetching;
export const subscriptionTiersErrorSelector = ({ subscriptions }: RootState) =>
  subscriptions.tiers.error;
export const subscriptionTiersPayloadSelector = ({ subscriptions }: RootState) =>
  subscriptions.tiers.payload ?? undefined;
/** The plan of the current period. */
export const subscriptionActiveTierIDSelector = ({ subscriptions }: RootState) =>
  subscriptions.usage.payload?.tier_id;
export const subscriptionSelectedTierIDSelector = ({ subscriptions }: RootState) =>
  subscriptions.selected.payload ?? undefined;
export const subscriptionUsagePayloadSelector = ({ subscriptions }: RootState) =>
  subscriptions.usage.payload ?? undefined;
export const subscriptionUsageFetchingSelector = ({ subscriptions }: RootState) =>
  subscriptions.usage.fetching;
export const subscriptionHistoryPayloadSelector = ({ subscriptions }: RootState) =>
  subscriptions.history.payload ?? undefined;
