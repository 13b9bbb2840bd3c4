/*
 * Keeps the user's bill credits together with the state of their request. The saga answers a
 * request with a success, whose payload is spread into the state, or with a failure. Unmounting
 * drops it all.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { BillCreditsMonth } from './types';

/**
 * Both the payload of the success and part of the state, so the field names have to match.
 */
type Credits = {
  billCreditsCurrency?: string;
  /** The months that the user may see. */
  history: BillCreditsMonth[];
  totalBillCredits: number;
};
type BillCreditsState = RequestState & Credits;

export const billCreditsRequest = createAction('BILL_CREDITS_REQUEST');
export const billCreditsSuccess = createAction<Credits>('BILL_CREDITS_SUCCESS');
export const billCreditsFailure = createErrorAction('BILL_CREDITS_FAILURE');
export const billCreditsClearError = createAction('BILL_CREDITS_CLEAR_ERROR');
export const billCreditsUnmount = createAction('BILL_CREDITS_UNMOUNT');

const initialState: BillCreditsState = { ...idle, history: [], totalBillCredits: 0 };

/**
 * A request changes only `fetching`, so months loaded earlier stay visible during a reload.
 * Clearing the error keeps them too.
 */
export const billCreditsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(billCreditsRequest, (state) => ({ ...state, fetching: true }))
    .addCase(billCreditsSuccess, (state, { payload }) => ({
      ...state,
      ...payload,
      fetching: false,
      success: true,
    }))
    .addCase(billCreditsFailure, (state, { payload }) => ({ ...state, ...failed(payload.error) }))
    .addCase(billCreditsClearError, (state) => ({ ...state, error: null }))
    .addCase(billCreditsUnmount, () => initialState),
);
