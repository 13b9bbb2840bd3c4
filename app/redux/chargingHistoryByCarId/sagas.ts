import { call, put, select } from 'typed-redux-saga';
import { demoStore } from '#/demo/demoStore';
import { translate } from '#/i18n/translator';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf } from '#/utils/rest/errors';
import { getSelectedCarById } from '../carsById/slice';
import { every } from '../workers';
import {
  chargingHistoryByCarIdRequest,
  chargingHistoryFailure,
  historySuccess,
  setChargingHistoryTimeSpan,
} from './slice';

function* loadHistory({ payload }: ReturnType<typeof chargingHistoryByCarIdRequest>) {
  const { carId, timeSpan } = payload;
  if (!carId) throw new Error('Missing car ID');
  const response = yield* call(apiService.getChargingHistoryData, carId, timeSpan);
  const chargingHistory = bodyOf(response, translate('errorMessage.gettingHistoryData'));
  yield* put(historySuccess[timeSpan]({ carId, chargingHistory }));
}

function* loadNewSpan({ payload }: ReturnType<typeof setChargingHistoryTimeSpan>) {
  const carId = yield* select(getSelectedCarById);
  if (demoStore.getState().isDemoMode || !carId) return;
  yield* put(chargingHistoryByCarIdRequest({ carId, timeSpan: payload.timeSpan }));
}

export function* chargingHistorySaga() {
  yield* every(chargingHistoryByCarIdRequest, loadHistory, { failure: chargingHistoryFailure });
  yield* every(setChargingHistoryTimeSpan, loadNewSpan);
}
