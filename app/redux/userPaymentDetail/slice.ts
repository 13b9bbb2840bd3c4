import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction, type Failure } from '../createErrorAction';
import type { RootState } from '../rootReducer';
import type { PaymentDetail } from './types';

export type UserPaymentDetailState = {
  get: { fetching: boolean; success: boolean; data?: PaymentDetail; error?: Failure };
  patch: { patching: boolean; success: boolean; error?: Failure };
};

export const getUserPaymentDetailRequest = createAction('GET_USER_PAYMENT_DETAIL_REQUEST');
export const getUserPaymentDetailSuccess = createAction<{ data: PaymentDetail }>(
  'GET_USER_PAYMENT_DETAIL_SUCCESS',
);
export const getUserPaymentDetailFailure = createErrorAction('GET_USER_PAYMENT_DETAIL_FAILURE');
export const getUserPaymentDetailUnmount = createAction('GET_USER_PAYMENT_DETAIL_UNMOUNT');

export const patchUserPaymentDetailRequest = createAction<{ paypalEmailAddress: string }>(
  'PATCH_USER_PAYMENT_DETAIL_REQUEST',
);
/** A change has reached the server, from the store or from a query: both take it over. */
export const patchUserPaymentDetailSuccess = createAction<{ data?: PaymentDetail }>(
  'PATCH_USER_PAYMENT_DETAIL_SUCCESS',
);
export const patchUserPaymentDetailFailure = createErrorAction('PATCH_USER_PAYMENT_DETAIL_FAILURE');
export const patchUserPaymentDetailUnmount = createAction('PATCH_USER_PAYMENT_DETAIL_UNMOUNT');

const initialState: UserPaymentDetailState = {
  get: { fetching: false, success: false },
  patch: { patching: false, success: false },
};

export const userPaymentDetailReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getUserPaymentDetailRequest, ({ get }) => {
      get.fetching = true;
    })
    .addCase(getUserPaymentDetailSuccess, ({ get }, { payload }) => {
      Object.assign(get, { data: payload.data, fetching: false, success: true });
    })
    .addCase(getUserPaymentDetailFailure, ({ get }, { payload }) => {
      Object.assign(get, { error: payload.error, fetching: false, success: false });
    })
    .addCase(getUserPaymentDetailUnmount, (state) => ({ ...state, get: initialState.get }))
    .addCase(patchUserPaymentDetailRequest, (state) => {
      state.patch.patching = true;
    })
    .addCase(patchUserPaymentDetailSuccess, (state, { payload }) => {
      Object.assign(state.patch, { patching: false, success: true });
      if (payload.data) state.get.data = payload.data;
    })
    .addCase(patchUserPaymentDetailFailure, (state, { payload }) => {
      Object.assign(state.patch, { error: payload.error, patching: false, success: false });
    })
    .addCase(patchUserPaymentDetailUnmount, (state) => ({ ...state, patch: initialState.patch })),
);

export const getUserPaymentDetailSelector = ({ userPaymentDetail }: RootState) =>
  userPaymentDetail.get;
export const patchUserPaymentDetailSelector = ({ userPaymentDetail }: RootState) =>
  userPaymentDetail.patch;
