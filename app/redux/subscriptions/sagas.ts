import type { ActionCreatorWithPayload } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import {
  getHallixSubscriptionHistoryURL,
  getHallixSubscriptionTiersURL,
  getHallixSubscriptionUsageURL,
} from '#/config/apiConfig';
import { translate } from '#/i18n/translator';
import { get, post } from '#/utils/rest/client';
import { bodyOf, isUnanswered } from '#/utils/rest/errors';
import { type Asked, createWriter, endRequest, latest } from '../workers';
import {
  getSubscriptionHistoryFailure,
  getSubscriptionHistoryRequest,
  getSubscriptionHistorySuccess,
  getSubscriptionTiersFailure,
  getSubscriptionTiersRequest,
  getSubscriptionTiersSuccess,
  getSubscriptionUsageFailure,
  getSubscriptionUsageRequest,
  getSubscriptionUsageSuccess,
  pushSelectedSubscriptionTierFailure,
  pushSelectedSubscriptionTierRequest,
  pushSelectedSubscriptionTierSuccess,
  subscriptionTiersPayloadSelector,
} from './slice';

const write = createWriter();

/** Loads from an address that only some builds have. */
const load = <Body>(getEndpoint: () => string, success: ActionCreatorWithPayload<Body>) =>
  function* () {
    const response = yield* call(async () => get<Body>({ endpoint: getEndpoint() }));
    yield* put(success(bodyOf(response, translate('errorMessage.loadData'))));
  };

async function postSelectedSubscriptionTier(selected_tier_id: number) {
  const endpoint = getHallixSubscriptionTiersURL();
  const response = await post<{ subscription_start_date: string }>({
    endpoint,
    body: { selected_tier_id },
  });
  return bodyOf(response, translate('errorMessage.loadData')).subscription_start_date;
}

function* pushSelectedSubscriptionTier(
  { payload }: ReturnType<typeof pushSelectedSubscriptionTierRequest>,
  { isStillThere }: Asked,
) {
  const { selectedTierId, onSuccess, onError } = payload;
  try {
    const tiers = yield* select(subscriptionTiersPayloadSelector);
    const tier = tiers?.find(({ id }) => id === selectedTierId);
    if (!tier) throw new Error('Could not determine selected tier from given ID');
    const startDate = yield* call(postSelectedSubscriptionTier, selectedTierId);
    yield* put(pushSelectedSubscriptionTierSuccess({ selectedTierId, startDate }));
    // It names the day on which the new plan begins.
    yield* put(getSubscriptionHistoryRequest());
    if (isStillThere()) onSuccess({ startDate, tier });
  } catch (error) {
    yield* endRequest(error, pushSelectedSubscriptionTierFailure);
    if (isUnanswered(error)) {
      // Nobody knows which plan the user has now.
      yield* put(getSubscriptionTiersRequest());
      yield* put(getSubscriptionHistoryRequest());
    }
    onError?.(error);
  }
}

export function* subscriptionsSaga() {
  yield* latest(
    getSubscriptionTiersRequest,
    load(getHallixSubscriptionTiersURL, getSubscriptionTiersSuccess),
    { failure: getSubscriptionTiersFailure, overtakenBy: [pushSelectedSubscriptionTierSuccess] },
  );
  yield* latest(
    getSubscriptionUsageRequest,
    load(getHallixSubscriptionUsageURL, getSubscriptionUsageSuccess),
    { failure: getSubscriptionUsageFailure },
  );
  yield* latest(
    getSubscriptionHistoryRequest,
    load(getHallixSubscriptionHistoryURL, getSubscriptionHistorySuccess),
    { failure: getSubscriptionHistoryFailure },
  );
  yield* write(pushSelectedSubscriptionTierRequest, pushSelectedSubscriptionTier);
}
