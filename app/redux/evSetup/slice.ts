import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { AppStackRouteName, TabRouteName } from '#/navigation/routeNames';
import { createErrorAction, type Failure } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';

type Named = { id: number; name: string };

/** The car that the user is about to add, as far as it is known. */
export type CarBeingCreated = {
  make?: Named;
  model?: Named;
  trim?: Named;
  /** With the id under which the server has looked it up. */
  regPlate?: { id?: number | string; name: string };
  vin?: string;
};

/** The screen on which a set-up was started; an onboarding names none. */
type SetUpOrigin = AppStackRouteName | TabRouteName;
type Start = { triggeredFrom?: SetUpOrigin };

/** Whether the current trim can be linked to its maker's account, and how. */
type TrimCheck = {
  authSupportedTrim?: boolean;
  inBeta?: boolean | null;
  secureCredentialService?: boolean;
};

type SetUpState = RequestState &
  TrimCheck & {
    carBeingCreated: CarBeingCreated | null;
    /** Null until the server has looked for the plate. */
    carFound?: boolean | null;
    triggeredFrom?: SetUpOrigin;
  };

export const evSetupStart = createAction('EV_SETUP_START', (payload: Start = {}) => ({ payload }));
export const evSetupComplete = createAction('EV_SETUP_COMPLETE');
export const evConnectStart = createAction<Required<Start>>('EV_CONNECT_START');
export const regLookUpRequest = createAction<{ regPlate: string }>('REG_LOOKUP_REQUEST');
export const regLookUpSuccess = createAction<CarBeingCreated>('REG_LOOKUP_SUCCESS');
export const regLookUpFailure = createAction<{ error: Failure; carFound?: false }>(
  'REG_LOOKUP_FAILURE',
);
export const regLookUpUnmount = createAction('REG_LOOKUP_UNMOUNT');
/** The user has gone back while a plate was looked up or a trim checked. */
export const setUpScreenLeft = createAction('SET_UP_SCREEN_LEFT');
export const setCarMake = createAction<{ make: Named }>('SET_CAR_MAKE');
export const setCarModel = createAction<{ model: Named }>('SET_CAR_MODEL');
export const setCarTrim = createAction<{ trim: Named }>('SET_CAR_TRIM');
export const checkCarTrimForAuth = createAction<{
  trim: { id: number };
  /** What follows when the trim can't be linked. A car found by its plate needs none. */
  onSuccess?: () => void;
}>('CHECK_CAR_TRIM_FOR_AUTH');
export const checkCarTrimForAuthSuccess = createAction<TrimCheck>(
  'CHECK_CAR_TRIM_FOR_AUTH_SUCCESS',
);
export const checkCarTrimForAuthFailure = createErrorAction('CHECK_CAR_TRIM_FOR_AUTH_FAILURE');
/** The same question for the user's current car: nothing follows from the answer. */
export const checkTrimOfCurrentCar = createAction<{ trim: { id: number } }>(
  'CHECK_TRIM_OF_CURRENT_CAR',
);
export const checkTrimOfCurrentCarSuccess = createAction<TrimCheck>(
  'CHECK_TRIM_OF_CURRENT_CAR_SUCCESS',
);

const initialState: SetUpState = { ...idle, carBeingCreated: null };

/** Nothing is known of a car yet, or asked. */
const noCar = { carBeingCreated: null, carFound: null, error: null, fetching: false };

const describe = (state: SetUpState, part: CarBeingCreated): SetUpState => ({
  ...state,
  carBeingCreated: { ...state.carBeingCreated, ...part },
});

export const setUpEVReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(evSetupStart, (state, { payload }) => ({
      ...state,
      ...noCar,
      triggeredFrom: payload.triggeredFrom,
    }))
    .addCase(evSetupComplete, () => initialState)
    .addCase(evConnectStart, (_, { payload }) => ({ ...initialState, ...payload }))
    .addCase(regLookUpRequest, (state) => ({
      ...state,
      carBeingCreated: null,
      carFound: null,
      error: null,
      fetching: true,
    }))
    .addCase(regLookUpSuccess, (state, { payload }) => ({
      ...state,
      carBeingCreated: payload,
      carFound: true,
      fetching: false,
      success: true,
    }))
    .addCase(regLookUpFailure, (state, { payload }) => ({
      ...state,
      ...failed(payload.error),
      carFound: payload.carFound,
    }))
    .addCase(regLookUpUnmount, (state) => ({ ...state, ...noCar }))
    .addCase(setUpScreenLeft, (state) => ({ ...state, fetching: false }))
    .addCase(setCarMake, (state, { payload }) => describe(state, payload))
    .addCase(setCarModel, (state, { payload }) => describe(state, payload))
    .addCase(setCarTrim, (state, { payload }) => describe(state, payload))
    .addCase(checkCarTrimForAuth, (state) => ({
      ...state,
      authSupportedTrim: false,
      error: null,
      fetching: true,
      inBeta: null,
    }))
    .addCase(checkCarTrimForAuthSuccess, (state, { payload }) => ({
      ...state,
      ...payload,
      fetching: false,
      success: true,
    }))
    // While a car is being added, these are the facts of that one.
    .addCase(checkTrimOfCurrentCarSuccess, (state, { payload }) =>
      state.carBeingCreated ? state : { ...state, ...payload },
    )
    .addCase(checkCarTrimForAuthFailure, (state, { payload }) => ({
      ...state,
      ...failed(payload.error),
    })),
);

export const isEVSetupInBeta = (state: RootState) => state.evSetup.inBeta;
export const getIsUsingSecureCredentialService = (state: RootState) =>
  state.evSetup.secureCredentialService;
export const getCarBeingCreated = (state: RootState) => state.evSetup.carBeingCreated;
export const evSetUpTriggeredFromSelector = (state: RootState) => state.evSetup.triggeredFrom;

export const getSetUpEV = createSelector(
  (state: RootState) => state.evSetup,
  (evSetup) => ({ ...evSetup, lookupFailed: evSetup.carFound === false }),
);
