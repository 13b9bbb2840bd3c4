import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { TIME_UNIT, timeSpanToInterval } from '#/config/enumerations';
import type { Moment } from '#/i18n/dates';
import { carsByIdSelect } from '../carsById/slice';
import { chargingHistoryTimeSpanSelector } from '../chargingHistoryByCarId/slice';
import { createErrorAction, type Failure } from '../createErrorAction';
import { failed } from '../requestState';
import type { RootState } from '../rootReducer';
import type { StatisticsEntry, StatisticsRow } from './types';

export type StatisticsState = {
  fetching: boolean;
  success: boolean;
  error?: Failure | null;
  data?: StatisticsEntry[];
  /** Whose figures these are. */
  carId?: number;
};

export type StatisticsRequest = {
  carId: number;
  start: Moment;
  end: Moment;
  interval?: (typeof timeSpanToInterval)[TIME_UNIT];
  breakdownBySessionType?: boolean;
  breakdownByPricingTier?: boolean;
  includeAlternative?: boolean;
  timeSpan: TIME_UNIT;
};

export const statisticsRequest = createAction<StatisticsRequest>('STATISTICS_REQUEST');
export const statisticsSuccess = createAction<StatisticsEntry>('STATISTICS_SUCCESS');
export const statisticsFailure = createErrorAction('STATISTICS_FAILURE');
export const statisticsUnmount = createAction('STATISTICS_UNMOUNT');

const initialState: StatisticsState = { fetching: false, success: false };

export const statisticsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(statisticsUnmount, () => initialState)
    // The car that is shown already may be chosen again: its figures stay.
    .addCase(carsByIdSelect, (state, { payload }) =>
      payload.carId === state.carId ? state : initialState,
    )
    .addCase(statisticsRequest, (state, { payload }) => ({
      ...state,
      carId: payload.carId,
      fetching: true,
    }))
    .addCase(statisticsSuccess, (state, { payload }) => ({
      ...state,
      data: [
        ...(state.data ?? []).filter(
          ({ timeSpan, byInterval }) =>
            timeSpan !== payload.timeSpan || byInterval !== payload.byInterval,
        ),
        payload,
      ],
      fetching: false,
      success: true,
    }))
    .addCase(statisticsFailure, (state, { payload }) => ({ ...state, ...failed(payload.error) })),
);

const NO_ROWS: StatisticsRow[] = [];
const selectData = (state: RootState) => state.statistics.data;
const selectRows = (wanted: boolean) =>
  createSelector(
    selectData,
    chargingHistoryTimeSpanSelector,
    (data, span) =>
      data?.find(({ timeSpan, byInterval }) => timeSpan === span && byInterval === wanted)
        ?.statistics ?? NO_ROWS,
  );

export const statisticsAtIntervalsSelector = selectRows(true);
export const statisticsByTimeSpanSelector = createSelector(
  selectRows(false),
  (rows): StatisticsRow | undefined => rows[0],
);
export const statisticsFetchingSelector = (state: RootState) => state.statistics.fetching;
export const statisticsSuccessSelector = (state: RootState) => state.statistics.success;
export const statisticsErrorSelector = (state: RootState) => state.statistics.error;
