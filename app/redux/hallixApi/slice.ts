import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction } from '../createErrorAction';
import { type FetchState, failed, idle, loaded } from '../requestState';
import type { UtilityServiceAddress } from './types';

type HallixApiState = { serviceAddress: FetchState<UtilityServiceAddress> };

export const getServiceAddressRequest = createAction('GET_SERVICE_ADDRESS_REQUEST');
export const getServiceAddressSuccess = createAction<UtilityServiceAddress>(
  'GET_SERVICE_ADDRESS_SUCCESS',
);
export const getServiceAddressFailure = createErrorAction('GET_SERVICE_ADDRESS_FAILURE');

const initialState: HallixApiState = { serviceAddress: idle };

export const hallixApiReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getServiceAddressRequest, ({ serviceAddress }) => ({
      serviceAddress: { ...serviceAddress, fetching: true },
    }))
    .addCase(getServiceAddressSuccess, (_, { payload }) => ({ serviceAddress: loaded(payload) }))
    .addCase(getServiceAddressFailure, ({ serviceAddress }, { payload }) => ({
      serviceAddress: { ...serviceAddress, ...failed(payload.error) },
    })),
);
