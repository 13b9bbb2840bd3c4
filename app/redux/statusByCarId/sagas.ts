import { call, put, select } from 'typed-redux-saga';
import { demoStore } from '#/demo/demoStore';
import { translate } from '#/i18n/translator';
import { apiService } from '#/utils/rest/apiService';
import { isRequestError } from '#/utils/rest/client';
import { bodyOf, KnownFailure } from '#/utils/rest/errors';
import { getSmartScheduleRequest } from '../smartSchedule/slice';
import { latest } from '../workers';
import {
  carStatusByIdSelector,
  statusByCarIdFailure,
  statusByCarIdRequest,
  statusByCarIdSelectedFailure,
  statusByCarIdSelectedRequest,
  statusByCarIdSelectedSuccess,
  statusByCarIdSuccess,
} from './slice';
import type { CarStatus } from './types';

const noAnswer = () => translate('errorMessage.getCars');

type Answer = ReturnType<typeof apiService.getVehicleStatus>;

const justAsked = new Map<number, Answer>();

/** The dashboard and the car's settings may ask in the same moment: one answer serves both. */
function askOnce(carId: number) {
  const answer = justAsked.get(carId) ?? apiService.getVehicleStatus(carId);
  justAsked.set(carId, answer);
  queueMicrotask(() => justAsked.delete(carId));
  return answer;
}

function* getVehicleStatus(carId: number | undefined) {
  if (!carId) throw new Error('Missing car ID');
  return bodyOf(yield* call(askOnce, carId), noAnswer());
}

function* handleGetCarStatus({ payload: { carId } }: ReturnType<typeof statusByCarIdRequest>) {
  try {
    const status = yield* getVehicleStatus(carId);
    yield* put(statusByCarIdSuccess({ carId: carId as number, status }));
  } catch (error) {
    if (!isRequestError(error) || !error.response) throw error;
    throw new KnownFailure(noAnswer(), error.response.status);
  }
}

/** The plan stands beside the state. */
function* loadPlan() {
  yield* put(getSmartScheduleRequest());
}

function* getCarStatusByCarSelected({ payload }: ReturnType<typeof statusByCarIdSelectedRequest>) {
  if (demoStore.getState().isDemoMode) {
    // It has a name, and no account behind it that could be shown or ended.
    const { vehicle_id, description } = (yield* select(carStatusByIdSelector)) ?? {};
    const carSelectedStatus = { vehicle_id, description } as CarStatus;
    yield* put(statusByCarIdSelectedSuccess({ carSelectedStatus }));
    return;
  }
  const carSelectedStatus = yield* getVehicleStatus(payload.carId);
  yield* put(statusByCarIdSelectedSuccess({ carSelectedStatus }));
}

export function* statusByCarIdSaga() {
  yield* latest(statusByCarIdRequest, handleGetCarStatus, {
    failure: statusByCarIdFailure,
    triesAgain: true,
  });
  yield* latest(statusByCarIdRequest, loadPlan);
  yield* latest(statusByCarIdSelectedRequest, getCarStatusByCarSelected, {
    failure: statusByCarIdSelectedFailure,
  });
}
