/*
 * Keeps track of session requests and of the password reset, and offers selectors to read that
 * state. The action creators are the messages between screens, sagas and the reducer, and nothing
 * here sends a request itself. A request action raises the loading flags, and its outcome lowers
 * them and records the error or success. Password reset has a nested record besides the general
 * fields, so its screen can keep its result apart from sign-in errors.
 */
import { createAction, createReducer, createSelector, isAnyOf } from '@reduxjs/toolkit';

import type { AppStackRouteName } from '#/navigation/routeNames';
import { createErrorAction, type Failure } from '../createErrorAction';
import type { RootState } from '../rootReducer';
import type { SignInMethod } from './types';

type Next = { nextScreenKey?: AppStackRouteName };
type Login = Next & { loginMethod?: SignInMethod };

type OauthState = {
  error: Failure | null;
  fetching: boolean;
  fetchingLogin: boolean;
  /** The last session couldn't be loaded, though its tokens may still be held. */
  hasFailed: boolean;
  /**
   * Holds its own copy of the error, because oauthClearErrors empties just the outer one. This
   * copy stays until another reset request, an unmount or a later outcome replaces it.
   */
  passwordReset: { email: string | null; error: Failure | null; success: boolean };
  /** The last refresh or password reset went well: it doesn't tell whether anybody is signed in. */
  success: boolean;
};

/**
 * The default payload lets this be dispatched without an argument, and whoever handles it can read
 * payload.isAppStarting without checking for undefined.
 */
export const oauthRefreshRequest = createAction(
  'OAUTH_REFRESH_REQUEST',
  (payload: Next & { isAppStarting?: boolean } = {}) => ({ payload }),
);
export const oauthRefreshRequestWithToken = createAction<Login & { refreshToken: string }>(
  'OAUTH_REFRESH_REQUEST_WITH_TOKEN',
);
export const oauthExchangeShortLivedTokens = createAction<Next & { refreshToken: string }>(
  'OAUTH_EXCHANGE_SHORT_LIVED_TOKENS',
);
export const oauthRefreshSuccess = createAction<Login & { isAppStarting?: boolean }>(
  'OAUTH_REFRESH_SUCCESS',
);
/**
 * The payload itself is required, though it may be empty: without an error the reducer stores null
 * and still sets hasFailed. The reducer doesn't read doNotLogout, which is meant for other
 * listeners.
 */
export const oauthRefreshFailure = createAction<{ error?: Failure; doNotLogout?: boolean }>(
  'OAUTH_REFRESH_FAILURE',
);
/** The server can't be reached, or fails. The start goes on once it can. */
export const startHeld = createAction('START_HELD');
export const oauthLogout = createAction(
  'OAUTH_LOGOUT',
  (payload: { isDemoMode: boolean } = { isDemoMode: false }) => ({ payload }),
);
export const loginRequest = createAction('LOGIN_REQUEST');
export const loginSuccess = createAction('LOGIN_SUCCESS');
export const loginFailure = createErrorAction('LOGIN_FAILURE');
export const passwordResetRequest = createAction<{ email: string }>('PASSWORD_RESET_REQUEST');
export const passwordResetSuccess = createAction<{ email: string }>('PASSWORD_RESET_SUCCESS');
export const passwordResetFailure = createErrorAction('PASSWORD_RESET_FAILURE');
export const passwordResetUnmount = createAction('PASSWORD_RESET_UNMOUNT');
export const oauthChangePasswordFailure = createErrorAction('OAUTH_CHANGE_PASSWORD_FAILURE');
export const oauthClearErrors = createAction('OAUTH_CLEAR_ERRORS');
export const firstLogin = createAction('FIRST_LOGIN');
export const firstLoginFailure = createErrorAction('FIRST_LOGIN_FAILURE');

/**
 * The nested passwordReset object is handed out again on a new request and on unmount. As its
 * reference stays the same, a repeated unmount doesn't make getPasswordReset report a change.
 */
const initialState: OauthState = {
  error: null,
  fetching: false,
  fetchingLogin: false,
  hasFailed: false,
  passwordReset: { email: null, error: null, success: false },
  success: false,
};

/**
 * No action here fits both a case and a matcher, so one update runs per action. The builder
 * demands that cases come before matchers. Actions without either, such as oauthLogout, leave this
 * state as it is.
 */
export const auth = createReducer(initialState, (builder) =>
  builder
    .addCase(oauthClearErrors, (state) => {
      // Changes the Immer draft in place, while the other cases return a new object. One handler
      // must not do both, or Immer throws.
      state.error = null;
    })
    .addCase(passwordResetRequest, (state) => ({
      ...state,
      fetching: true,
      passwordReset: initialState.passwordReset,
      success: false,
    }))
    .addCase(oauthRefreshSuccess, (state) => ({
      ...state,
      error: null,
      fetching: false,
      fetchingLogin: false,
      hasFailed: false,
      success: true,
    }))
    .addCase(passwordResetSuccess, (state, { payload: { email } }) => ({
      ...state,
      error: null,
      fetching: false,
      passwordReset: { email, error: null, success: true },
      success: true,
    }))
    .addCase(oauthRefreshFailure, (_, { payload }) => ({
      ...initialState,
      error: payload.error ?? null,
      hasFailed: true,
    }))
    .addCase(startHeld, (state) => ({ ...state, fetching: false, success: false }))
    .addCase(passwordResetUnmount, (state) => ({
      ...state,
      fetching: false,
      passwordReset: initialState.passwordReset,
    }))
    .addMatcher(isAnyOf(oauthRefreshRequest, loginRequest), (state) => ({
      ...state,
      fetching: true,
      fetchingLogin: true,
      success: false,
    }))
    .addMatcher(isAnyOf(oauthExchangeShortLivedTokens, oauthRefreshRequestWithToken), (state) => ({
      ...state,
      fetching: true,
      success: false,
    }))
    .addMatcher(isAnyOf(firstLogin, loginSuccess, loginFailure), (state) => ({
      ...state,
      fetchingLogin: false,
    }))
    .addMatcher(
      isAnyOf(oauthChangePasswordFailure, passwordResetFailure),
      (state, { payload: { error } }) => ({
        ...state,
        error,
        fetching: false,
        passwordReset: { email: null, error, success: false },
        success: false,
      }),
    ),
);

/**
 * Takes the slice's state, not the root state, and builds a new object on each call. A caller that
 * compares by reference will therefore see a change every time.
 */
export const getStatus = ({ error, fetching, fetchingLogin, success }: OauthState) => ({
  error,
  fetching,
  fetchingLogin,
  success,
});

const selectOauth = (state: RootState) => state.oauth;
/**
 * Either flag counts. After oauthRefreshRequest both are true; startHeld lowers fetching alone, so
 * the result remains true while the start is held.
 */
export const isOauthFetching = createSelector(
  selectOauth,
  ({ fetching, fetchingLogin }) => fetching || fetchingLogin,
);
export const getOauthError = createSelector(selectOauth, ({ error }) => error);
export const getPasswordReset = createSelector(selectOauth, ({ passwordReset }) => passwordReset);
export const hasSessionFailed = createSelector(selectOauth, ({ hasFailed }) => hasFailed);
export const getOauthSuccess = createSelector(selectOauth, ({ success }) => success);
