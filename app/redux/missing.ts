import type { Action } from '@reduxjs/toolkit';
import { carsByIdRequest } from './carsById/slice';
import { getChargingSettingsRequest } from './chargingSettings/slice';
import { getAppConfigRequest, getProgramDetailRequest } from './config/slice';
import { getEVSEMakesRequest, getEVSEsRequest } from './evses/slice';
import type { RootState } from './rootReducer';
import { getUserProfileRequest } from './userProfile/slice';
import { vehicleDatabaseRequest } from './vehicleDatabase/slice';

type Load = { error: unknown; fetching: boolean };
type Need = { load: (state: RootState) => Load; request: (state: RootState) => Action };

/** What a session begins with: screens count on it, and none of them asks for it again. */
const NEEDS: Need[] = [
  { load: ({ userProfile }) => userProfile, request: () => getUserProfileRequest() },
  { load: ({ config }) => config.userProgramDetail, request: () => getProgramDetailRequest() },
  { load: ({ config }) => config.remoteAppConfig, request: () => getAppConfigRequest() },
  { load: ({ carsById }) => carsById, request: () => carsByIdRequest() },
  {
    load: ({ chargingSettings }) => chargingSettings,
    request: ({ carsById }) => getChargingSettingsRequest({ carId: carsById.selectedCarById }),
  },
  { load: ({ evses }) => evses, request: () => getEVSEsRequest() },
  { load: ({ evses }) => evses.makesRequest, request: () => getEVSEMakesRequest() },
  { load: ({ vehicleDatabase }) => vehicleDatabase, request: () => vehicleDatabaseRequest() },
];

/** The requests of all that has failed to load. */
export const getMissingRequests = (state: RootState) =>
  NEEDS.filter(({ load }) => load(state).error && !load(state).fetching).map(({ request }) =>
    request(state),
  );
