import { call, put, select } from 'typed-redux-saga';
import { translate } from '#/i18n/translator';
import { rememberScreen } from '#/navigation/navigationService';
import { apiService } from '#/utils/rest/apiService';
import { isRequestError } from '#/utils/rest/client';
import { bodyOf } from '#/utils/rest/errors';
import { updateTariffSuccess } from '../tariffs/slice';
import { getUserProfileRequest, userEmailSelector } from '../userProfile/slice';
import { type Asked, createWriter, endRequest, latest } from '../workers';
import {
  tariffReferrerFailure,
  tariffReferrerRequest,
  tariffReferrerSuccess,
  utilityUrlFailure,
  utilityUrlRequest,
  utilityUrlSuccess,
} from './slice';

const write = createWriter();

function* getEmail() {
  const email = yield* select(userEmailSelector);
  if (!email) throw new Error('Missing customer email');
  return email;
}

const noAnswer = () => translate('errorMessage.utilityApiError');

/** The answer while the user hasn't allowed the service to ask: nothing has failed. */
const isNotAllowedYet = (error: unknown) => isRequestError(error) && error.response?.status === 404;

function* assignTariff(
  { payload }: ReturnType<typeof tariffReferrerRequest>,
  { isStillThere }: Asked,
) {
  const { utility, tariffReferrer, onSuccess, onFailure } = payload;
  try {
    const email = yield* getEmail();
    const answer = yield* call(apiService.setUtilityApiTariffId, utility, email, tariffReferrer);
    const utilityApiTariff = bodyOf(answer, noAnswer());
    yield* put(tariffReferrerSuccess({ utilityApiTariff }));
    yield* put(updateTariffSuccess({ tariff: utilityApiTariff.price_plan_name }));
    yield* put(getUserProfileRequest());
  } catch (error) {
    if (!isNotAllowedYet(error)) yield* endRequest(error, tariffReferrerFailure);
    if (isStillThere()) onFailure();
    return;
  }
  if (isStillThere()) onSuccess();
}

function* getForm({ payload }: ReturnType<typeof utilityUrlRequest>) {
  const { utility, onSuccess, onError } = payload;
  const isStillThere = rememberScreen();
  try {
    const email = yield* getEmail();
    const answer = yield* call(apiService.createUtilityApiForm, utility, email);
    const { url } = bodyOf(answer, noAnswer());
    yield* put(utilityUrlSuccess());
    if (isStillThere()) onSuccess(url);
  } catch (error) {
    onError(error);
    throw error;
  }
}

export function* utilityApiSaga() {
  yield* latest(utilityUrlRequest, getForm, { failure: utilityUrlFailure });
  yield* write(tariffReferrerRequest, assignTariff);
}
