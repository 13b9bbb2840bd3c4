import { call, put, select } from 'typed-redux-saga';
import { CARBON_INTENSITY, daysOffset } from '#/config/enumerations';
import { demoStore } from '#/demo/demoStore';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf } from '#/utils/rest/errors';
import { getSelectedCarById } from '../carsById/slice';
import { setChargingHistoryTimeSpan } from '../chargingHistoryByCarId/slice';
import { every } from '../workers';
import { roundelsByCarIdFailure, roundelsByCarIdRequest, roundelsSuccess } from './slice';

function* loadRoundels({ payload }: ReturnType<typeof roundelsByCarIdRequest>) {
  const { carId, time } = payload;
  if (!carId) throw new Error('Missing car ID');
  const summary = bodyOf(
    yield* call(apiService.getRoundelsData, carId, time),
    `Error getting car roundels data. Car ID: ${carId}, days offset: ${daysOffset[time]}`,
  );
  const { ci_index } = summary;
  const level = typeof ci_index === 'number' ? ci_index : CARBON_INTENSITY[ci_index];
  const roundels = { ...summary, ci_index: level };
  yield* put(roundelsSuccess[time]({ carId, roundels }));
}

function* loadNewSpan({ payload }: ReturnType<typeof setChargingHistoryTimeSpan>) {
  const carId = yield* select(getSelectedCarById);
  if (demoStore.getState().isDemoMode || !carId) return;
  yield* put(roundelsByCarIdRequest({ carId, time: payload.timeSpan }));
}

export function* roundelsByCarIdSaga() {
  yield* every(roundelsByCarIdRequest, loadRoundels, { failure: roundelsByCarIdFailure });
  yield* every(setChargingHistoryTimeSpan, loadNewSpan);
}
