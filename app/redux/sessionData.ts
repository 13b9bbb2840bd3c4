import type { Action } from '@reduxjs/toolkit';
import { demoStore } from '#/demo/demoStore';
import { carsByIdRequest } from './carsById/slice';
import { getChargingSettingsRequest } from './chargingSettings/slice';
import { getAppConfigRequest, getProgramDetailRequest } from './config/slice';
import { getEVSEMakesRequest, getEVSEsRequest } from './evses/slice';
import { isOnboardingInProgress } from './onboarding/slice';
import type { RootState } from './rootReducer';
import { statusByCarIdRequest } from './statusByCarId/slice';
import { getUserProfileRequest, userEmailSelector } from './userProfile/slice';
import { vehicleDatabaseRequest } from './vehicleDatabase/slice';

type Part = {
  load: { error: unknown; fetching: boolean; success: boolean | null };
  request: Action;
  /** What the car does may change within a moment. */
  isLive?: boolean;
  /** What there is on the market changes too seldom to be asked for at each return. */
  isLasting?: boolean;
};

/** What screens share. They count on it, and ask themselves only for what is lasting. */
function getParts({ carsById, config, evses, ...state }: RootState): Part[] {
  const carId = carsById.selectedCarById;
  const ofCar = [
    { load: state.statusByCarId, request: statusByCarIdRequest({ carId }), isLive: true },
    { load: state.chargingSettings, request: getChargingSettingsRequest({ carId }) },
  ];
  return [
    // A phone sends only a few at once: the state goes first, since the user waits for it.
    ...(carId ? ofCar : []),
    { load: carsById, request: carsByIdRequest() },
    { load: state.userProfile, request: getUserProfileRequest() },
    { load: config.userProgramDetail, request: getProgramDetailRequest() },
    { load: config.remoteAppConfig, request: getAppConfigRequest() },
    { load: evses, request: getEVSEsRequest() },
    { load: evses.makesRequest, request: getEVSEMakesRequest(), isLasting: true },
    { load: state.vehicleDatabase, request: vehicleDatabaseRequest(), isLasting: true },
  ];
}

/** Whatever message was closed, a part is missing until it has succeeded; what is lasting, once asked. */
const isMissing = ({ load, isLasting }: Part) => (isLasting ? Boolean(load.error) : !load.success);

/**
 * The requests that bring a session up to date. Phones keep the app in memory for days: without them
 * it would show, and write back, what was so at its start. After a brief absence that is what the car
 * does. A newcomer gets only what is missing.
 */
export function getSessionRequests(state: RootState, isBrief: boolean) {
  if (demoStore.getState().isDemoMode || !userEmailSelector(state)) return [];
  const isOpen = !isOnboardingInProgress(state);
  return getParts(state)
    .filter((part) => {
      // What is on its way needn't be asked for again, unless it may hang since a long absence.
      if (isBrief && part.load.fetching) return false;
      return isMissing(part) || (isOpen && (isBrief ? part.isLive : !part.isLasting));
    })
    .map(({ request }) => request);
}
