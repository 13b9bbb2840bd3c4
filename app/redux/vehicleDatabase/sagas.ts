import { call, put } from 'typed-redux-saga';
import { demoStore } from '#/demo/demoStore';
import { apiService } from '#/utils/rest/apiService';
import { latest } from '../workers';
import {
  vehicleDatabaseFailure,
  vehicleDatabaseRequest,
  vehicleDatabaseSuccess,
  vehicleDatabaseUnmount,
} from './slice';

function* loadDatabase({ payload }: ReturnType<typeof vehicleDatabaseRequest>) {
  if (demoStore.getState().isDemoMode) {
    yield* put(vehicleDatabaseUnmount());
    return;
  }
  yield* put(vehicleDatabaseSuccess(yield* call(apiService.getVehicleDatabase)));
  payload.onSuccess?.();
}

export function* vehicleDatabaseSaga() {
  yield* latest(vehicleDatabaseRequest, loadDatabase, { failure: vehicleDatabaseFailure });
}
