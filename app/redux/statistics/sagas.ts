import type { Action } from '@reduxjs/toolkit';
import { call, put, race, take } from 'typed-redux-saga';
import type { Moment } from '#/i18n/dates';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf } from '#/utils/rest/errors';
import { carsByIdSelect } from '../carsById/slice';
import { every } from '../workers';
import { statisticsFailure, statisticsRequest, statisticsSuccess } from './slice';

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
  const isLeft = (other: Action) =>
    carsByIdSelect.match(other) && other.payload.carId !== action.payload.carId;
  yield* race({ loaded: call(loadStatistics, action), left: take(isLeft) });
}

export function* statisticsSaga() {
  yield* every(statisticsRequest, loadUnlessLeft, { failure: statisticsFailure });
}
