import { call, put, select } from 'typed-redux-saga';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { API_CONFIG } from '#/config/apiConfig';
import { translate } from '#/i18n/translator';
import { pop, push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { patch } from '#/utils/rest/client';
import { bodyOf, getFailureText, isUnanswered, KnownFailure } from '#/utils/rest/errors';
import { carsByIdRequest, getSelectedCarById, getSettingsCarId } from '../carsById/slice';
import { statusByCarIdRequest, statusByCarIdSelectedRequest } from '../statusByCarId/slice';
import { type Asked, createWriter } from '../workers';
import { carUpdateFailure, carUpdateSuccess, createCarUnmount, updateCarRequest } from './slice';

const write = createWriter();

type CarData = ReturnType<typeof updateCarRequest>['payload']['carData'];

export const updateCarApiRequest = (carId: number, { name, trimId }: CarData) =>
  patch({
    endpoint: API_CONFIG.getChargeSettingsEndpoint(carId),
    body: { ...(name && { description: name }), ...(trimId && { cartrim: trimId }) },
  });

function* loadCarAgain(carId: number) {
  yield* put(carsByIdRequest());
  yield* put(statusByCarIdSelectedRequest({ carId }));
  // For a car that the user has left it would only end the load of the new one's status.
  if (carId === (yield* select(getSelectedCarById))) yield* put(statusByCarIdRequest({ carId }));
}

function* updateCarDetails(
  { payload: { carData } }: ReturnType<typeof updateCarRequest>,
  { state, isStillThere }: Asked,
) {
  const carId = getSettingsCarId(state);
  const refused = translate('editCarScreen.updateCarError');
  if (!carId) throw new KnownFailure(refused);
  try {
    bodyOf(yield* call(updateCarApiRequest, carId, carData), refused);
  } catch (error) {
    const isLost = isUnanswered(error);
    // Nobody knows whether it was saved.
    if (isLost) yield* loadCarAgain(carId);
    if (isStillThere()) throw isLost ? error : new KnownFailure(refused);
    // The next form may be about another car.
    SnackbarProvider.show({ type: 'ERROR', message: isLost ? getFailureText(error) : refused });
    yield* put(createCarUnmount());
    return;
  }
  yield* put(carUpdateSuccess());
  yield* loadCarAgain(carId);
  if (!isStillThere()) return;
  if (carData.trimId) push(AppStackRouteNames.ConfirmCarDetails);
  else if (carData.name) pop();
}

export function* updateCar() {
  yield* write(updateCarRequest, updateCarDetails, { failure: carUpdateFailure });
}
