import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { DeviceErrorMessage } from './types';

type ErrorMessagesState = RequestState & { errorMessages: DeviceErrorMessage[] };

export const getErrorMessagesRequest = createAction(
  'GET_ERROR_MESSAGES_REQUEST',
  (payload: { onSuccess?: (messages: DeviceErrorMessage[]) => void } = {}) => ({ payload }),
);
export const getErrorMessagesSuccess = createAction<{ errorMessages: DeviceErrorMessage[] }>(
  'GET_ERROR_MESSAGES_SUCCESS',
);
export const getErrorMessagesFailure = createErrorAction('GET_ERROR_MESSAGES_FAILURE');
export const getErrorMessagesClearError = createAction('GET_ERROR_MESSAGES_CLEAR_ERROR');

const initialState: ErrorMessagesState = { ...idle, errorMessages: [] };

export const errorMessagesReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getErrorMessagesRequest, (state) => ({ ...state, fetching: true }))
    .addCase(getErrorMessagesSuccess, (state, { payload }) => ({
      ...state,
      errorMessages: payload.errorMessages,
      fetching: false,
      success: true,
    }))
    .addCase(getErrorMessagesFailure, (state, { payload }) => ({
      ...state,
      ...failed(payload.error),
    }))
    .addCase(getErrorMessagesClearError, (state) => ({ ...state, error: null })),
);
