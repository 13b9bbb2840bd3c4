import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import { APP_CONFIG } from '#/config/appConfig';
import { OnboardingStep } from '#/config/enumerations';
import type { SignUp } from '#/utils/rest/apiService';
import { areChargersOffered } from '../evses/slice';
import type { SignInMethod } from '../oauth/types';
import type { RootState } from '../rootReducer';

export type OnboardingState = {
  error: { message: string } | null;
  /** A sign-up request runs. */
  fetching: boolean;
  success: boolean;
  user: { email?: string; name?: string };
  inProgress?: boolean;
  accountCreated?: boolean;
};

/** What a newcomer tells; what a partner has told of them needs no password. */
export type NewUser = Omit<SignUp, 'anonymous_id' | 'appsflyerApp' | 'appsflyerId'>;
type Start = { hasCar?: boolean; hasAddress?: boolean; loginMethod?: SignInMethod };

export const registerRequest = createAction<{ data: NewUser }>('REGISTER_REQUEST');
export const registerSuccess = createAction('REGISTER_SUCCESS');
export const registerFailure = createAction<{ error: { message: string } }>('REGISTER_FAILURE');
export const onboardingCleanAfterError = createAction('REGISTER_UNMOUNT');
export const startOnboarding = createAction('ONBOARDING_START', (payload: Start = {}) => ({
  payload,
}));
export const nextOnboardingStep = createAction(
  'ONBOARDING_NEXT_STEP',
  (payload: { currentStep?: OnboardingStep } = {}) => ({ payload }),
);
export const onboardingFinished = createAction('ONBOARDING_FINISHED');
export const exitOnboarding = createAction('EXIT_ONBOARDING');
export const onboardingFailure = createAction<{ error: { message: string } }>('ONBOARDING_FAILURE');
export const setUpLocation = createAction('SET_UP_LOCATION');

const initialState: OnboardingState = { error: null, fetching: false, success: false, user: {} };

export const onboarding = createReducer(initialState, (builder) =>
  builder
    .addCase(registerRequest, (state, { payload: { data } }) => ({
      ...state,
      error: null,
      fetching: true,
      success: false,
      user: { email: data.email, name: data.name },
    }))
    .addCase(registerSuccess, (state) => ({
      ...state,
      accountCreated: true,
      error: null,
      fetching: false,
      success: true,
    }))
    .addCase(registerFailure, (_, { payload }) => ({ ...initialState, error: payload.error }))
    .addCase(startOnboarding, (state) => ({ ...state, inProgress: true }))
    .addCase(onboardingCleanAfterError, () => initialState)
    .addCase(onboardingFinished, () => initialState),
);

/** The edition's steps; without chargers on offer there is none to set up. */
export const onboardingStepsSelector = createSelector(areChargersOffered, (isOffered) =>
  APP_CONFIG.ONBOARDING.filter((step) => step !== OnboardingStep.ChargerSetup || isOffered),
);
export const isOnboardingInProgress = (state: RootState) => Boolean(state.onboarding.inProgress);
export const getOnboardingError = (state: RootState) => state.onboarding.error;
export const isAccountCreated = (state: RootState) => Boolean(state.onboarding.accountCreated);
export const isOnboardingFetching = (state: RootState) => state.onboarding.fetching;
/** An account is being made, or its session loads. */
export const isParticipationAgreementLoading = ({ onboarding: state, evses, oauth }: RootState) =>
  state.fetching || evses.fetching || oauth.fetching || oauth.fetchingLogin;
