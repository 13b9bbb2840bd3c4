// Reports of past sessions that the server sends by mail, and the check of what there is to send.
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { DATE_RANGE_TYPE } from '#/config/enumerations';
import { createErrorAction } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';

type Available = {
  hasSessionsThisMonth: boolean;
  hasSessionsLastMonth: boolean;
  hasSessionsAllTime: boolean;
};
export type ChargingSessionCheckState = RequestState & Partial<Available>;

/** In ISO 8601; without dates it is all time. */
export type ExportRange = { fromDate?: string; toDate?: string; rangeType: DATE_RANGE_TYPE };

export const chargingSessionCheckRequest = createAction('CHARGING_SESSION_CHECK_REQUEST');
export const chargingSessionCheckSuccess = createAction<Available>(
  'CHARGING_SESSION_CHECK_SUCCESS',
);
export const chargingSessionCheckReset = createAction('CHARGING_SESSION_CHECK_RESET');
export const chargingSessionCheckFailure = createErrorAction('CHARGING_SESSION_CHECK_FAILURE');

export const chargingSessionExportRequest = createAction<ExportRange>(
  'CHARGING_SESSION_EXPORT_REQUEST',
);
export const chargingSessionExportSuccess = createAction('CHARGING_SESSION_EXPORT_SUCCESS');
export const chargingSessionExportReset = createAction('CHARGING_SESSION_EXPORT_RESET');
export const chargingSessionExportFailure = createErrorAction('CHARGING_SESSION_EXPORT_FAILURE');

const fetching: RequestState = { ...idle, fetching: true };
const succeeded: RequestState = { ...idle, success: true };

export const chargingSessionCheckReducer = createReducer<ChargingSessionCheckState>(
  idle,
  (builder) =>
    builder
      .addCase(chargingSessionCheckRequest, () => fetching)
      .addCase(chargingSessionCheckSuccess, (_, { payload }) => ({ ...succeeded, ...payload }))
      .addCase(chargingSessionCheckFailure, (state, { payload }) => ({
        ...state,
        ...failed(payload.error),
      }))
      .addCase(chargingSessionCheckReset, () => idle),
);

export const chargingSessionExportReducer = createReducer<RequestState>(idle, (builder) =>
  builder
    .addCase(chargingSessionExportRequest, () => fetching)
    .addCase(chargingSessionExportSuccess, () => succeeded)
    .addCase(chargingSessionExportFailure, (_, { payload }) => failed(payload.error))
    .addCase(chargingSessionExportReset, () => idle),
);

export const chargingSessionCheckSelector = (state: RootState) => state.chargingSessionCheck;
export const chargingSessionExportSelector = (state: RootState) => state.chargingSessionExport;
