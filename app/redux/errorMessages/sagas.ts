import { call, put, select } from 'typed-redux-saga';
import { API_CONFIG } from '#/config/apiConfig';
import { demoStore } from '#/demo/demoStore';
import { translate } from '#/i18n/translator';
import { get } from '#/utils/rest/client';
import { bodyOf } from '#/utils/rest/errors';
import { getSelectedCarById } from '../carsById/slice';
import { every } from '../workers';
import { getErrorMessagesFailure, getErrorMessagesRequest, getErrorMessagesSuccess } from './slice';
import type { DeviceErrorMessage } from './types';

/** The messages that the app shows, the most important first. */
const KINDS = [
  'EXTERNAL_API_ACCOUNT_NOT_VALID',
  'VEHICLE_OFFLINE',
  'EVSE_OFFLINE',
  'NOT_ENOUGH_SOLAR',
  'PRICE_THRESHOLD_TOO_LOW_MAX_CHARGE_PCT',
  'NOT_ENOUGH_TIME_MAX_CHARGE_PCT',
];

const rank = ({ message_id }: DeviceErrorMessage) => KINDS.indexOf(message_id);

function* loadMessages({ payload }: ReturnType<typeof getErrorMessagesRequest>) {
  const carId = yield* select(getSelectedCarById);
  if (demoStore.getState().isDemoMode || !carId) {
    yield* put(getErrorMessagesSuccess({ errorMessages: [] }));
    return;
  }
  const endpoint = API_CONFIG.getErrorMessagesEndpoint(carId);
  const response = yield* call(get<DeviceErrorMessage[]>, { endpoint });
  // The user has changed to another car, whose own messages follow.
  if (carId !== (yield* select(getSelectedCarById))) return;
  const errorMessages = bodyOf(response, translate('errorMessage.loadData'))
    .filter((message) => message && rank(message) >= 0)
    .sort((a, b) => rank(a) - rank(b));
  yield* put(getErrorMessagesSuccess({ errorMessages }));
  payload.onSuccess?.(errorMessages);
}

/** Each request is answered: the dashboard's and that of a new price limit may come together. */
export function* errorMessagesSaga() {
  yield* every(getErrorMessagesRequest, loadMessages, { failure: getErrorMessagesFailure });
}
