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
  withDays,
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

type Change = {
  send: Call;
  /** What changes the demo's plan, which no server keeps. */
  demo: ScheduleChanges;
  ends: [Success, ErrorActionCreator];
};

function* change({ state }: Asked, { send, demo, ends }: Change, callbacks: Callbacks) {
  const [success, failure] = ends;
  const { onSuccess, onError } = callbacks;
  let isSent: boolean;
  try {
    isSent = demoStore.getState().isDemoMode
      ? yield* changeDemo(demo, success)
      : yield* exchange(getSelectedCarById(state), send, success);
  } catch (error) {
    yield* endRequest(error, failure);
    // Without an answer nobody knows whether it was saved.
    if (isUnanswered(error)) yield* put(getSmartScheduleRequest());
    onError?.(error);
    return;
  }
  if (isSent) onSuccess?.();
}

const updateNextRbt = ({ payload }: ReturnType<typeof updateNextRbtRequest>, asked: Asked) => {
  const body = { next_ready_by_time: payload.nextRbt };
  const send: Call = (endpoint) => patch({ endpoint, body });
  const ends: Change['ends'] = [updateNextRbtSuccess, updateNextRbtFailure];
  return change(asked, { send, demo: body, ends }, payload.options);
};

/** A day's plan is sent whole, so it is made of what another phone may have left there. */
const updateSmartSchedule = (
  { payload: { getGroups, options } }: ReturnType<typeof updateSmartScheduleRequest>,
  asked: Asked,
) => {
  const getBody = (schedule: SmartScheduleRecord | null) => ({
    new_schedule_groups: getGroups(schedule ? withDays(schedule).schedule_groups : []),
  });
  const send: Call = async (endpoint) => {
    const now = bodyOf(await get<SmartScheduleRecord>({ endpoint }));
    return patch({ endpoint, body: getBody(now) });
  };
  const ends: Change['ends'] = [updateSmartScheduleSuccess, updateSmartScheduleFailure];
  const demo = getBody(asked.state.smartSchedule.schedule);
  return change(asked, { send, demo, ends }, options);
};

export function* smartScheduleSaga() {
  yield* latest(getSmartScheduleRequest, getSmartSchedule, {
    failure: getSmartScheduleFailure,
    overtakenBy: [updateNextRbtSuccess, updateSmartScheduleSuccess],
    triesAgain: true,
  });
  yield* write(updateNextRbtRequest, updateNextRbt, {
    getChanges: ({ payload }) => ({ nextTime: payload.nextRbt }),
  });
  yield* write(updateSmartScheduleRequest, updateSmartSchedule);
}
