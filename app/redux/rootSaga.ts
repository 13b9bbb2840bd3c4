import { all, call } from 'typed-redux-saga';
import { createLinkAccountCredentialsSaga } from './accountLink/sagas';
import { utilityAccountsSaga } from './accountLink/utilitySagas';
import { billCreditsSaga } from './billCredits/sagas';
import { carsByIdSaga } from './carsById/sagas';
import { chargingSessionExportSaga } from './chargingSessionExport/sagas';
import { getChargingSettingsSaga, updateChargingSettingsSaga } from './chargingSettings/sagas';
import { configSaga } from './config/sagas';
import { updateCar } from './createCar/sagas';
import { deviceSagas } from './device/sagas';
import { setupDialogSagas } from './dialogs/sagas';
import { errorMessagesSaga } from './errorMessages/sagas';
import { setUpEVSaga } from './evSetup/sagas';
import { chargerLockSaga, getEVSEsSaga } from './evses/sagas';
import { hallixApiSaga } from './hallixApi/sagas';
import { searchLocationSaga } from './locationSearch/sagas';
import { refreshManagerSaga } from './oauth/sagas';
import { onboardingSaga } from './onboarding/sagas';
import { privacyConsentSaga } from './privacyConsent/sagas';
import { rewardsSaga } from './rewards/sagas';
import { smartScheduleSaga } from './smartSchedule/sagas';
import { statusByCarIdSaga } from './statusByCarId/sagas';
import { subscriptionsSaga } from './subscriptions/sagas';
import { tariffsSaga } from './tariffs/sagas';
import { sessionSummarySaga } from './timelineByDeviceId/sagas';
import { timezonesByIdSaga } from './timezonesById/sagas';
import { userPaymentDetailSaga } from './userPaymentDetail/sagas';
import { legalCountrySaga } from './userProfile/legalCountry';
import { userProfileSaga } from './userProfile/sagas';
import { utilityApiSaga } from './utilityApi/sagas';
import { vehicleCreationSaga } from './vehicleCreation/sagas';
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
  legalCountrySaga,
  tariffsSaga,
  utilityApiSaga,
  sessionSummarySaga,
  chargingSessionExportSaga,
  refreshManagerSaga,
  onboardingSaga,
  createLinkAccountCredentialsSaga,
  utilityAccountsSaga,
  setUpEVSaga,
  vehicleCreationSaga,
  vehicleDatabaseSaga,
  getEVSEsSaga,
  chargerLockSaga,
  getChargingSettingsSaga,
  errorMessagesSaga,
  smartScheduleSaga,
  setupDialogSagas,
  deviceSagas,
  rewardsSaga,
  privacyConsentSaga,
  userPaymentDetailSaga,
  searchLocationSaga,
  billCreditsSaga,
  subscriptionsSaga,
  hallixApiSaga,
];

export function* rootSaga() {
  yield* all(WATCHERS.map((watcher) => call(watcher)));
}
