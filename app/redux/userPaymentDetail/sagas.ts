import { call, put, race, take } from 'typed-redux-saga';
import { handleMutationSuccess } from '#/utils/queries';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf, KnownFailure } from '#/utils/rest/errors';
import { createWriter, every, latest } from '../workers';
import { IncentiveDetailFilters, incentiveKeys } from './incentiveKeys';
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
  const { data, status } = yield* call(
    apiService.patchUserPaymentDetail,
    payload.paypalEmailAddress,
  );
  if (status !== 201) throw new KnownFailure('Patch User Payment Detail Failure.');
  yield* put(patchUserPaymentDetailSuccess({ data }));
}

function* sharePaymentDetail({ payload }: ReturnType<typeof patchUserPaymentDetailSuccess>) {
  const queryKey = incentiveKeys.detail(IncentiveDetailFilters.PaymentDetails);
  yield* call(handleMutationSuccess, queryKey, payload.data);
}

export function* userPaymentDetailSaga() {
  yield* latest(getUserPaymentDetailRequest, handleGetUserPaymentDetail, {
    failure: getUserPaymentDetailFailure,
    overtakenBy: [patchUserPaymentDetailSuccess],
  });
  yield* write(patchUserPaymentDetailRequest, handlePatchUserPaymentDetail, {
    failure: patchUserPaymentDetailFailure,
  });
  yield* every(patchUserPaymentDetailSuccess, sharePaymentDetail);
}
