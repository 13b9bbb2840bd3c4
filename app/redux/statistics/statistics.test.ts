/** @jest-environment <rootDir>/jest/withBackend.js */
import { moment } from '#/i18n/dates';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { control, signIn, until, watchCalls } from '../../../jest/session';
import { carsByIdSelect } from '../carsById/slice';
import {
  chargingHistoryByCarIdDataIndicesSelector,
  getChargingHistoryByCarIdSelector,
  setChargingHistoryTimeSpan,
} from '../chargingHistoryByCarId/slice';
import { roundelsByCarIdSelector } from '../roundelsByCarId/slice';
import {
  statisticsAtIntervalsSelector,
  statisticsByTimeSpanSelector,
  statisticsRequest,
} from './slice';

const state = () => store.getState();
const request = (carId: number) =>
  statisticsRequest({
    carId,
    start: moment().subtract(30, 'days'),
    end: moment(),
    includeAlternative: true,
    timeSpan: 'month',
  });

beforeEach(async () => {
  store.dispatch(resetStore());
  await signIn('ben');
  store.dispatch(carsByIdSelect({ carId: 21 }));
});

test('totals and intervals of a span are kept side by side', async () => {
  await signIn('anna');
  const { payload } = request(11);
  store.dispatch(request(11));
  store.dispatch(statisticsRequest({ ...payload, interval: 'day', breakdownBySessionType: true }));
  await until(() => state().statistics.data?.length === 2);
  const total = statisticsByTimeSpanSelector(state());
  const rows = statisticsAtIntervalsSelector(state());
  expect(total?.alt_cost).toBeGreaterThan(total?.cost ?? 0);
  const sum = rows.reduce((energy, row) => energy + row.energy_used_kwh, 0);
  expect(sum).toBeCloseTo(total?.energy_used_kwh ?? 0, 0);
});

test('choosing the same car again keeps its figures', async () => {
  store.dispatch(request(21));
  await until(() => state().statistics.success);
  store.dispatch(carsByIdSelect({ carId: 21 }));
  expect(statisticsByTimeSpanSelector(state())).toBeDefined();
});

test('another car starts without figures, and those of the last car that come late are dropped', async () => {
  await control('next', { path: '/devices/21/statistics', delay_ms: 200 });
  const untilAnswered = watchCalls();
  store.dispatch(request(21));
  store.dispatch(carsByIdSelect({ carId: 22 }));
  await untilAnswered();
  expect(state().statistics).toEqual({ fetching: false, success: false });
});

test('a new span loads its table and its summary', async () => {
  store.dispatch(setChargingHistoryTimeSpan({ timeSpan: 'year' }));
  await until(() => roundelsByCarIdSelector(state()) !== undefined);
  await until(() => getChargingHistoryByCarIdSelector(state()).length > 0);
  expect(roundelsByCarIdSelector(state())?.ci_index).toBe(1);
  expect(chargingHistoryByCarIdDataIndicesSelector(state())).toMatchObject({
    date: 0,
    smart: 1,
    unmanagedHome: -1,
  });
});
