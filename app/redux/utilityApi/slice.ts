import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction } from '../createErrorAction';
import type { RootState } from '../rootReducer';
import { isSaving } from '../saving';
import type { UtilityApiTariff } from './types';

/** The tariff as the utility tells it, once the user has allowed that in a form of its service. */
type UtilityApiState = {
  /** The address of the form is on its way. */
  fetching: boolean;
  utilityApiTariff: UtilityApiTariff | null;
};

type FormRequest = {
  utility: string;
  onSuccess: (url: string) => void;
  onError: (failure: unknown) => void;
};

type TariffRequest = {
  utility: string;
  /** Comes with the user from the form; nothing is known of it before. */
  tariffReferrer?: number;
  onSuccess: () => void;
  onFailure: () => void;
};

export const utilityUrlRequest = createAction<FormRequest>('UTILITY_URL_REQUEST');
export const utilityUrlSuccess = createAction('UTILITY_URL_SUCCESS');
export const utilityUrlFailure = createErrorAction('UTILITY_URL_FAILURE');
export const tariffReferrerRequest = createAction<TariffRequest>('TARIFF_REFERRER_REQUEST');
export const tariffReferrerSuccess = createAction<{ utilityApiTariff: UtilityApiTariff }>(
  'TARIFF_REFERRER_SUCCESS',
);
export const tariffReferrerFailure = createErrorAction('TARIFF_REFERRER_FAILURE');
export const utilityAPIReset = createAction('UTILITY_API_RESET');

const initialState: UtilityApiState = { fetching: false, utilityApiTariff: null };

export const utilityApiReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(utilityUrlRequest, (state) => ({ ...state, fetching: true }))
    .addCase(utilityUrlSuccess, (state) => ({ ...state, fetching: false }))
    .addCase(utilityUrlFailure, (state) => ({ ...state, fetching: false }))
    .addCase(tariffReferrerSuccess, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(utilityAPIReset, () => initialState),
);

/** Without a tariff the form is asked for at once, so the waiting has no gap. */
export const utilityFetchingSelector = (state: RootState) =>
  state.utilityApi.fetching || isSaving(tariffReferrerRequest)(state);
export const utilityApiTariffSelector = ({ utilityApi }: RootState) => utilityApi.utilityApiTariff;
