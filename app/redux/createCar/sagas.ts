import { call, put, select } from 'typed-redux-saga';
import { API_CONFIG } from '#/config/apiConfig';
import { translate } from '#/i18n/translator';
import { pop, push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { patch } from '#/utils/rest/client';
import { carsByIdRequest, carsByIdSelector } from '../carsById/slice';
import { statusByCarIdRequest, statusByCarIdSelectedRequest } from '../statusByCarId/slice';
import { bodyOf, KnownFailure, latest } from '../workers';
import { carUpdateFailure, carUpdateSuccess, updateCarRequest } from './slice';

type CarData = ReturnType<typeof updateCarRequest>['payload']['carData'];

export const updateCarApiRequest = (carId: number, { name, trimId }: CarData) =>
  patch({
    endpoint: API_CONFIG.getChargeSettingsEndpoint(carId),
    body: { ...(name && { description: name }), ...(trimId && { cartrim: trimId }) },
  });

function* updateCarDetails({ payload: { carData } }: ReturnType<typeof updateCarRequest>) {
  const { selectedCar, selectedCarById } = yield* select(carsByIdSelector);
  const carId = selectedCar ?? selectedCarById;
  const refused = translate('editCarScreen.updateCarError');
  if (!carId) throw new KnownFailure(refused);
  try {
    bodyOf(yield* call(updateCarApiRequest, carId, carData), refused);
  } catch {
    throw new KnownFailure(refused);
  }
  yield* put(carUpdateSuccess());
  yield* put(carsByIdRequest());
  yield* put(statusByCarIdSelectedRequest({ carId }));
  if (!selectedCar) yield* put(statusByCarIdRequest({ carId }));
  if (carData.trimId) push(AppStackRouteNames.ConfirmCarDetails);
  else if (carData.name) pop();
}

export function* updateCar() {
  yield* latest(updateCarRequest, updateCarDetails, { failure: carUpdateFailure });
}
