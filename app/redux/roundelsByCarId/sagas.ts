import { call, put, select } from 'typed-redux-saga';
import { API_CONFIG } from '#/config/apiConfig';
import { CARBON_INTENSITY, daysOffset } from '#/config/enumerations';
import { demoStore } from '#/demo/demoStore';
import { get } from '#/utils/rest/client';
import { getSelectedCarById } from '../carsById/slice';
import { setChargingHistoryTimeSpan } from '../chargingHistoryByCarId/slice';
import { bodyOf, every } from '../workers';
import {
  type RoundelSummary,
  roundelsByCarIdFailure,
  roundelsByCarIdRequest,
  roundelsSuccess,
} from './slice';

/** The server names the carbon level; the app counts them. */
type SentSummary = Omit<RoundelSummary, 'ci_index'> & {
  ci_index: 'Lowest' | 'Low' | 'Medium' | 'High' | 'Highest';
};

function* loadRoundels({ payload }: ReturnType<typeof roundelsByCarIdRequest>) {
  const { carId, time } = payload;
  if (!carId) throw new Error('Missing car ID');
  const endpoint = API_CONFIG.getRoundelsDataEndpointUrl(carId, time);
  const summary = bodyOf(
    yield* call(get<SentSummary>, { endpoint }),
    `Error getting car roundels data. Car ID: ${carId}, days offset: ${daysOffset[time]}`,
  );
  const roundels = { ...summary, ci_index: CARBON_INTENSITY[summary.ci_index] };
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
