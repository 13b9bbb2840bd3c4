import { call, put } from 'typed-redux-saga';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf, KnownFailure } from '#/utils/rest/errors';
import { createWriter, endRequest, latest, untilLoaded } from '../workers';
import {
  getUserPaymentDetailFailure,
  getUserPaymentDetailRequest,
  getUserPaymentDetailSelector,
  getUserPaymentDetailSuccess,
  patchUserPaymentDetailFailure,
  patchUserPaymentDetailRequest,
  patchUserPaymentDetailSuccess,
} from './slice';

const write = createWriter();

function* handleGetUserPaymentDetail() {
  const response = yield* call(apiService.getUserPaymentDetail);
  const data = bodyOf(response, 'Get User Payment Detail Failure.');
  yield* put(getUserPaymentDetailSuccess({ data }));
}

function* handlePatchUserPaymentDetail({
  payload,
}: ReturnType<typeof patchUserPaymentDetailRequest>) {
  const { changes, isForReward, onSuccess, onError } = payload;
  try {
    const { data, status } = yield* call(apiService.patchUserPaymentDetail, changes);
    const isSaved = status === 204 || (isForReward ? status === 201 : Boolean(data));
    if (!isSaved) throw new KnownFailure('Patch User Payment Detail Failure.');
    yield* put(patchUserPaymentDetailSuccess({ data: { ...changes, ...data } }));
    if (!data) yield* put(getUserPaymentDetailRequest());
  } catch (error) {
    yield* endRequest(error, patchUserPaymentDetailFailure);
    // It may have been saved all the same: whoever hears of the failure sees where the money goes.
    yield* put(getUserPaymentDetailRequest());
    yield* untilLoaded(getUserPaymentDetailSelector);
    onError?.(error);
    return;
  }
  onSuccess?.();
}

export function* userPaymentDetailSaga() {
  yield* latest(getUserPaymentDetailRequest, handleGetUserPaymentDetail, {
    failure: getUserPaymentDetailFailure,
    overtakenBy: [patchUserPaymentDetailSuccess],
  });
  yield* write(patchUserPaymentDetailRequest, handlePatchUserPaymentDetail);
}
