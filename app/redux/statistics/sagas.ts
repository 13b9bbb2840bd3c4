import type { Action } from '@reduxjs/toolkit';
import { call, put, race, take } from 'typed-redux-saga';
import type { Moment } from '#/i18n/dates';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf } from '#/utils/rest/errors';
import { carsByIdSelect } from '../carsById/slice';
import { every } from '../workers';
import { statisticsFailure, statisticsMissed, statisticsRequest, statisticsSuccess } from './slice';

/** With milliseconds and the offset of the app's time zone. */
const write = (moment: Moment) => moment.format('YYYY-MM-DDTHH:mm:ss.SSSZ');

function* loadStatistics({ payload }: ReturnType<typeof statisticsRequest>) {
  const { carId, start, end, timeSpan, ...options } = payload;
  const range = { carId, start: write(start), end: write(end) };
  const response = yield* call(apiService.getStatistics, range, options);
  const facts = [
    `Statistics Failure. Car ID: ${carId}`,
    `start: ${start.toISOString()}`,
    `end: ${end.toISOString()}`,
    `interval: ${options.interval}`,
    `breakdownBySessionType: ${options.breakdownBySessionType}`,
  ];
  const statistics = bodyOf(response, facts.join(', '));
  yield* put(statisticsSuccess({ byInterval: Boolean(options.interval), statistics, timeSpan }));
}

/** What arrives of a car that the user has left would show as the new car's. */
function* loadUnlessLeft(action: ReturnType<typeof statisticsRequest>) {
  const { carId, timeSpan, interval } = action.payload;
  const isLeft = (other: Action) => carsByIdSelect.match(other) && other.payload.carId !== carId;
  try {
    yield* race({ loaded: call(loadStatistics, action), left: take(isLeft) });
  } catch (error) {
    yield* put(statisticsMissed({ timeSpan, byInterval: Boolean(interval) }));
    throw error;
  }
}

export function* statisticsSaga() {
  yield* every(statisticsRequest, loadUnlessLeft, { failure: statisticsFailure });
}
