import { call, put, race, take } from 'typed-redux-saga';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf, KnownFailure } from '#/utils/rest/errors';
import { createWriter, latest } from '../workers';
import {
  getUserPaymentDetailFailure,
  getUserPaymentDetailRequest,
  getUserPaymentDetailSuccess,
  patchUserPaymentDetailFailure,
  patchUserPaymentDetailRequest,
  patchUserPaymentDetailSuccess,
} from './slice';

const write = createWriter();

function* handleGetUserPaymentDetail() {
  // The address that the user has typed meanwhile stands.
  const { response } = yield* race({
    response: call(apiService.getUserPaymentDetail),
    typed: take(patchUserPaymentDetailRequest),
  });
  if (!response) return;
  const data = bodyOf(response, 'Get User Payment Detail Failure.');
  yield* put(getUserPaymentDetailSuccess({ data }));
}

function* handlePatchUserPaymentDetail({
  payload,
}: ReturnType<typeof patchUserPaymentDetailRequest>) {
  const { status } = yield* call(apiService.patchUserPaymentDetail, payload.paypalEmailAddress);
  if (status !== 201) throw new KnownFailure('Patch User Payment Detail Failure.');
  yield* put(patchUserPaymentDetailSuccess());
}

export function* userPaymentDetailSaga() {
  yield* latest(getUserPaymentDetailRequest, handleGetUserPaymentDetail, {
    failure: getUserPaymentDetailFailure,
  });
  yield* write(patchUserPaymentDetailRequest, handlePatchUserPaymentDetail, {
    failure: patchUserPaymentDetailFailure,
  });
}
