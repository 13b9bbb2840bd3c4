import { call, put } from 'typed-redux-saga';
import { API_CONFIG } from '#/config/apiConfig';
import { demoStore } from '#/demo/demoStore';
import { translate } from '#/i18n/translator';
import { get } from '#/utils/rest/client';
import { bodyOf, latest } from '../workers';
import {
  vehicleDatabaseFailure,
  vehicleDatabaseRequest,
  vehicleDatabaseSuccess,
  vehicleDatabaseUnmount,
} from './slice';
import type { VehicleMake, VehicleModel, VehicleTrim } from './types';

const requestLists = () =>
  Promise.all([
    get<VehicleMake[]>({ endpoint: API_CONFIG.VEHICLE_MAKES_ENDPOINT }),
    get<VehicleModel[]>({ endpoint: API_CONFIG.VEHICLE_MODELS_ENDPOINT }),
    get<VehicleTrim[]>({ endpoint: API_CONFIG.VEHICLE_TRIMS_ENDPOINT }),
  ]);

function* loadDatabase({ payload }: ReturnType<typeof vehicleDatabaseRequest>) {
  if (demoStore.getState().isDemoMode) {
    yield* put(vehicleDatabaseUnmount());
    return;
  }
  const [makes, models, trims] = yield* call(requestLists);
  const noAnswer = translate('errorMessage.gettingCarMakes');
  yield* put(
    vehicleDatabaseSuccess({
      makes: bodyOf(makes, noAnswer).map(({ id, make, icon }) => ({ id, name: make, icon })),
      models: bodyOf(models, noAnswer).map(({ id, make, model }) => ({
        id,
        makeId: make,
        name: model,
      })),
      trims: bodyOf(trims, noAnswer).map(({ id, model, trim, battery_size }) => ({
        id,
        modelId: model,
        name: trim,
        batterySize: battery_size,
      })),
    }),
  );
  payload.onSuccess?.();
}

export function* vehicleDatabaseSaga() {
  yield* latest(vehicleDatabaseRequest, loadDatabase, { failure: vehicleDatabaseFailure });
}
