import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';

/** Three lists in the server's order, joined by ids. */
export type VehicleDatabase = {
  makes: { id: number; name: string; icon: string | null }[];
  models: { id: number; makeId: number; name: string }[];
  trims: { id: number; modelId: number; name: string; batterySize: number }[];
};

type VehicleDatabaseState = RequestState & { database: VehicleDatabase };

export const vehicleDatabaseRequest = createAction(
  'VEHICLE_DATABASE_REQUEST',
  (payload: { onSuccess?: () => void } = {}) => ({ payload }),
);
export const vehicleDatabaseSuccess = createAction<VehicleDatabase>('VEHICLE_DATABASE_SUCCESS');
export const vehicleDatabaseFailure = createErrorAction('VEHICLE_DATABASE_FAILURE');
export const vehicleDatabaseUnmount = createAction('VEHICLE_DATABASE_UNMOUNT');

const initialState: VehicleDatabaseState = {
  ...idle,
  database: { makes: [], models: [], trims: [] },
};

export const vehicleDatabaseReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(vehicleDatabaseRequest, (state) => ({ ...state, ...idle, fetching: true }))
    .addCase(vehicleDatabaseSuccess, (state, { payload }) => ({
      ...state,
      database: payload,
      fetching: false,
      success: true,
    }))
    .addCase(vehicleDatabaseFailure, (state, { payload }) => ({
      ...state,
      ...failed(payload.error),
    }))
    .addCase(vehicleDatabaseUnmount, () => initialState),
);

export const vehicleDatabaseSelector = (state: RootState) => state.vehicleDatabase;
export const getVehicleDatabase = (state: RootState) => state.vehicleDatabase.database;
