import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { TIME_UNIT, timeSpanToInterval } from '#/config/enumerations';
import type { Moment } from '#/i18n/dates';
import { carsByIdSelect } from '../carsById/slice';
import { chargingHistoryTimeSpanSelector } from '../chargingHistoryByCarId/slice';
import { createErrorAction, type Failure } from '../createErrorAction';
import { failed } from '../requestState';
import type { RootState } from '../rootReducer';
import type { StatisticsEntry, StatisticsRow } from './types';

/** The totals of a span, or its intervals. */
type Part = Pick<StatisticsEntry, 'timeSpan' | 'byInterval'>;

export type StatisticsState = {
  fetching: boolean;
  success: boolean;
  error?: Failure | null;
  data?: StatisticsEntry[];
  /** What couldn't be loaded: `error` doesn't tell whether the totals are missing or the intervals. */
  missing?: Part[];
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
export const statisticsMissed = createAction<Part>('STATISTICS_MISSED');
export const statisticsFailure = createErrorAction('STATISTICS_FAILURE');
export const statisticsUnmount = createAction('STATISTICS_UNMOUNT');

const initialState: StatisticsState = { fetching: false, success: false };

const without = <Item extends Part>(items: Item[] = [], { timeSpan, byInterval }: Part) =>
  items.filter((one) => one.timeSpan !== timeSpan || one.byInterval !== byInterval);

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
      missing: without(state.missing, {
        timeSpan: payload.timeSpan,
        byInterval: Boolean(payload.interval),
      }),
      fetching: true,
    }))
    .addCase(statisticsMissed, (state, { payload }) => ({
      ...state,
      missing: [...without(state.missing, payload), payload],
    }))
    .addCase(statisticsSuccess, (state, { payload }) => ({
      ...state,
      data: [...without(state.data, payload), payload],
      missing: without(state.missing, payload),
      fetching: false,
      success: true,
    }))
    .addCase(statisticsFailure, (state, { payload }) => ({ ...state, ...failed(payload.error) })),
);

const NO_ROWS: StatisticsRow[] = [];
const selectData = (state: RootState) => state.statistics.data;

/** Whether the shown span has its totals, or its intervals. */
const selectProgress = (wanted: boolean) => (state: RootState) => {
  const span = chargingHistoryTimeSpanSelector(state);
  const isPart = ({ timeSpan, byInterval }: Part) => timeSpan === span && byInterval === wanted;
  if (state.statistics.data?.some(isPart)) return 'loaded';
  return state.statistics.missing?.some(isPart) ? 'failed' : 'loading';
};
export const totalsProgressSelector = selectProgress(false);
export const intervalsProgressSelector = selectProgress(true);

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
