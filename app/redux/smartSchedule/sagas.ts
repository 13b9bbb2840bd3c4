import type { AxiosResponse } from 'axios';
import { call, put, select } from 'typed-redux-saga';
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { demoStore } from '#/demo/demoStore';
import { changeDemoSchedule } from '#/demo/schedule';
import { translate } from '#/i18n/translator';
import { get, patch } from '#/utils/rest/client';
import { bodyOf, isUnanswered } from '#/utils/rest/errors';
import { getSelectedCarById } from '../carsById/slice';
import type { ErrorActionCreator } from '../createErrorAction';
import type { RootState } from '../rootReducer';
import { type Asked, createWriter, endRequest, latest } from '../workers';
import {
  getSmartScheduleFailure,
  getSmartScheduleRequest,
  getSmartScheduleSuccess,
  smartScheduleSkipped,
  updateNextRbtFailure,
  updateNextRbtRequest,
  updateNextRbtSuccess,
  updateSmartScheduleFailure,
  updateSmartScheduleRequest,
  updateSmartScheduleSuccess,
} from './slice';
import type { ScheduleChanges, SmartScheduleRecord } from './types';

const write = createWriter();

type Call = (endpoint: string) => Promise<AxiosResponse<SmartScheduleRecord>>;
type Success = typeof getSmartScheduleSuccess | typeof updateNextRbtSuccess;

/** Sends a request for a car's schedule and stores the answer. */
function* exchange(carId: number | undefined, send: Call, success: Success) {
  if (demoStore.getState().isDemoMode || !carId) {
    yield* put(smartScheduleSkipped());
    return false;
  }
  const response = yield* call(send, API_CONFIG.getSmartScheduleEndpoint(carId));
  const schedule = bodyOf(response, translate('errorMessage.loadData'));
  // The user may have changed to another car meanwhile: one car's plan never shows for another.
  const isCurrent = (yield* select(getSelectedCarById)) === carId;
  yield* put(isCurrent ? success({ schedule }) : smartScheduleSkipped());
  return true;
}

function* getSmartSchedule() {
  if (!APP_CONFIG.SMART_SCHEDULE) {
    yield* put(smartScheduleSkipped());
    return;
  }
  const carId = yield* select(getSelectedCarById);
  yield* exchange(carId, (endpoint) => get({ endpoint }), getSmartScheduleSuccess);
}

type Callbacks = { onSuccess?: () => void; onError?: (failure: unknown) => void };

function* changeDemo(changes: ScheduleChanges, success: Success) {
  const schedule = yield* select((state: RootState) => state.smartSchedule.schedule);
  if (schedule) yield* put(success({ schedule: changeDemoSchedule(schedule, changes) }));
  return true;
}

function* change(
  carId: number | undefined,
  body: ScheduleChanges,
  [success, failure]: [Success, ErrorActionCreator],
  { onSuccess, onError }: Callbacks,
) {
  let isSent: boolean;
  try {
    isSent = demoStore.getState().isDemoMode
      ? yield* changeDemo(body, success)
      : yield* exchange(carId, (endpoint) => patch({ endpoint, body }), success);
  } catch (error) {
    yield* endRequest(error, failure);
    // Without an answer nobody knows whether it was saved.
    if (isUnanswered(error)) yield* put(getSmartScheduleRequest());
    onError?.(error);
    return;
  }
  if (isSent) onSuccess?.();
}

const updateNextRbt = ({ payload }: ReturnType<typeof updateNextRbtRequest>, { state }: Asked) =>
  change(
    getSelectedCarById(state),
    { next_ready_by_time: payload.nextRbt },
    [updateNextRbtSuccess, updateNextRbtFailure],
    payload.options,
  );

const updateSmartSchedule = (
  { payload }: ReturnType<typeof updateSmartScheduleRequest>,
  { state }: Asked,
) =>
  change(
    getSelectedCarById(state),
    { new_schedule_groups: payload.scheduleGroups },
    [updateSmartScheduleSuccess, updateSmartScheduleFailure],
    payload.options,
  );

export function* smartScheduleSaga() {
  yield* latest(getSmartScheduleRequest, getSmartSchedule, {
    failure: getSmartScheduleFailure,
    overtakenBy: [updateNextRbtSuccess, updateSmartScheduleSuccess],
  });
  yield* write(updateNextRbtRequest, updateNextRbt, {
    getChanges: ({ payload }) => ({ nextTime: payload.nextRbt }),
  });
  yield* write(updateSmartScheduleRequest, updateSmartSchedule);
}
