import { call, put } from 'typed-redux-saga';
import { API_CONFIG } from '#/config/apiConfig';
import { demoStore } from '#/demo/demoStore';
import { DEMO_TIMEZONES } from '#/demo/timezones';
import { get } from '#/utils/rest/client';
import { bodyOf } from '#/utils/rest/errors';
import { latest } from '../workers';
import { timezonesByIdFailure, timezonesByIdRequest, timezonesByIdSuccess } from './slice';
import type { Timezone } from './types';

const byOffsetLargestFirst = (a: Timezone, b: Timezone) => Number(b.offset) - Number(a.offset);

function* loadTimezones() {
  if (demoStore.getState().isDemoMode) {
    yield* put(timezonesByIdSuccess({ timezones: DEMO_TIMEZONES }));
    return;
  }
  const response = yield* call(get<Timezone[]>, { endpoint: API_CONFIG.TIMEZONES_ENDPOINT_URL });
  const zones = bodyOf(response, 'Error getting car timezones data.');
  yield* put(timezonesByIdSuccess({ timezones: [...zones].sort(byOffsetLargestFirst) }));
}

export function* timezonesByIdSaga() {
  yield* latest(timezonesByIdRequest, loadTimezones, { failure: timezonesByIdFailure });
}
