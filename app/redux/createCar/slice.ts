import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction } from '../createErrorAction';
import { failed, idle } from '../requestState';
import type { RootState } from '../rootReducer';

export const updateCarRequest = createAction<{ carData: { name?: string; trimId?: number } }>(
  'UPDATE_CAR_REQUEST',
);
export const carUpdateSuccess = createAction('UPDATE_CAR_SUCCESS');
export const carUpdateFailure = createErrorAction('UPDATE_CAR_FAILURE');
export const createCarUnmount = createAction('CREATE_CAR_UNMOUNT');

/** The last change of a car, such as its name. `vehicleCreation` creates cars. */
export const createCarReducer = createReducer(idle, (builder) =>
  builder
    .addCase(updateCarRequest, () => ({ ...idle, fetching: true }))
    .addCase(carUpdateSuccess, () => ({ ...idle, success: true }))
    .addCase(carUpdateFailure, (_, { payload }) => failed(payload.error))
    .addCase(createCarUnmount, () => idle),
);

export const carCreationErrorSelector = (state: RootState) => state.createCar.error;
export const carCreationFetchingSelector = (state: RootState) => state.createCar.fetching;
