import { all, call } from 'typed-redux-saga';
import { carsByIdSaga } from './carsById/sagas';
import { getChargingSettingsSaga, updateChargingSettingsSaga } from './chargingSettings/sagas';
import { configSaga } from './config/sagas';
import { updateCar } from './createCar/sagas';
import { deviceSagas } from './device/sagas';
import { setupDialogSagas } from './dialogs/sagas';
import { errorMessagesSaga } from './errorMessages/sagas';
import { chargerLockSaga, getEVSEsSaga } from './evses/sagas';
import { refreshManagerSaga } from './oauth/sagas';
import { onboardingSaga } from './onboarding/sagas';
import { smartScheduleSaga } from './smartSchedule/sagas';
import { statusByCarIdSaga } from './statusByCarId/sagas';
import { timezonesByIdSaga } from './timezonesById/sagas';
import { userProfileSaga } from './userProfile/sagas';
import { vehicleDatabaseSaga } from './vehicleDatabase/sagas';

/** Every watcher of the app; they start in this order. */
const WATCHERS = [
  carsByIdSaga,
  configSaga,
  statusByCarIdSaga,
  timezonesByIdSaga,
  updateCar,
  updateChargingSettingsSaga,
  userProfileSaga,
  refreshManagerSaga,
  onboardingSaga,
  getEVSEsSaga,
  chargerLockSaga,
  getChargingSettingsSaga,
  errorMessagesSaga,
  smartScheduleSaga,
  setupDialogSagas,
  deviceSagas,
  vehicleDatabaseSaga,
];

export function* rootSaga() {
  yield* all(WATCHERS.map((watcher) => call(watcher)));
}
