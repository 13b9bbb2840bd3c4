import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { getDemoSmartSchedule } from '#/demo/chargingSettings';
import { carsByIdSelect, carsByIdSuccess } from '../carsById/slice';
import { createErrorAction } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';
import { getUnsaved } from '../saving';
import type { ScheduleGroup, SmartScheduleRecord } from './types';

export type SmartScheduleState = RequestState & { schedule: SmartScheduleRecord | null };

type Options = { onSuccess?: () => void; onError?: (failure: unknown) => void };
type Schedule = { schedule: SmartScheduleRecord };

export const getSmartScheduleRequest = createAction('GET_SMART_SCHEDULE_REQUEST');
export const getSmartScheduleSuccess = createAction<Schedule>('GET_SMART_SCHEDULE_SUCCESS');
export const getSmartScheduleFailure = createErrorAction('GET_SMART_SCHEDULE_FAILURE');
export const updateNextRbtRequest = createAction<{ nextRbt: string; options: Options }>(
  'UPDATE_NEXT_RBT_REQUEST',
);
export const updateNextRbtSuccess = createAction<Schedule>('UPDATE_NEXT_RBT_SUCCESS');
export const updateNextRbtFailure = createErrorAction('UPDATE_NEXT_RBT_FAILURE');
export const updateSmartScheduleRequest = createAction<{
  /** Lays the user's changes over the plan as it is right before they are saved. */
  getGroups: (planned: ScheduleGroup[]) => ScheduleGroup[];
  options: Options;
}>('UPDATE_SMART_SCHEDULE_REQUEST');
export const updateSmartScheduleSuccess = createAction<Schedule>('UPDATE_SMART_SCHEDULE_SUCCESS');
export const updateSmartScheduleFailure = createErrorAction('UPDATE_SMART_SCHEDULE_FAILURE');
export const setSmartScheduleDemoMode = createAction('SET_SMART_SCHEDULE_DEMO_MODE');
/** The request has ended without anything to store: the demo, no car, another car's answer. */
export const smartScheduleSkipped = createAction('SMART_SCHEDULE_SKIPPED');

const initialState: SmartScheduleState = { ...idle, schedule: null };

/** A group that names no days sets no times. */
export const withDays = (schedule: SmartScheduleRecord): SmartScheduleRecord => ({
  ...schedule,
  schedule_groups: (schedule.schedule_groups ?? []).filter(({ days }) => days),
});

export const smartScheduleReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(carsByIdSelect, () => initialState)
    .addCase(carsByIdSuccess, (state, { payload }) =>
      payload.cars.length > 0 ? state : initialState,
    )
    .addCase(setSmartScheduleDemoMode, () => ({ ...idle, schedule: getDemoSmartSchedule() }))
    .addCase(smartScheduleSkipped, (state) => ({ ...state, fetching: false }))
    .addMatcher(
      isAnyOf(getSmartScheduleRequest, updateNextRbtRequest, updateSmartScheduleRequest),
      (state) => ({ ...state, ...idle, fetching: true }),
    )
    .addMatcher(
      isAnyOf(getSmartScheduleSuccess, updateNextRbtSuccess, updateSmartScheduleSuccess),
      (state, { payload }) => ({
        ...state,
        fetching: false,
        schedule: withDays(payload.schedule),
        success: true,
      }),
    )
    .addMatcher(
      isAnyOf(getSmartScheduleFailure, updateNextRbtFailure, updateSmartScheduleFailure),
      (state, { payload }) => ({ ...state, ...failed(payload.error) }),
    ),
);

/** The time that the user wants for the next charge, while it is being saved. */
export const getUnsavedNextTime = (state: RootState) =>
  getUnsaved<{ nextTime: string }>(updateNextRbtRequest)(state).nextTime;
