import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import { type CARBON_INTENSITY, TIME_UNIT } from '#/config/enumerations';
import { getSelectedCarById } from '../carsById/slice';
import {
  chargingHistoryKey,
  chargingHistoryTimeSpanSelector,
} from '../chargingHistoryByCarId/slice';
import { createErrorAction } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';

/** What the rings of the statistics show of a span. Money is in major units. */
export type RoundelSummary = {
  /** 0 is the lowest carbon intensity, 4 the highest. */
  ci_index: number;
  total_co2: number;
  total_vary_tariff: number;
  savings: number;
  total_bill_credits: number;
  total_vary_tariff_currency: string;
};

/** The server may name the carbon level; the app counts them. */
export type SentSummary = Omit<RoundelSummary, 'ci_index'> & {
  ci_index: keyof typeof CARBON_INTENSITY;
};

export type RoundelsState = RequestState & { roundels?: Record<string, RoundelSummary> };

type Loaded = { carId: number; roundels: RoundelSummary };

export const roundelsByCarIdRequest = createAction<{ carId?: number; time: TIME_UNIT }>(
  'ROUNDELS_REQUEST',
);
export const roundelsForDayCarIdSuccess = createAction<Loaded>('ROUNDELS_FOR_DAY_SUCCESS');
export const roundelsForMonthByCarIdSuccess = createAction<Loaded>('ROUNDELS_FOR_MONTH_SUCCESS');
export const roundelsForYearByCarIdSuccess = createAction<Loaded>('ROUNDELS_FOR_YEAR_SUCCESS');
export const roundelsByCarIdFailure = createErrorAction('ROUNDELS_FAILURE');
export const roundelsByCarIdUnmount = createAction('ROUNDELS_UNMOUNT');

export const roundelsSuccess = {
  day: roundelsForDayCarIdSuccess,
  month: roundelsForMonthByCarIdSuccess,
  year: roundelsForYearByCarIdSuccess,
};

const initialState: RoundelsState = idle;

export const roundelsByCarId = createReducer(initialState, (builder) => {
  builder
    .addCase(roundelsByCarIdUnmount, () => initialState)
    .addCase(roundelsByCarIdRequest, (state) => ({ ...state, fetching: true }))
    .addCase(roundelsByCarIdFailure, (state, { payload }) => ({
      ...state,
      ...failed(payload.error),
    }));
  for (const span of Object.values(TIME_UNIT)) {
    builder.addCase(roundelsSuccess[span], (state, { payload: { carId, roundels } }) => ({
      ...state,
      roundels: { ...state.roundels, [chargingHistoryKey(carId, span)]: roundels },
      fetching: false,
      success: true,
    }));
  }
});

export const roundelsByCarIdFetchingSelector = (state: RootState) => state.roundelsByCarId.fetching;
export const roundelsByCarIdSelector = createSelector(
  (state: RootState) => state.roundelsByCarId.roundels,
  getSelectedCarById,
  chargingHistoryTimeSpanSelector,
  (roundels, carId, span) => (carId ? roundels?.[chargingHistoryKey(carId, span)] : undefined),
);
