import { type Action, combineReducers, createAction } from '@reduxjs/toolkit';
import { linkAccountReducer } from './accountLink/slice';
import { billCreditsReducer } from './billCredits/slice';
import { carsByIdReducer } from './carsById/slice';
import {
  chargingSessionCheckReducer,
  chargingSessionExportReducer,
} from './chargingSessionExport/slice';
import { chargingSettingsReducer } from './chargingSettings/slice';
import { config } from './config/slice';
import { createCarReducer } from './createCar/slice';
import { deviceReducer } from './device/slice';
import { dialogsReducer } from './dialogs/slice';
import { errorMessagesReducer } from './errorMessages/slice';
import { setUpEVReducer } from './evSetup/slice';
import { evses } from './evses/slice';
import { hallixApiReducer } from './hallixApi/slice';
import { searchLocationReducer } from './locationSearch/slice';
import { auth } from './oauth/slice';
import { onboarding } from './onboarding/slice';
import { privacyConsent } from './privacyConsent/slice';
import { rewardsReducer } from './rewards/slice';
import { saving } from './saving';
import { smartScheduleReducer } from './smartSchedule/slice';
import { statusByCarId } from './statusByCarId/slice';
import { subscriptionsReducer } from './subscriptions/slice';
import { timelineByDeviceId } from './timelineByDeviceId/slice';
import { timezonesById } from './timezonesById/slice';
import { userPaymentDetailReducer } from './userPaymentDetail/slice';
import { userProfileReducer } from './userProfile/slice';
import { utilityApiReducer } from './utilityApi/slice';
import { vehicleCreation } from './vehicleCreation/slice';
import { vehicleDatabaseReducer } from './vehicleDatabase/slice';

const slices = combineReducers({
  accountLink: linkAccountReducer,
  billCredits: billCreditsReducer,
  carsById: carsByIdReducer,
  chargingSessionCheck: chargingSessionCheckReducer,
  chargingSessionExport: chargingSessionExportReducer,
  chargingSettings: chargingSettingsReducer,
  config,
  createCar: createCarReducer,
  device: deviceReducer,
  dialogs: dialogsReducer,
  errorMessages: errorMessagesReducer,
  evSetup: setUpEVReducer,
  evses,
  hallixApi: hallixApiReducer,
  locationSearch: searchLocationReducer,
  oauth: auth,
  onboarding,
  privacyConsent,
  rewards: rewardsReducer,
  saving,
  smartSchedule: smartScheduleReducer,
  statusByCarId,
  subscriptions: subscriptionsReducer,
  timelineByDeviceId,
  timezonesById,
  userPaymentDetail: userPaymentDetailReducer,
  userProfile: userProfileReducer,
  utilityApi: utilityApiReducer,
  vehicleCreation,
  vehicleDatabase: vehicleDatabaseReducer,
});

export type RootState = ReturnType<typeof slices>;

export const resetStore = createAction('RESET_STORE');

/** A reset gives every slice back its first state. */
export const rootReducer = (state: RootState | undefined, action: Action): RootState =>
  slices(resetStore.match(action) ? undefined : state, action);
