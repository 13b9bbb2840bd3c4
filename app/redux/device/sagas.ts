import { call, put } from 'typed-redux-saga';
import { demoStore } from '#/demo/demoStore';
import { getMeasurementUnit, setMeasurementUnit } from '#/utils/devicePreferences';
import { resetStore } from '../rootReducer';
import { latest, request } from '../workers';
import { exitApp, setMeasurementSystem } from './slice';

/** The user's choice outlives a restart and a logout. */
const restoreMeasurementSystem = request(function* () {
  const system = yield* call(getMeasurementUnit);
  if (system) yield* put(setMeasurementSystem({ system }));
});

export function* deviceSagas() {
  yield* latest(exitApp, function* () {
    yield* call(demoStore.getState().setIsDemoMode, false);
  });
  yield* latest(setMeasurementSystem, function* ({ payload }) {
    yield* call(setMeasurementUnit, payload.system);
  });
  yield* latest(resetStore, restoreMeasurementSystem, { survivesLogout: true });
  yield* call(restoreMeasurementSystem, undefined);
}
