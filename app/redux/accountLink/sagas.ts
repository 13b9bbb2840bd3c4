import { call, put, select } from 'typed-redux-saga';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { popTo, push, rememberScreen } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { setIntegratedCarSetUp } from '#/utils/devicePreferences';
import { apiService, getTeslaAuthType as requestTeslaAuth } from '#/utils/rest/apiService';
import { bodyOf, KnownFailure } from '#/utils/rest/errors';
import {
  carsByIdRequest,
  carsByIdSelector,
  convertToCarDetails,
  getSettingsCarId,
} from '../carsById/slice';
import type { Car } from '../carsById/types';
import { isOnboardingInProgress } from '../onboarding/slice';
import type { RootState } from '../rootReducer';
import { statusByCarIdRequest, statusByCarIdSelectedRequest } from '../statusByCarId/slice';
import { createWriter, latest } from '../workers';
import {
  completeVehicleWebAuthFailure,
  completeVehicleWebAuthRequest,
  completeVehicleWebAuthSuccess,
  getTeslaAuthType,
  getTeslaAuthTypeFailure,
  getTeslaAuthTypeSuccess,
  getVehicleAuthUrl,
  getVehicleAuthUrlFailure,
  getVehicleAuthUrlSuccess,
  linkAccountSuccess,
  linkTeslaAccountRequest,
  linkTeslaAccountRequestFailure,
} from './slice';

const write = createWriter();

const getFailureText = () => translate('errorMessage.setVehicleAuthRedirectUrlError');

function* startWebAuth({ payload }: ReturnType<typeof getVehicleAuthUrl>) {
  const { data, status } = yield* call(apiService.vehicleAuthStart, payload.trimId);
  if (status !== 200 || !data?.redirect_url) {
    throw new KnownFailure(translate('errorMessage.getVehicleAuthUrlError'));
  }
  yield* put(getVehicleAuthUrlSuccess());
  payload.onSuccess?.(data.redirect_url, data.provider);
}

function* startTeslaAuth() {
  const isStillThere = rememberScreen();
  const response = yield* call(requestTeslaAuth);
  if (response.status !== 200) throw new KnownFailure(getFailureText());
  yield* put(getTeslaAuthTypeSuccess({ teslaAuthInfo: bodyOf(response, getFailureText()) }));
  if (isStillThere()) push(AppStackRouteNames.TeslaPermissions);
}

/** Cars that are linked now: what is known of them is out of date. */
function* reloadCars() {
  yield* put(carsByIdRequest());
  const { selectedCarById } = yield* select(carsByIdSelector);
  const carId = yield* select(getSettingsCarId);
  if (carId) yield* put(statusByCarIdSelectedRequest({ carId }));
  if (yield* select(isOnboardingInProgress)) setIntegratedCarSetUp();
  else if (selectedCarById) yield* put(statusByCarIdRequest({ carId: selectedCarById }));
}

type Success = typeof completeVehicleWebAuthSuccess | typeof linkAccountSuccess;

/**
 * Hands the maker's code to the backend while the user waits. They don't stay there: a refusal has
 * a screen of its own, any other failure shows where the link was started, and that screen moves on
 * after a success.
 */
function* link(requestCars: () => Promise<Car[]>, success: Success) {
  try {
    const cars = yield* call(requestCars);
    yield* reloadCars();
    yield* put(success({ cars }));
  } catch (error) {
    popTo(AppStackRouteNames.CarApiInfo);
    if (error instanceof KnownFailure) {
      push(AppStackRouteNames.CarApiConnectionError, { email: APP_CONFIG.EMAIL_SUPPORT });
    }
    throw error;
  }
}

function* completeWebAuth({ payload }: ReturnType<typeof completeVehicleWebAuthRequest>) {
  const requestCars = async () => {
    const { data, status } = await apiService.vehicleAuthComplete(payload);
    if (status !== 201 || !data) throw new KnownFailure(getFailureText());
    return [data].flat().map(({ details }) => details);
  };
  yield* link(requestCars, completeVehicleWebAuthSuccess);
}

function* linkTeslaAccount({ payload }: ReturnType<typeof linkTeslaAccountRequest>) {
  const auth = yield* select((state: RootState) => state.accountLink.teslaAuth);
  const requestCars = async () => {
    if (!auth?.code_verifier || !auth.code_verifier_hash) {
      throw new Error('linkTeslaAccount - code_verifier missing');
    }
    const { code_verifier, code_verifier_hash } = auth;
    const cars = bodyOf(
      await apiService.connectTeslaAccountWithAuthCode(
        payload.authCode,
        code_verifier,
        code_verifier_hash,
      ),
      getFailureText(),
    );
    if (cars.length === 0) throw new KnownFailure(getFailureText());
    return convertToCarDetails(cars);
  };
  yield* link(requestCars, linkAccountSuccess);
}

export function* createLinkAccountCredentialsSaga() {
  yield* latest(getVehicleAuthUrl, startWebAuth, { failure: getVehicleAuthUrlFailure });
  yield* latest(getTeslaAuthType, startTeslaAuth, { failure: getTeslaAuthTypeFailure });
  yield* write(completeVehicleWebAuthRequest, completeWebAuth, {
    failure: completeVehicleWebAuthFailure,
  });
  yield* write(linkTeslaAccountRequest, linkTeslaAccount, {
    failure: linkTeslaAccountRequestFailure,
  });
}
