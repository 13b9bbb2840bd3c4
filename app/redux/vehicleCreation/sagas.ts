import { call, put, select } from 'typed-redux-saga';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { APP_CONFIG } from '#/config/appConfig';
import { OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { forget, push, replaceFrom } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { createOnce } from '#/utils/createOnce';
import { setOnboardingStatus } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import { isRefusal } from '#/utils/rest/client';
import { bodyOf, KnownFailure } from '#/utils/rest/errors';
import { isCarLinkedAlready } from '../accountLink/sagas';
import { linkAccountUnmount } from '../accountLink/slice';
import { loadCars } from '../carsById/sagas';
import {
  carsByIdRequest,
  carsSelector,
  getAddedCars,
  userSelectCar,
  withName,
} from '../carsById/slice';
import type { Car } from '../carsById/types';
import { type CarBeingCreated, getCarBeingCreated } from '../evSetup/slice';
import { isOnboardingInProgress } from '../onboarding/slice';
import { type Asked, createWriter } from '../workers';
import {
  createVehicleFailure,
  createVehicleFromTrimRequest,
  createVehicleSuccess,
  createVehicleUnmount,
} from './slice';

const write = createWriter();

const { CarApiConnectionError, CarApiIntegrationError, CarSettings, ConfirmCarDetails } =
  AppStackRouteNames;
/** They would create the car again: nothing may lead back to them. */
const SET_UP_SCREENS = [
  AppStackRouteNames.EVSetup,
  AppStackRouteNames.EVManualDetails,
  AppStackRouteNames.SelectCarModel,
  AppStackRouteNames.SelectCarTrim,
  AppStackRouteNames.CarApiInfo,
];

/** A second car of the same model is one more. */
function createCar({ make, model, trim, vin }: CarBeingCreated, known: Car[] | null) {
  const description = [make, model, trim].map((part) => part?.name ?? '').join(' ');
  return createOnce({
    kind: 'car',
    known,
    looksFirst: true,
    load: loadCars,
    find: (cars, before) => getAddedCars(cars, before).find((car) => car.trim?.id === trim?.id),
    ask: async () => {
      const car = { description, trimId: trim?.id, vin };
      const response = await apiService.createVehicleFromTrim(car);
      const noAnswer = translate('errorMessage.tryAgain');
      if (response.status !== 201) throw new KnownFailure(noAnswer);
      return bodyOf(response, noAnswer);
    },
  });
}

function openRefusal() {
  if (APP_CONFIG.ADD_CAR_ENABLED) push(CarApiIntegrationError);
  else push(CarApiConnectionError, { email: APP_CONFIG.EMAIL_SUPPORT });
}

function* createVehicle(_: unknown, { state, isStillThere }: Asked) {
  const isOnboarding = isOnboardingInProgress(state);
  const wanted = getCarBeingCreated(state) ?? {};
  try {
    // It has come with the link, and the screen that asked for that moves on.
    if (yield* isCarLinkedAlready(wanted)) return;
    const known = yield* select(carsSelector);
    const car = withName(yield* call(createCar, wanted, known));
    yield* put(createVehicleSuccess({ car }));
    yield* put(linkAccountUnmount());
    if (isOnboarding) setOnboardingStatus({ [OnboardingStep.CarSetup]: 'done' });
    else yield* put(carsByIdRequest());
    if (!isStillThere()) {
      forget(SET_UP_SCREENS);
      SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_VEHICLE_ADDED);
      yield* put(createVehicleUnmount());
    } else if (isOnboarding) {
      push(ConfirmCarDetails);
    } else {
      yield* put(userSelectCar({ selectedCarId: car.id }));
      replaceFrom(SET_UP_SCREENS, CarSettings);
    }
  } catch (error) {
    if (!isOnboarding && isRefusal(error) && isStillThere()) openRefusal();
    throw error;
  }
}

export function* vehicleCreationSaga() {
  yield* write(createVehicleFromTrimRequest, createVehicle, {
    failure: createVehicleFailure,
    getWanted: (_, state) => getCarBeingCreated(state)?.trim?.id,
  });
}
