import { call, put } from 'typed-redux-saga';
import { APP_CONFIG } from '#/config/appConfig';
import { OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { push, replaceFrom } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { setOnboardingStatus } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import { isRefusal } from '#/utils/rest/client';
import { bodyOf, KnownFailure } from '#/utils/rest/errors';
import { linkAccountUnmount } from '../accountLink/slice';
import { carsByIdRequest, userSelectCar } from '../carsById/slice';
import { type CarBeingCreated, getCarBeingCreated } from '../evSetup/slice';
import { isOnboardingInProgress } from '../onboarding/slice';
import { type Asked, createWriter } from '../workers';
import { createVehicleFailure, createVehicleFromTrimRequest, createVehicleSuccess } from './slice';

const write = createWriter();

const { CarApiConnectionError, CarApiIntegrationError, CarSettings, ConfirmCarDetails } =
  AppStackRouteNames;
const SET_UP_SCREENS = [AppStackRouteNames.EVSetup, AppStackRouteNames.EVManualDetails];

async function createCar({ make, model, trim, vin }: CarBeingCreated) {
  const description = [make, model, trim].map((part) => part?.name ?? '').join(' ');
  const response = await apiService.createVehicleFromTrim({ description, trimId: trim?.id, vin });
  const noAnswer = translate('errorMessage.tryAgain');
  if (response.status !== 201) throw new KnownFailure(noAnswer);
  return bodyOf(response, noAnswer);
}

function openRefusal() {
  if (APP_CONFIG.ADD_CAR_ENABLED) push(CarApiIntegrationError);
  else push(CarApiConnectionError, { email: APP_CONFIG.EMAIL_SUPPORT });
}

function* createVehicle(_: unknown, { state, isStillThere }: Asked) {
  const isOnboarding = isOnboardingInProgress(state);
  try {
    const car = yield* call(createCar, getCarBeingCreated(state) ?? {});
    yield* put(createVehicleSuccess({ car }));
    yield* put(linkAccountUnmount());
    if (isOnboarding) {
      setOnboardingStatus({ [OnboardingStep.CarSetup]: 'done' });
      if (isStillThere()) push(ConfirmCarDetails);
      return;
    }
    yield* put(carsByIdRequest());
    if (!isStillThere()) return;
    yield* put(userSelectCar({ selectedCarId: car.id }));
    // Nothing leads back to the forms: they would create the car again.
    replaceFrom(SET_UP_SCREENS, CarSettings);
  } catch (error) {
    if (!isOnboarding && isRefusal(error) && isStillThere()) openRefusal();
    throw error;
  }
}

export function* vehicleCreationSaga() {
  yield* write(createVehicleFromTrimRequest, createVehicle, { failure: createVehicleFailure });
}
