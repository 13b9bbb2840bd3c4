import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import { TIME_UNIT } from '#/config/enumerations';
import { getSelectedCarById } from '../carsById/slice';
import { createErrorAction, type Failure } from '../createErrorAction';
import { failed } from '../requestState';
import type { RootState } from '../rootReducer';

type Cell = string | number | null;
/** Column titles, units, then one row per slot. */
export type ChargingHistoryTable = Cell[][];

const COLUMNS = {
  date: 'date-time',
  smart: 'Smart charging',
  boost: 'Boost charging',
  other: 'Other charging',
  price: 'Price',
  carbonIntensity: 'Carbon intensity',
  unmanagedHome: 'Unmanaged home charging',
  unmanagedAwayFromHome: 'Unmanaged away-from-home charging',
  unmanagedPeakHome: 'Unmanaged peak home charging',
  unmanagedOffPeakHome: 'Unmanaged off-peak home charging',
} as const;

/** Where each column is; -1 where the table lacks it. */
export type DataIndices = Record<keyof typeof COLUMNS, number>;

export type ChargingHistoryState = {
  /** The span that the statistics show. */
  timeSpan: TIME_UNIT;
  fetching: boolean;
  success: boolean | null;
  error: Failure | null;
  chartData?: Record<string, ChargingHistoryTable>;
  dataIndices?: DataIndices;
};

type Loaded = { carId: number; chargingHistory: ChargingHistoryTable };

export const setChargingHistoryTimeSpan = createAction<{ timeSpan: TIME_UNIT }>(
  'SET_HISTORY_TIME_SPAN',
);
export const chargingHistoryByCarIdRequest = createAction<{ carId?: number; timeSpan: TIME_UNIT }>(
  'CHARGING_HISTORY_REQUEST',
);
export const chargingHistoryForDayByCarIdSuccess = createAction<Loaded>(
  'CHARGING_HISTORY_DAY_SUCCESS',
);
export const chargingHistoryForMonthByCarIdSuccess = createAction<Loaded>(
  'CHARGING_HISTORY_MONTH_SUCCESS',
);
export const chargingHistoryForYearByCarIdSuccess = createAction<Loaded>(
  'CHARGING_HISTORY_YEAR_SUCCESS',
);
export const chargingHistoryFailure = createErrorAction('CHARGING_HISTORY_FAILURE');
export const chargingHistoryUnmount = createAction('CHARGING_HISTORY_UNMOUNT');

export const historySuccess = {
  day: chargingHistoryForDayByCarIdSuccess,
  month: chargingHistoryForMonthByCarIdSuccess,
  year: chargingHistoryForYearByCarIdSuccess,
};

/** The name under which a car's figures of a span are kept. */
export const chargingHistoryKey = (carId: number, timeSpan: TIME_UNIT) => `${carId}_${timeSpan}`;

function getChartData([titles = [], , ...rows]: ChargingHistoryTable) {
  const indices = Object.entries(COLUMNS).map(([name, title]) => [name, titles.indexOf(title)]);
  return { rows, dataIndices: Object.fromEntries(indices) as DataIndices };
}

const initialState: ChargingHistoryState = {
  timeSpan: 'month',
  fetching: false,
  success: false,
  error: null,
};

export const chargingHistoryByCarId = createReducer(initialState, (builder) => {
  builder
    .addCase(chargingHistoryUnmount, () => initialState)
    .addCase(chargingHistoryByCarIdRequest, (state) => ({ ...state, fetching: true }))
    .addCase(setChargingHistoryTimeSpan, (state, { payload }) => ({
      ...state,
      timeSpan: payload.timeSpan,
      success: null,
    }))
    .addCase(chargingHistoryFailure, (state, { payload }) => ({
      ...state,
      ...failed(payload.error),
    }));
  for (const span of Object.values(TIME_UNIT)) {
    builder.addCase(historySuccess[span], (state, { payload }) => {
      const { rows, dataIndices } = getChartData(payload.chargingHistory);
      const chartData = { ...state.chartData, [chargingHistoryKey(payload.carId, span)]: rows };
      return { ...state, chartData, dataIndices, fetching: false, success: true };
    });
  }
});

const NO_ROWS: ChargingHistoryTable = [];

export const chargingHistoryTimeSpanSelector = (state: RootState) =>
  state.chargingHistoryByCarId.timeSpan;
export const chargingHistoryByCarIdDataIndicesSelector = (state: RootState) =>
  state.chargingHistoryByCarId.dataIndices;
export const getChargingHistoryByCarIdSelector = createSelector(
  (state: RootState) => state.chargingHistoryByCarId.chartData,
  getSelectedCarById,
  chargingHistoryTimeSpanSelector,
  (data, carId, span) => (carId && data?.[chargingHistoryKey(carId, span)]) || NO_ROWS,
);
