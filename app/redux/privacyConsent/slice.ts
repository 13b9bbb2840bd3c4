import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction, type Failure } from '../createErrorAction';
import type { RootState } from '../rootReducer';
import type { Consent, PrivacyConsentKnownData } from './types';

type PrivacyConsentState = {
  /** Why the last consent was refused; the server's code says it. */
  error: Failure | null;
  fetching: boolean;
  knownData: PrivacyConsentKnownData;
};

/** `onSuccess` runs only for a user who is still on the screen where they agreed. */
export const addConsent = createAction<{ consent: Consent; onSuccess?: () => void }>(
  'POST_CONSENT_REQUEST',
);
export const addConsentSuccess = createAction('POST_CONSENT_SUCCESS');
export const addConsentFailure = createErrorAction('POST_CONSENT_FAILURE');
export const clearError = createAction('CONSENT_CLEAR_ERROR');
export const getKnownData = createAction('GET_KNOWN_DATA');
export const getKnownDataSuccess = createAction<{ data: PrivacyConsentKnownData }>(
  'GET_KNOWN_DATA_SUCCESS',
);
export const getKnownDataFailure = createErrorAction('GET_KNOWN_DATA_FAILURE');

const initialState: PrivacyConsentState = { error: null, fetching: false, knownData: {} };

export const privacyConsent = createReducer(initialState, (builder) =>
  builder
    .addCase(addConsent, (state) => ({ ...state, fetching: true }))
    .addCase(addConsentSuccess, (state) => ({ ...state, error: null, fetching: false }))
    .addCase(addConsentFailure, (state, { payload }) => ({
      ...state,
      error: payload.error,
      fetching: false,
    }))
    .addCase(clearError, (state) => ({ ...state, error: null }))
    .addCase(getKnownDataSuccess, (state, { payload }) => ({ ...state, knownData: payload.data })),
);

export const privacyConsentErrorSelector = ({ privacyConsent: { error } }: RootState) => error;
export const privacyConsentFetchingSelector = ({ privacyConsent: { fetching } }: RootState) =>
  fetching;
export const privacyConsentKnownDataSelector = ({ privacyConsent: { knownData } }: RootState) =>
  knownData;
