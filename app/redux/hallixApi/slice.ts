import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction } from '../createErrorAction';
import {
  type FetchState,
  getFailureState,
  getFetchingState,
  getInitialState,
  getSuccessState,
} from '../fetchState';
import type { UtilityServiceAddress } from './types';

type HallixApiState = { serviceAddress: FetchState<UtilityServiceAddress> };

export const getServiceAddressRequest = createAction('GET_SERVICE_ADDRESS_REQUEST');
export const getServiceAddressSuccess = createAction<UtilityServiceAddress>(
  'GET_SERVICE_ADDRESS_SUCCESS',
);
export const getServiceAddressFailure = createErrorAction('GET_SERVICE_ADDRESS_FAILURE');

const initialState: HallixApiState = { serviceAddress: getInitialState() };

export const hallixApiReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getServiceAddressRequest, ({ serviceAddress }) => ({
      serviceAddress: getFetchingState(serviceAddress),
    }))
    .addCase(getServiceAddressSuccess, (_, { payload }) => ({
      serviceAddress: getSuccessState(payload),
    }))
    .addCase(getServiceAddressFailure, ({ serviceAddress }, { payload }) => ({
      serviceAddress: getFailureState(serviceAddress, payload.error),
    })),
);
