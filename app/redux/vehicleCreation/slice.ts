import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { completeVehicleWebAuthSuccess, linkAccountSuccess } from '../accountLink/slice';
import type { Car } from '../carsById/types';
import { createErrorAction } from '../createErrorAction';
import { checkCarTrimForAuth, evSetupComplete, regLookUpRequest } from '../evSetup/slice';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';

/** The last creation of a car that isn't linked to its maker's account. */
type VehicleCreationState = RequestState & { car?: Car };

export const createVehicleFromTrimRequest = createAction('CREATE_VEHICLE_REQUEST');
export const createVehicleSuccess = createAction<{ car: Car }>('CREATE_VEHICLE_SUCCESS');
export const createVehicleFailure = createErrorAction('CREATE_VEHICLE_FAILURE');
export const createVehicleUnmount = createAction('CREATE_VEHICLE_UNMOUNT');

const initialState: VehicleCreationState = idle;

export const vehicleCreation = createReducer(initialState, (builder) =>
  builder
    .addCase(createVehicleFromTrimRequest, (state) => ({ ...state, ...idle, fetching: true }))
    .addCase(createVehicleSuccess, (_, { payload }) => ({ ...idle, ...payload, success: true }))
    .addCase(createVehicleFailure, (state, { payload }) => ({ ...state, ...failed(payload.error) }))
    // Another attempt has begun, or ended with a car that was linked.
    .addMatcher(
      isAnyOf(
        createVehicleUnmount,
        regLookUpRequest,
        checkCarTrimForAuth,
        completeVehicleWebAuthSuccess,
        linkAccountSuccess,
        evSetupComplete,
      ),
      () => initialState,
    ),
);

export const isVehicleCreated = (state: RootState) => state.vehicleCreation.success;

/** A car is being looked up, checked or created: the screens stay covered up to the end. */
export const isSettingUpCar = ({ evSetup, vehicleCreation: creation }: RootState) =>
  evSetup.fetching || creation.fetching;

export const getSetUpError = ({ evSetup, vehicleCreation: creation }: RootState) =>
  evSetup.error ?? creation.error;
