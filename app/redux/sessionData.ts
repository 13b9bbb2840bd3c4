import type { Action } from '@reduxjs/toolkit';
import { demoStore } from '#/demo/demoStore';
import { carsByIdRequest } from './carsById/slice';
import { getChargingSettingsRequest } from './chargingSettings/slice';
import { getAppConfigRequest, getProgramDetailRequest } from './config/slice';
import { getEVSEMakesRequest, getEVSEsRequest } from './evses/slice';
import { isOnboardingInProgress } from './onboarding/slice';
import type { RequestState } from './requestState';
import type { RootState } from './rootReducer';
import { statusByCarIdRequest } from './statusByCarId/slice';
import { getUserProfileRequest, userEmailSelector } from './userProfile/slice';
import { vehicleDatabaseRequest } from './vehicleDatabase/slice';

/** A load that runs may hang since the network was lost. */
const isMissing = ({ error, fetching }: RequestState) => Boolean(error) || fetching;

/**
 * The requests of all that a session begins with and no screen asks for. Phones keep the app in
 * memory for days: without them it would show, and write back, what was so at its start.
 */
export function getSessionRequests(state: RootState): Action[] {
  const hasSession = userEmailSelector(state) && !isOnboardingInProgress(state);
  if (!hasSession || demoStore.getState().isDemoMode) return [];
  const { carsById, evses, vehicleDatabase } = state;
  const carId = carsById.selectedCarById;
  return [
    // A phone sends only a few at once: the state goes first, since the user waits for it.
    ...(carId ? [statusByCarIdRequest({ carId }), getChargingSettingsRequest({ carId })] : []),
    carsByIdRequest(),
    getUserProfileRequest(),
    getProgramDetailRequest(),
    getAppConfigRequest(),
    getEVSEsRequest(),
    // What there is on the market changes too seldom to be asked for at each return.
    ...(isMissing(evses.makesRequest) ? [getEVSEMakesRequest()] : []),
    ...(isMissing(vehicleDatabase) ? [vehicleDatabaseRequest()] : []),
  ];
}
