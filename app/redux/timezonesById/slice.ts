import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { Timezone } from './types';

type TimezonesState = RequestState & {
  timezones?: Timezone[];
  /** Every zone that a load has brought, under its id. */
  [id: number]: Timezone;
};

export const timezonesByIdRequest = createAction('TIMEZONES_REQUEST');
export const timezonesByIdSuccess = createAction<{ timezones: Timezone[] }>('TIMEZONES_SUCCESS');
export const timezonesByIdFailure = createErrorAction('TIMEZONES_FAILURE');
export const timezonesByIdUnmount = createAction('TIMEZONES_UNMOUNT');

const initialState: TimezonesState = idle;

export const timezonesById = createReducer(initialState, (builder) =>
  builder
    .addCase(timezonesByIdRequest, (state) => ({ ...state, fetching: true }))
    .addCase(timezonesByIdSuccess, (state, { payload: { timezones } }) => ({
      ...state,
      ...Object.fromEntries(timezones.map((zone) => [zone.id, zone])),
      timezones,
      fetching: false,
      success: true,
    }))
    .addCase(timezonesByIdFailure, (state, { payload }) => ({ ...state, ...failed(payload.error) }))
    .addCase(timezonesByIdUnmount, () => initialState),
);

/** How a picker shows the zone: "(+0100) - Europe/London". */
export function getTimezoneLabel(zone?: Timezone) {
  if (!zone) return '';
  return zone.offset ? `(${zone.offset}) - ${zone.name}` : zone.name;
}
