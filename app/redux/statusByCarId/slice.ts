import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { EVSE_OFFLINE_THRESHOLD_MINUTES } from '#/config/constants';
import { LEGACY_VEHICLE_STATE } from '#/config/enumerations';
import { DEMO_CAR, DEMO_CAR_STATE } from '#/demo/car';
import { moment } from '#/i18n/dates';
import { getSelectedCarById } from '../carsById/slice';
import { createErrorAction, type Failure } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';
import type { CarStatus } from './types';

type CarStatusState = RequestState & {
  /** The status of the car that is open in the car settings. */
  carSelectedStatus?: CarStatus;
  carStatusByCarSelectedFetching: boolean;
  carStatusByCarSelectedSuccess: boolean;
  carStatusByCarSelectedError: Failure | null;
  /** The last status of each car, under its id. */
  [carId: number]: CarStatus;
};

export const statusByCarIdRequest = createAction<{ carId?: number }>('STATUS_REQUEST');
export const statusByCarIdSuccess = createAction<{ carId: number; status: CarStatus }>(
  'STATUS_SUCCESS',
);
export const statusByCarIdFailure = createErrorAction('STATUS_FAILURE');
export const statusByCarIdUnmount = createAction('STATUS_UNMOUNT');
export const statusByCarIdSelectedRequest = createAction<{ carId?: number }>(
  'CAR_STATUS_BY_CAR_SELECTED_REQUEST',
);
export const statusByCarIdSelectedSuccess = createAction<{ carSelectedStatus: CarStatus }>(
  'CAR_STATUS_BY_CAR_SELECTED_SUCCESS',
);
export const statusByCarIdSelectedFailure = createErrorAction('CAR_STATUS_BY_CAR_SELECTED_FAILURE');
export const statusByCarIdSelectedUnmount = createAction('CAR_STATUS_BY_CAR_SELECTED_UNMOUNT');
export const statusByCarIdSetDemoMode = createAction('STATUS_BY_CAR_ID_SET_DEMO_MODE');

type ReadyBy = { readyByTime: string };
export const setSmartChargingDemoMode = createAction<ReadyBy>('SET_SMART_CHARGING_DEMO_MODE');
export const setBoostChargingDemoMode = createAction<ReadyBy>('SET_BOOST_CHARGING_DEMO_MODE');
export const setReadyByTimeDemoMode = createAction<ReadyBy>('SET_READY_BY_TIME_DEMO_MODE');

const noSelectedStatus = {
  carSelectedStatus: undefined,
  carStatusByCarSelectedFetching: false,
  carStatusByCarSelectedSuccess: false,
  carStatusByCarSelectedError: null,
};

const initialState: CarStatusState = { ...idle, ...noSelectedStatus };

const demoState = (status: CarStatus): CarStatusState => ({
  ...initialState,
  success: true,
  [DEMO_CAR.id]: status,
});

export const statusByCarId = createReducer(initialState, (builder) =>
  builder
    .addCase(statusByCarIdRequest, (state) => ({ ...state, fetching: true, success: false }))
    .addCase(statusByCarIdSuccess, (state, { payload: { carId, status } }) => ({
      ...state,
      error: null,
      fetching: false,
      success: true,
      [carId]: status,
    }))
    .addCase(statusByCarIdFailure, (state, { payload }) => ({ ...state, ...failed(payload.error) }))
    .addCase(statusByCarIdUnmount, () => initialState)
    .addCase(statusByCarIdSelectedRequest, (state) => ({
      ...state,
      carStatusByCarSelectedFetching: true,
    }))
    .addCase(statusByCarIdSelectedSuccess, (state, { payload }) => ({
      ...state,
      ...noSelectedStatus,
      carSelectedStatus: payload.carSelectedStatus,
      carStatusByCarSelectedSuccess: true,
    }))
    .addCase(statusByCarIdSelectedFailure, (state, { payload }) => ({
      ...state,
      carStatusByCarSelectedError: payload.error,
      carStatusByCarSelectedFetching: false,
      carStatusByCarSelectedSuccess: false,
    }))
    .addCase(statusByCarIdSelectedUnmount, (state) => ({ ...state, ...noSelectedStatus }))
    .addCase(statusByCarIdSetDemoMode, () => demoState(DEMO_CAR_STATE.SMART_SCHEDULED()))
    .addCase(setReadyByTimeDemoMode, (state, { payload }) => ({
      ...state,
      fetching: false,
      success: true,
      [DEMO_CAR.id]: { ...state[DEMO_CAR.id], ready_by_time: payload.readyByTime },
    }))
    .addMatcher(
      isAnyOf(setSmartChargingDemoMode, setBoostChargingDemoMode),
      (_, { type, payload }) => {
        const isBoost = type === setBoostChargingDemoMode.type;
        const status = DEMO_CAR_STATE[isBoost ? 'BOOST_NOW' : 'SMART_SCHEDULED']();
        return demoState({ ...status, ready_by_time: payload.readyByTime });
      },
    ),
);

export const getCarStatusById = (slice: CarStatusState, carId?: number): Partial<CarStatus> =>
  (carId && slice[carId]) || {};

export const statusByCarIdSelector = (state: RootState) => state.statusByCarId;
/** The current car's status; null without a current car. */
export function carStatusByIdSelector(state: RootState): CarStatus | null | undefined {
  const carId = getSelectedCarById(state);
  return carId ? state.statusByCarId[carId] : null;
}
export const getCarStatusFetching = (state: RootState) => state.statusByCarId.fetching;
export const getCarStatusSuccess = (state: RootState) => state.statusByCarId.success;
export const selectedCarStatusIdSelector = (state: RootState) =>
  state.statusByCarId.carSelectedStatus;
export const selectedCarStatusErrorSelector = (state: RootState) =>
  state.statusByCarId.carStatusByCarSelectedError;
export const selectedCarStatusFetchingSelector = (state: RootState) =>
  state.statusByCarId.carStatusByCarSelectedFetching;

/** Whether the car, or else its charger, was heard of a moment ago. */
export function isEVSEOnline(status?: Partial<CarStatus> | null) {
  const time = status?.vehicle_modified_at_externally || status?.evse_modified_at_externally;
  if (!time) return false;
  return moment().diff(time, 'minutes') < EVSE_OFFLINE_THRESHOLD_MINUTES;
}

/** Whether anything is known of the car now; a status that names no state tells nothing against. */
export const isCarOnline = (status?: Partial<CarStatus> | null) =>
  isEVSEOnline(status) || status?.vehicle_state !== LEGACY_VEHICLE_STATE.UNDEFINED;
