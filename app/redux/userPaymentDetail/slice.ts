import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';
import type { PaymentDetail } from './types';

export type UserPaymentDetailState = RequestState & { data?: PaymentDetail };

export const getUserPaymentDetailRequest = createAction('GET_USER_PAYMENT_DETAIL_REQUEST');
export const getUserPaymentDetailSuccess = createAction<{ data: PaymentDetail }>(
  'GET_USER_PAYMENT_DETAIL_SUCCESS',
);
export const getUserPaymentDetailFailure = createErrorAction('GET_USER_PAYMENT_DETAIL_FAILURE');

type Change = {
  changes: PaymentDetail;
  /** A 200 doesn't save the address for a reward. */
  isForReward?: boolean;
  onSuccess?: () => void;
  onError?: (failure: unknown) => void;
};

export const patchUserPaymentDetailRequest = createAction<Change>(
  'PATCH_USER_PAYMENT_DETAIL_REQUEST',
);
export const patchUserPaymentDetailSuccess = createAction<{ data: PaymentDetail }>(
  'PATCH_USER_PAYMENT_DETAIL_SUCCESS',
);
export const patchUserPaymentDetailFailure = createErrorAction('PATCH_USER_PAYMENT_DETAIL_FAILURE');

const initialState: UserPaymentDetailState = idle;

export const userPaymentDetailReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getUserPaymentDetailRequest, (state) => ({ ...state, error: null, fetching: true }))
    .addCase(getUserPaymentDetailSuccess, (_, { payload }) => ({
      ...idle,
      data: payload.data,
      success: true,
    }))
    .addCase(getUserPaymentDetailFailure, (state, { payload }) => ({
      ...state,
      ...failed(payload.error),
    }))
    .addCase(patchUserPaymentDetailSuccess, (state, { payload }) => ({
      ...state,
      data: { ...state.data, ...payload.data },
    })),
);

export const getUserPaymentDetailSelector = (state: RootState) => state.userPaymentDetail;
