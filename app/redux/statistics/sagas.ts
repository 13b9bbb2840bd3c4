import { call, put, select } from 'typed-redux-saga';
import type { Moment } from '#/i18n/dates';
import { apiService } from '#/utils/rest/apiService';
import { getSelectedCarById } from '../carsById/slice';
import { bodyOf, every } from '../workers';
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
  // Figures of a car that the user has left meanwhile would show as the new car's.
  if ((yield* select(getSelectedCarById)) !== carId) return;
  yield* put(statisticsSuccess({ byInterval: Boolean(options.interval), statistics, timeSpan }));
}

export function* statisticsSaga() {
  yield* every(statisticsRequest, loadStatistics, { failure: statisticsFailure });
}
