import { call, put, select } from 'typed-redux-saga';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { logError } from '#/utils/crashReporting';
import { apiService, type PlateLookup } from '#/utils/rest/apiService';
import { isNotFound } from '#/utils/rest/client';
import { bodyOf, isSessionGone, isUnanswered, KnownFailure } from '#/utils/rest/errors';
import { linkAccountUnmount } from '../accountLink/slice';
import { readLegalCountry } from '../userProfile/legalCountry';
import { createVehicleFromTrimRequest } from '../vehicleCreation/slice';
import { vehicleDatabaseRequest } from '../vehicleDatabase/slice';
import { latest, whileThere } from '../workers';
import {
  checkCarTrimForAuth,
  checkCarTrimForAuthFailure,
  checkCarTrimForAuthSuccess,
  checkTrimOfCurrentCar,
  checkTrimOfCurrentCarSuccess,
  evSetupStart,
  getCarBeingCreated,
  regLookUpFailure,
  regLookUpRequest,
  regLookUpSuccess,
  setUpScreenLeft,
} from './slice';

/** Only British plates can be looked up. */
function* startSetUp() {
  yield* put(vehicleDatabaseRequest());
  yield* put(linkAccountUnmount());
  const isBritish = (yield* readLegalCountry()) === 'GB';
  push(isBritish ? AppStackRouteNames.EVSetup : AppStackRouteNames.EVManualDetails);
}

/** Nothing is known of a plate that the server doesn't have. */
function* findCar(regPlate: string) {
  try {
    return (yield* call(apiService.getVehicleFromRegPlate, regPlate)).data;
  } catch (error) {
    if (isNotFound(error)) return {} as PlateLookup;
    if (isSessionGone(error) || isUnanswered(error)) throw error;
    logError(error);
    throw new KnownFailure(translate('evSetupScreen.regLookupExceptionMessage'));
  }
}

function* lookUpPlate({ payload: { regPlate } }: ReturnType<typeof regLookUpRequest>) {
  const { make, model, regPlateId, trim } = yield* findCar(regPlate);
  if (!make || !model || !trim) {
    const message = translate('evSetupScreen.regLookupFailureMessage');
    yield* put(regLookUpFailure({ carFound: false, error: { message } }));
    return;
  }
  yield* put(regLookUpSuccess({ make, model, regPlate: { id: regPlateId, name: regPlate }, trim }));
  if (make.name === 'Tesla') {
    const carMakeName = make.name;
    push(AppStackRouteNames.CarApiInfo, { carMakeName, secureCredentialService: false });
  } else {
    yield* put(checkCarTrimForAuth({ trim }));
  }
}

function* learnOfTrim({ id }: { id: number }) {
  const support = bodyOf(yield* call(apiService.checkCarTrimForAuth, id));
  return {
    authSupportedTrim: support.trim_supported,
    inBeta: support.in_beta,
    secureCredentialService: support.secure_credential_service,
  };
}

function* checkTrim({ payload }: ReturnType<typeof checkCarTrimForAuth>) {
  const { trim, onSuccess } = payload;
  const support = yield* learnOfTrim(trim);
  yield* put(checkCarTrimForAuthSuccess(support));
  const carMakeName = (yield* select(getCarBeingCreated))?.make?.name;
  if (support.authSupportedTrim && carMakeName) {
    push(AppStackRouteNames.CarApiInfo, { carMakeName, trimId: trim.id });
  } else if (onSuccess) {
    onSuccess();
  } else if (support.authSupportedTrim === false) {
    yield* put(createVehicleFromTrimRequest());
  } else {
    throw new KnownFailure(translate('errorMessage.tryAgain'));
  }
}

function* checkTrimOfCar({ payload }: ReturnType<typeof checkTrimOfCurrentCar>) {
  yield* put(checkTrimOfCurrentCarSuccess(yield* learnOfTrim(payload.trim)));
}

export function* setUpEVSaga() {
  yield* latest(evSetupStart, startSetUp);
  yield* latest(regLookUpRequest, whileThere(lookUpPlate, setUpScreenLeft), {
    failure: regLookUpFailure,
  });
  yield* latest(checkCarTrimForAuth, whileThere(checkTrim, setUpScreenLeft), {
    failure: checkCarTrimForAuthFailure,
  });
  yield* latest(checkTrimOfCurrentCar, checkTrimOfCar);
}
