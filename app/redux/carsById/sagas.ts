import { call, put, select, take } from 'typed-redux-saga';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { get } from '#/utils/rest/client';
import { bodyOf } from '#/utils/rest/errors';
import { completeVehicleWebAuthSuccess, linkAccountSuccess } from '../accountLink/slice';
import { getChargingSettingsRequest } from '../chargingSettings/slice';
import { checkTrimOfCurrentCar } from '../evSetup/slice';
import { endOf, isSaving } from '../saving';
import { statusByCarIdRequest } from '../statusByCarId/slice';
import {
  firstProfileSelector,
  getUserProfileSuccess,
  profileSelector,
  updateAppDataRequest,
} from '../userProfile/slice';
import { createVehicleSuccess } from '../vehicleCreation/slice';
import { latest, untilLoaded, untilSaved } from '../workers';
import {
  carNotFound,
  carSelector,
  carsByIdFailure,
  carsByIdFetchingSelector,
  carsByIdRequest,
  carsByIdSelect,
  carsByIdSelector,
  carsByIdSuccess,
  selectNextCar,
  withName,
} from './slice';
import type { Car } from './types';

export async function loadCars() {
  const response = await get<Car[]>({ endpoint: API_CONFIG.USER_DEVICES_ENDPOINT });
  const noAnswer = translate('errorMessage.noCarDataUser', { email: APP_CONFIG.EMAIL_SUPPORT });
  return bodyOf(response, noAnswer).map(withName);
}

function* getUserCars({ payload }: ReturnType<typeof carsByIdRequest>) {
  yield* put(carsByIdSuccess({ cars: yield* call(loadCars) }));
  payload.onSuccess?.();
}

/** The car that shows stays, also when the choice couldn't be stored; else the one chosen last. */
function* selectInitialCar() {
  // The choice is kept in the profile, which is asked for together with the cars.
  const { profile } = yield* untilLoaded(firstProfileSelector);
  const { cars, isGuessed, selectedCarById } = yield* select(carsByIdSelector);
  const find = (carId?: number) => cars?.find(({ id }) => id === carId);
  const isUnknown = profile.id === undefined;
  if (find(selectedCarById) && (isUnknown || !isGuessed)) return;
  const chosen = find(profile.mobile_app_settings?.selectedCarId) ?? cars?.[0];
  if (chosen?.id) yield* put(carsByIdSelect({ carId: chosen.id, isGuessed: isUnknown }));
}

function* loadCurrentCar({ payload: { carId } }: ReturnType<typeof carsByIdSelect>) {
  // The state goes first: it is what the user waits for.
  yield* put(statusByCarIdRequest({ carId }));
  yield* put(getChargingSettingsRequest({ carId }));
  const trim = (yield* select(carSelector))?.trim;
  if (trim) yield* put(checkTrimOfCurrentCar({ trim }));
}

function* storeChoice({ payload }: ReturnType<typeof carsByIdSelect>) {
  const { carId, isGuessed } = payload;
  const { mobile_app_settings } = yield* select(profileSelector);
  // Another choice may still be on its way there.
  const isSettled = !(yield* select(isSaving(updateAppDataRequest)));
  if (isGuessed || (isSettled && mobile_app_settings?.selectedCarId === carId)) return;
  while (true) {
    yield* put(updateAppDataRequest({ mobileAppSettings: { selectedCarId: carId } }));
    yield* take(endOf(updateAppDataRequest));
    yield* untilSaved(updateAppDataRequest);
    if ((yield* select(profileSelector)).mobile_app_settings?.selectedCarId === carId) return;
    // The next profile that arrives tells that the server can be reached again.
    yield* take(getUserProfileSuccess);
  }
}

function* selectNextAvailableCar({ payload }: ReturnType<typeof selectNextCar>) {
  const { currentCarId, cars } = payload;
  const index = cars?.findIndex(({ id }) => id === currentCarId) ?? -1;
  if (!cars || cars.length < 2 || index < 0) return;
  yield* put(carsByIdSelect({ carId: cars[(index + 1) % cars.length].id }));
}

/** The tabs stay open when their car has gone, and speak of the next one from now on. */
function* lookForCar() {
  const { selectedCarById } = yield* select(carsByIdSelector);
  if (!(yield* select(carsByIdFetchingSelector))) yield* put(carsByIdRequest());
  const { cars } = yield* untilLoaded(carsByIdSelector);
  if (!selectedCarById || !cars || cars.some(({ id }) => id === selectedCarById)) return;
  SnackbarProvider.show(SNACKBAR_CONFIG.INFO_CAR_REMOVED);
}

export function* carsByIdSaga() {
  yield* latest(carsByIdRequest, getUserCars, {
    failure: carsByIdFailure,
    overtakenBy: [createVehicleSuccess, completeVehicleWebAuthSuccess, linkAccountSuccess],
  });
  yield* latest(carNotFound, lookForCar);
  yield* latest(carsByIdSuccess, selectInitialCar);
  yield* latest(getUserProfileSuccess, function* () {
    if ((yield* select(carsByIdSelector)).isGuessed) yield* selectInitialCar();
  });
  yield* latest(carsByIdSelect, loadCurrentCar);
  yield* latest(carsByIdSelect, storeChoice);
  yield* latest(selectNextCar, selectNextAvailableCar);
}
