import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SessionSummary } from '#/screens/sessions/types';
import { createErrorAction, type Failure } from '../createErrorAction';
import type { RootState } from '../rootReducer';

type SessionSummaryState = {
  sessionFetching: boolean;
  sessionSuccess: boolean;
  sessionError: Failure | null;
  /** The last one that has come, of whatever session. */
  sessionSummary: SessionSummary | null;
};

export const sessionSummaryRequest = createAction<{ sessionId: string }>('SESSION_SUMMARY_REQUEST');
export const sessionSummarySuccess = createAction<{ sessionSummary: SessionSummary }>(
  'SESSION_SUMMARY_SUCCESS',
);
export const sessionSummaryFailure = createErrorAction('SESSION_SUMMARY_FAILURE');

const initialState: SessionSummaryState = {
  sessionFetching: false,
  sessionSuccess: false,
  sessionError: null,
  sessionSummary: null,
};

export const timelineByDeviceId = createReducer(initialState, (builder) =>
  builder
    .addCase(sessionSummaryRequest, (state) => ({
      ...state,
      sessionFetching: true,
      sessionError: null,
    }))
    .addCase(sessionSummarySuccess, (state, { payload }) => ({
      ...state,
      sessionFetching: false,
      sessionSuccess: true,
      sessionSummary: payload.sessionSummary,
    }))
    .addCase(sessionSummaryFailure, (state, { payload }) => ({
      ...state,
      sessionFetching: false,
      sessionSuccess: false,
      sessionError: payload.error,
    })),
);

export const sessionFetchingSelector = (state: RootState) =>
  state.timelineByDeviceId.sessionFetching;
export const sessionErrorSelector = (state: RootState) => state.timelineByDeviceId.sessionError;
export const sessionSummarySelector = (state: RootState, sessionId: string) => {
  const { sessionSummary } = state.timelineByDeviceId;
  return sessionSummary?.id === sessionId ? sessionSummary : null;
};
