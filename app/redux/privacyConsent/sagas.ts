import { call, put } from 'typed-redux-saga';
import { demoStore } from '#/demo/demoStore';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf } from '#/utils/rest/errors';
import { getRewardsOffers } from '../rewards/slice';
import { type Asked, createWriter, latest } from '../workers';
import { formatConsentToPayload } from './meterAddress';
import {
  addConsent,
  addConsentFailure,
  addConsentSuccess,
  getKnownData,
  getKnownDataFailure,
  getKnownDataSuccess,
} from './slice';

const write = createWriter();

function* updateConsent(
  { payload: { consent, onSuccess } }: ReturnType<typeof addConsent>,
  { isStillThere }: Asked,
) {
  yield* call(apiService.postPrivacyConsent, formatConsentToPayload(consent));
  yield* put(addConsentSuccess());
  yield* put(getRewardsOffers());
  if (isStillThere()) onSuccess?.();
}

function* loadKnownData() {
  if (demoStore.getState().isDemoMode) return;
  const data = bodyOf(yield* call(apiService.getPrivacyConsentKnownData));
  yield* put(getKnownDataSuccess({ data }));
}

export function* privacyConsentSaga() {
  yield* write(addConsent, updateConsent, { failure: addConsentFailure });
  yield* latest(getKnownData, loadKnownData, { failure: getKnownDataFailure });
}
