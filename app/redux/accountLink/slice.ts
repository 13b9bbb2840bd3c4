/*
 * Keeps the state of linking a car and of looking up the utility's billing accounts. The four link
 * requests share one `fetching` and `error`, while the billing accounts have a set of their own,
 * so neither disturbs the other. A request marks the state as loading, and its success or failure
 * action ends that. Two separate flags tell by which way a link succeeded, and the linked cars are
 * kept beside them. Leaving the link screens or finishing the EV set-up puts everything back to
 * the start except the Tesla sign-in data.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Car } from '../carsById/types';
import { createErrorAction, type Failure } from '../createErrorAction';
import { evSetupComplete } from '../evSetup/slice';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';
import type { TeslaAuthInfo, UtilityBillingAccount, UtilityBillingAccountList } from './types';

export type AccountLinkState = RequestState & {
  /** The cars that the last link brought. */
  cars: Car[] | null;
  /** The link was completed through the backend's web sign-in, or through the maker's own. */
  completeCarAuthSuccess: boolean;
  linkAccountSuccess: boolean;
  /**
   * Set by the first step of the Tesla sign-in and read by the second. A failure leaves it in
   * place, and the next successful first step replaces it.
   */
  teslaAuth?: TeslaAuthInfo;
  billingAccounts: {
    /**
     * Null before the first look-up as well as after one that found no accounts.
     */
    data: UtilityBillingAccountList | null;
    error: Failure | null;
    fetching: boolean;
  };
};

/**
 * `carId` decides which car counts as linked when it is given; otherwise `trimId` does.
 */
type WebAuth = {
  authCode: string;
  provider: string;
  trimId: number;
  /** The address that carried the code, for providers that ask for it. */
  redirectUrl?: string | null;
  /** The car whose link is renewed. */
  carId?: number;
};

export const getTeslaAuthType = createAction('GET_TESLA_AUTH_TYPE');
export const getTeslaAuthTypeSuccess = createAction<{ teslaAuthInfo: TeslaAuthInfo }>(
  'GET_TESLA_AUTH_TYPE_SUCCESS',
);
/**
 * The reducer reads `payload.error` of each failure action, so a new one has to be made with
 * `createErrorAction` as well.
 */
export const getTeslaAuthTypeFailure = createErrorAction('GET_TESLA_AUTH_TYPE_FAILURE');
export const linkTeslaAccountRequest = createAction<{ authCode: string }>(
  'LINK_TESLA_ACCOUNT_REQUEST',
);
export const linkTeslaAccountRequestFailure = createErrorAction('LINK_TESLA_ACCOUNT_FAILURE');
/**
 * Carries the cars under the name `cars`, which the reducer spreads straight into the state. A
 * different name would leave the field there unchanged.
 */
export const linkAccountSuccess = createAction<{ cars: Car[] }>('LINK_ACCOUNT_SUCCESS');
export const linkAccountFailure = createErrorAction('LINK_ACCOUNT_FAILURE');
export const linkAccountUnmount = createAction('LINK_ACCOUNT_UNMOUNT');

/**
 * `onSuccess` gets the address to open and the provider. It isn't called when the search finds the
 * cars linked already.
 */
export const getVehicleAuthUrl = createAction<{
  trimId: number;
  onSuccess?: (url: string, provider: string) => void;
}>('GET_VEHICLE_AUTH_URL_REQUEST');
export const getVehicleAuthUrlSuccess = createAction('GET_VEHICLE_AUTH_URL_SUCCESS');
export const getVehicleAuthUrlFailure = createErrorAction('GET_VEHICLE_AUTH_URL_FAILURE');
export const completeVehicleWebAuthRequest = createAction<WebAuth>(
  'COMPLETE_VEHICLE_WEB_AUTH_REQUEST',
);
export const completeVehicleWebAuthSuccess = createAction<{ cars: Car[] }>(
  'COMPLETE_VEHICLE_WEB_AUTH_SUCCESS',
);
export const completeVehicleWebAuthFailure = createErrorAction('COMPLETE_VEHICLE_WEB_AUTH_FAILURE');

/**
 * No case of the reducer handles this one or the look-up by account number, so neither shows in
 * this slice's `fetching` or `error`.
 */
export const utilityAccountEmailLookupRequest = createAction(
  'UTILITY_ACCOUNT_EMAIL_LOOKUP_REQUEST',
);
/**
 * `onError` isn't called when the account doesn't exist, as that has a screen of its own.
 */
export const utilityAccountLookupRequest = createAction<{
  account: string;
  onError?: (failure: unknown) => void;
}>('UTILITY_ACCOUNT_LOOKUP_REQUEST');

/** `scene` is the screen that opened the list, such as "onboarding". */
export const hallixBillingAccountsLookupRequest = createAction<{ scene?: string }>(
  'HALLIX_BILLING_ACCOUNTS_LOOKUP_REQUEST',
);
/** Without a list the look-up has ended, and found none. */
export const hallixBillingAccountsLookupSuccess = createAction<{
  data: UtilityBillingAccountList | null;
}>('HALLIX_BILLING_ACCOUNTS_LOOKUP_SUCCESS');
export const hallixBillingAccountsLookupFailure = createErrorAction(
  'HALLIX_BILLING_ACCOUNTS_LOOKUP_FAILURE',
);
/**
 * `onError` is called for a failure even when the user has left the screen, `onSuccess` only while
 * they are still there.
 */
export const hallixBillingAccountsSubmitRequest = createAction<{
  data: UtilityBillingAccount;
  onSuccess: () => void;
  onError?: (failure: unknown) => void;
}>('HALLIX_BILLING_ACCOUNTS_SUBMIT_REQUEST');
export const hallixBillingAccountsSubmitFailure = createErrorAction(
  'HALLIX_BILLING_ACCOUNTS_SUBMIT_FAILURE',
);

/**
 * Also what a reset goes back to, so a new field needs its starting value here.
 */
const initialState: AccountLinkState = {
  ...idle,
  billingAccounts: { data: null, error: null, fetching: false },
  cars: null,
  completeCarAuthSuccess: false,
  linkAccountSuccess: false,
};

/**
 * Merges one level deeper than a plain spread of the state would. With `{ fetching: true }` the
 * list that was loaded before stays, so a screen can go on showing it during a new look-up.
 */
const setBilling = (
  state: AccountLinkState,
  changes: Partial<AccountLinkState['billingAccounts']>,
): AccountLinkState => ({ ...state, billingAccounts: { ...state.billingAccounts, ...changes } });

/**
 * Redux Toolkit runs the matching case first and then each matcher that fits, in the order given.
 * Here no action meets more than one of them, so the order doesn't matter yet; it would once an
 * action is added to a second group. A failure clears both success flags, so a link that worked
 * earlier isn't taken for the outcome of the last attempt. A new request, however, leaves the
 * flags and `cars` as they were.
 */
export const linkAccountReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getTeslaAuthTypeSuccess, (state, { payload }) => ({
      ...state,
      fetching: false,
      success: true,
      teslaAuth: payload.teslaAuthInfo,
    }))
    .addCase(getVehicleAuthUrlSuccess, (state) => ({
      ...state,
      fetching: false,
      success: true,
    }))
    .addCase(linkAccountSuccess, (state, { payload }) => ({
      ...state,
      ...payload,
      fetching: false,
      linkAccountSuccess: true,
    }))
    .addCase(completeVehicleWebAuthSuccess, (state, { payload }) => ({
      ...state,
      ...payload,
      completeCarAuthSuccess: true,
      fetching: false,
    }))
    .addCase(hallixBillingAccountsLookupSuccess, (state, { payload }) =>
      setBilling(state, { ...payload, fetching: false }),
    )
    .addMatcher(
      isAnyOf(
        getTeslaAuthType,
        linkTeslaAccountRequest,
        getVehicleAuthUrl,
        completeVehicleWebAuthRequest,
      ),
      (state) => ({ ...state, error: null, fetching: true }),
    )
    .addMatcher(
      isAnyOf(
        getTeslaAuthTypeFailure,
        getVehicleAuthUrlFailure,
        linkTeslaAccountRequestFailure,
        linkAccountFailure,
        completeVehicleWebAuthFailure,
      ),
      (state, { payload }) => ({
        ...state,
        ...failed(payload.error),
        completeCarAuthSuccess: false,
        linkAccountSuccess: false,
      }),
    )
    .addMatcher(
      isAnyOf(hallixBillingAccountsLookupRequest, hallixBillingAccountsSubmitRequest),
      (state) => setBilling(state, { fetching: true }),
    )
    .addMatcher(
      isAnyOf(hallixBillingAccountsLookupFailure, hallixBillingAccountsSubmitFailure),
      (state, { payload }) => setBilling(state, { error: payload.error, fetching: false }),
    )
    // The sign-in data stays good for another attempt.
    .addMatcher(isAnyOf(linkAccountUnmount, evSetupComplete), ({ teslaAuth }) => ({
      ...initialState,
      teslaAuth,
    })),
);

/**
 * True during any of the four link requests, so it doesn't tell which one is running.
 */
export const getAccountLinkFetching = (state: RootState) => state.accountLink.fetching;
export const getAccountLinkError = (state: RootState) => state.accountLink.error;
/**
 * Once true it stays so until a link request fails or the state is reset by `linkAccountUnmount`
 * or `evSetupComplete`.
 */
export const accountLinkSuccessSelector = (state: RootState) =>
  state.accountLink.linkAccountSuccess;
/**
 * The counterpart for the backend's web sign-in. It is also set when the search before the sign-in
 * finds the cars linked already.
 */
export const completeCarAuthSuccessSelector = (state: RootState) =>
  state.accountLink.completeCarAuthSuccess;
/**
 * Null until a link has succeeded, and again after a reset. A screen that needs the cars has to
 * read them before it dispatches `linkAccountUnmount`.
 */
export const getAuthenticatedNewCarsSelector = (state: RootState) => state.accountLink.cars;
export const getBillingAccountsFetchingSelector = (state: RootState) =>
  state.accountLink.billingAccounts.fetching;
export const getBillingAccountsErrorSelector = (state: RootState) =>
  state.accountLink.billingAccounts.error;
export const getBillingAccountsDataSelector = (state: RootState) =>
  state.accountLink.billingAccounts.data;
