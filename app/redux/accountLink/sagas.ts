/*
 * Links cars from a maker's account to the user's own, either through a web sign-in that the
 * backend starts and completes for a trim, or through Tesla's sign-in. Preparing a sign-in first
 * searches for cars that are linked already and, if it finds them, ends with the success action at
 * once. Otherwise the user signs in, and a second request hands the code to the backend through
 * the shared `link`. For Tesla the first step has to come before the second, as the verifier waits
 * in the state between them. After a success the cars are stored first and reloaded next.
 */
import { call, put, select } from 'typed-redux-saga';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { popTo, push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { createOnce, findCreated } from '#/utils/createOnce';
import { setIntegratedCarSetUp } from '#/utils/devicePreferences';
import { apiService, getTeslaAuthType as requestTeslaAuth } from '#/utils/rest/apiService';
import { bodyOf, KnownFailure, OutcomeUnknown } from '#/utils/rest/errors';
import { loadCars } from '../carsById/sagas';
import {
  carsByIdRequest,
  carsByIdSelector,
  carsSelector,
  convertToCarDetails,
  getCarDetail,
  getLinkedCars,
  getSettingsCarId,
  withName,
} from '../carsById/slice';
import type { Car } from '../carsById/types';
import type { CarBeingCreated } from '../evSetup/slice';
import { isOnboardingInProgress } from '../onboarding/slice';
import type { RootState } from '../rootReducer';
import { statusByCarIdRequest, statusByCarIdSelectedRequest } from '../statusByCarId/slice';
import { createWriter, latest, whileThere } from '../workers';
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
  linkAccountUnmount,
  linkTeslaAccountRequest,
  linkTeslaAccountRequestFailure,
} from './slice';

const write = createWriter();

const getFailureText = () => translate('errorMessage.setVehicleAuthRedirectUrlError');

/**
 * Cars that are linked now: what is known of them is out of date. The link is stored first, as it
 * would overtake the load of the list.
 */
function* reloadCars() {
  // Doesn't wait for the list: the ids below are those in the state at this moment. The car open
  // in the settings and the selected car each get their status asked for separately.
  yield* put(carsByIdRequest());
  const { selectedCarById } = yield* select(carsByIdSelector);
  const carId = yield* select(getSettingsCarId);
  if (carId) yield* put(statusByCarIdSelectedRequest({ carId }));
  // During onboarding the set-up is noted in the device's preferences, and no status is asked for
  // the selected car.
  if (yield* select(isOnboardingInProgress)) setIntegratedCarSetUp();
  else if (selectedCarById) yield* put(statusByCarIdRequest({ carId: selectedCarById }));
}

/** Whether a car may be one of those that the link was for. */
type Filter = (car: Car) => boolean;
/**
 * The two ways set different flags in the slice, so each caller passes the action that belongs to
 * its way.
 */
type Success = typeof completeVehicleWebAuthSuccess | typeof linkAccountSuccess;

const isTesla: Filter = (car) => getCarDetail(car, 'make').name === 'Tesla';

/**
 * Both the search before a sign-in and the linking itself use this description, so they agree on
 * which cars count as linked.
 */
const searchFor = (isMeant: Filter) => ({
  kind: 'link',
  load: loadCars,
  find: (now: Car[], before: Car[]) => {
    // An empty array is truthy, so "nothing found" has to be undefined. Otherwise a check such as
    // `!cars` would take an empty list for a success.
    const linked = getLinkedCars(now, before).filter(isMeant);
    return linked.length > 0 ? linked : undefined;
  },
});

/** Spares the user the maker's pages when only the answer of the last attempt was lost. */
function* isLinkedAlready(isMeant: Filter, success: Success) {
  // Returns true after it has dispatched the success and the reloads itself, so the caller has
  // nothing left to do but stop.
  const cars = yield* call(() => findCreated(searchFor(isMeant)));
  if (!cars) return false;
  yield* put(success({ cars }));
  yield* reloadCars();
  return true;
}

/**
 * Compares ids strictly. Without a `trimId` the cars that have no trim pass, as undefined equals
 * undefined.
 */
const isOfTrim =
  (trimId?: number): Filter =>
  ({ trim }) =>
    trim?.id === trimId;

/** Whether a car that its owner goes on without a link for has been linked after all. */
export const isCarLinkedAlready = ({ make, trim }: CarBeingCreated) =>
  make?.name === 'Tesla'
    ? isLinkedAlready(isTesla, linkAccountSuccess)
    : isLinkedAlready(isOfTrim(trim?.id), completeVehicleWebAuthSuccess);

function* startWebAuth({ payload }: ReturnType<typeof getVehicleAuthUrl>) {
  // On this path `onSuccess` isn't called, as there is no address to open; the screen learns of
  // the link from the success action.
  if (yield* isLinkedAlready(isOfTrim(payload.trimId), completeVehicleWebAuthSuccess)) return;
  const { data, status } = yield* call(apiService.vehicleAuthStart, payload.trimId);
  // A 200 without an address is a failure too, since the user could not be sent anywhere.
  if (status !== 200 || !data?.redirect_url) {
    throw new KnownFailure(translate('errorMessage.getVehicleAuthUrlError'));
  }
  yield* put(getVehicleAuthUrlSuccess());
  payload.onSuccess?.(data.redirect_url, data.provider);
}

function* startTeslaAuth() {
  if (yield* isLinkedAlready(isTesla, linkAccountSuccess)) return;
  const response = yield* call(requestTeslaAuth);
  if (response.status !== 200) throw new KnownFailure(getFailureText());
  // Stored before the screen opens, because `linkTeslaAccount` later reads the verifier from the
  // state.
  yield* put(getTeslaAuthTypeSuccess({ teslaAuthInfo: bodyOf(response, getFailureText()) }));
  push(AppStackRouteNames.TeslaPermissions);
}

type Link = {
  isMeant: Filter;
  ask: () => Promise<Car[]>;
  success: Success;
};

/**
 * Hands the maker's code to the backend while the user waits. They don't stay there: a refusal has
 * a screen of its own, any other failure shows where the link was started, and that screen moves on
 * after a success.
 */
function* link({ isMeant, ask, success }: Link) {
  try {
    // The cars known before the request, against which newly linked ones can be told apart.
    const known = yield* select(carsSelector);
    const linked = yield* call(() => createOnce({ ...searchFor(isMeant), known, ask }));
    const cars = linked.map(withName);
    // No cars means no link, whatever the status was. As a KnownFailure it leads to the connection
    // error screen below.
    if (cars.length === 0) throw new KnownFailure(getFailureText());
    yield* put(success({ cars }));
    yield* reloadCars();
  } catch (error) {
    // Goes back first and then opens the error screen, so that closing it leads to the screen
    // where the link was started.
    popTo(AppStackRouteNames.CarApiInfo);
    if (error instanceof KnownFailure && !(error instanceof OutcomeUnknown)) {
      push(AppStackRouteNames.CarApiConnectionError, { email: APP_CONFIG.EMAIL_SUPPORT });
    }
    // Thrown on after the navigation, so that the worker still sees the failure.
    throw error;
  }
}

function* completeWebAuth({ payload }: ReturnType<typeof completeVehicleWebAuthRequest>) {
  const { carId, trimId } = payload;
  yield* link({
    // Renewing the link of car 11 accepts car 11 and no other, even one of the same trim. Without
    // a `carId` the trim decides.
    isMeant: ({ id, trim }) => (carId ? id === carId : trim?.id === trimId),
    ask: async () => {
      const response = await apiService.vehicleAuthComplete(payload);
      // One car or a list both end up as a flat list: a single `x` becomes `[x]`, and `[x, y]`
      // stays as it is.
      const linked = [bodyOf(response, getFailureText())].flat();
      return response.status === 201 ? linked.map(({ details }) => details) : [];
    },
    success: completeVehicleWebAuthSuccess,
  });
}

function* linkTeslaAccount({ payload }: ReturnType<typeof linkTeslaAccountRequest>) {
  const auth = yield* select((state: RootState) => state.accountLink.teslaAuth);
  yield* link({
    isMeant: isTesla,
    ask: async () => {
      // Missing when the Tesla sign-in was never prepared. A plain Error is no KnownFailure, so it
      // isn't shown as a refusal by the maker.
      if (!auth?.code_verifier || !auth.code_verifier_hash) {
        throw new Error('linkTeslaAccount - code_verifier missing');
      }
      const { code_verifier, code_verifier_hash } = auth;
      const response = await apiService.connectTeslaAccountWithAuthCode(
        payload.authCode,
        code_verifier,
        code_verifier_hash,
      );
      return convertToCarDetails(bodyOf(response, getFailureText()));
    },
    success: linkAccountSuccess,
  });
}

/**
 * The two preparations are tied to `linkAccountUnmount`. The two completions are not, and share
 * one writer, as their requests change data on the server.
 */
export function* createLinkAccountCredentialsSaga() {
  yield* latest(getVehicleAuthUrl, whileThere(startWebAuth, linkAccountUnmount), {
    failure: getVehicleAuthUrlFailure,
  });
  yield* latest(getTeslaAuthType, whileThere(startTeslaAuth, linkAccountUnmount), {
    failure: getTeslaAuthTypeFailure,
  });
  yield* write(completeVehicleWebAuthRequest, completeWebAuth, {
    failure: completeVehicleWebAuthFailure,
  });
  yield* write(linkTeslaAccountRequest, linkTeslaAccount, {
    failure: linkTeslaAccountRequestFailure,
  });
}
