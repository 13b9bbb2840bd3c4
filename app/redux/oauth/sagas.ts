import { isCancel } from 'axios';
import { call, put, race, select } from 'typed-redux-saga';
import { Analytics } from '#/analytics/Analytics';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { demoStore } from '#/demo/demoStore';
import { getForcedLocale, setLocale, translate } from '#/i18n/translator';
import { reset, untilLeft } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { clearWebStorage } from '#/platform/webStorage';
import { AUTO_LOGOUT_MESSAGE, logError, logMessage } from '#/utils/crashReporting';
import { resetAllStores } from '#/utils/createStore';
import { queryClient } from '#/utils/queryClient';
import { apiService } from '#/utils/rest/apiService';
import { abortRequests, isNotFound } from '#/utils/rest/client';
import { KnownFailure } from '#/utils/rest/errors';
import { netInfoStore } from '#/utils/stores/netInfoStore';
import { onboardingStore } from '#/utils/stores/onboardingStore';
import { tariffStore } from '#/utils/stores/tariffStore';
import { RefreshRefused, TokenService } from '#/utils/TokenService';
import { carsByIdClearState } from '../carsById/slice';
import { resetStore } from '../rootReducer';
import { statusByCarIdUnmount } from '../statusByCarId/slice';
import {
  hasUserBegun,
  setUserProfileCountry,
  storeCountryRequest,
  userProfileCountryCodeSelector,
} from '../userProfile/slice';
import { latest, leading, whileSignedIn, whileThere } from '../workers';
import { handleRefreshSuccess } from './firstScreen';
import { holdStart } from './offline';
import {
  firstLogin,
  firstLoginFailure,
  oauthExchangeShortLivedTokens,
  oauthLogout,
  oauthRefreshFailure,
  oauthRefreshRequest,
  oauthRefreshRequestWithToken,
  oauthRefreshSuccess,
  passwordResetFailure,
  passwordResetRequest,
  passwordResetSuccess,
  passwordResetUnmount,
  startHeld,
} from './slice';
import { showSignInFailure, showStartFailure } from './startFailure';

type Success = ReturnType<typeof oauthRefreshSuccess>['payload'];

/** The demo ends without a logout, which would delete the new tokens; none of its data stays. */
function* leaveDemo() {
  if (!demoStore.getState().isDemoMode) return;
  demoStore.getState().setIsDemoMode(false);
  queryClient.clear();
  yield* put(resetStore());
}

/** Turns a refresh token, the held one or a new one, into a session. */
export function* doTryRefresh({ refreshToken, ...next }: Success & { refreshToken?: string }) {
  const tokens = TokenService.getInstance();
  try {
    const accessToken = yield* call([tokens, tokens.startSession], refreshToken);
    if (!accessToken) {
      throw new Error(
        'OAuth Token Pair response was malformed, expected access_token and refresh_token fields',
      );
    }
    yield* leaveDemo();
    yield* put(oauthRefreshSuccess(next));
  } catch (failure) {
    // A logout has overtaken the refresh: its screen stands.
    if (isCancel(failure)) return;
    const { message } = failure as Error;
    const held = yield* call([tokens, tokens.getExistingCredentials]);
    // A refused link doesn't end the session that waits for the server to be back.
    const isOver = failure instanceof RefreshRefused && !(next.loginMethod && held.refreshToken);
    yield* put(oauthRefreshFailure({ error: { message }, doNotLogout: !isOver }));
    if (isOver) {
      logMessage(AUTO_LOGOUT_MESSAGE, {
        ...next,
        error: message || 'No error message',
        function: 'doTryRefresh',
        location: 'app/redux/oauth/sagas.ts',
        reason: 'User logged due to oauth refresh token erroring',
      });
    } else if (next.isAppStarting) {
      yield* put(startHeld());
    }
  }
}

export function* tryRefreshFromDevice({ payload }: ReturnType<typeof oauthRefreshRequest>) {
  const tokens = TokenService.getInstance();
  const { refreshToken } = yield* call([tokens, tokens.getExistingCredentials]);
  if (refreshToken) {
    yield* doTryRefresh(payload);
    return;
  }
  if (payload.isAppStarting) {
    // Android draws the app anew when the phone's language or letters change: the demo is over then.
    yield* leaveDemo();
    reset({ name: AppStackRouteNames.Landing, params: { appJustLaunched: true } });
  }
  yield* put(oauthRefreshFailure({ doNotLogout: true }));
}

/** A session that didn't open leaves its user's data behind: another may sign in now. */
function* forgetLastUser() {
  if (!(yield* select(hasUserBegun))) return;
  const countryCode = yield* select(userProfileCountryCodeSelector);
  abortRequests();
  queryClient.clear();
  yield* put(resetStore());
  yield* put(setUserProfileCountry({ countryCode }));
}

/** Of an account that was made by signing up: it can be gone on with. */
const isNewcomer = (method: Success['loginMethod']) => method === 'account_creation';

/**
 * Ends a sign-in that has failed, or whose user has gone back: whatever they do next finds nothing of
 * it, and they aren't signed in, also after a restart.
 */
function* callOff(loginMethod: Success['loginMethod']) {
  yield* forgetLastUser();
  if (!isNewcomer(loginMethod)) {
    const tokens = TokenService.getInstance();
    yield* call([tokens, tokens.clearTokens]);
  }
  yield* put(oauthRefreshFailure({ doNotLogout: true }));
}

/** A partner's page leads back anywhere; the forms are left only by who goes back. */
const isFromForm = (method: Success['loginMethod']) => method === 'emailpass' || isNewcomer(method);

/** What a link has told of a newcomer is nothing to whoever has an account. */
function* forgetNewcomer() {
  const { legalCountry } = onboardingStore.getState().prefilledData;
  onboardingStore.setState({ prefilledData: {} });
  const chosen = yield* select(userProfileCountryCodeSelector);
  if (chosen === legalCountry) yield* put(setUserProfileCountry({}));
}

function* openSession(action: ReturnType<typeof oauthRefreshSuccess>) {
  const { loginMethod } = action.payload;
  if (loginMethod) yield* forgetLastUser();
  if (loginMethod && !isNewcomer(loginMethod)) yield* forgetNewcomer();
  try {
    const { left } = yield* race({
      done: whileSignedIn(handleRefreshSuccess, action),
      ...(isFromForm(loginMethod) && { left: call(untilLeft) }),
    });
    if (left) yield* callOff(loginMethod);
  } catch (error) {
    // Another sign-in has taken its place.
    if (isCancel(error)) return;
    if (loginMethod) {
      yield* callOff(loginMethod);
      showSignInFailure(error);
    } else {
      yield* put(oauthRefreshFailure({ doNotLogout: true }));
      yield* showStartFailure(error);
    }
  }
}

function* handleRefreshRequestFailure({ payload }: ReturnType<typeof oauthRefreshFailure>) {
  if (!payload.doNotLogout) yield* put(oauthLogout());
}

export function* handleLogout({ payload }: ReturnType<typeof oauthLogout>) {
  BottomModalProvider.hide();
  SnackbarProvider.hide();
  // The user's own set of texts ends with the session, before the next screen is drawn.
  setLocale(getForcedLocale());
  reset({ name: AppStackRouteNames.Landing });
  abortRequests();
  Analytics.logDriverLoggedOut();
  // The demo has no session; one that is held belongs to a user whose start had failed.
  if (!payload.isDemoMode) {
    const tokens = TokenService.getInstance();
    yield* call([tokens, tokens.clearTokens]);
  }
  clearWebStorage().catch(logError);
  yield* put(carsByIdClearState());
  yield* put(statusByCarIdUnmount());
  queryClient.clear();
  yield* put(resetStore());
  const { isInternetReachable, networkType } = netInfoStore.getState();
  resetAllStores(payload.isDemoMode);
  netInfoStore.setState({ isInternetReachable: isInternetReachable ?? false, networkType });
}

function* tryPasswordReset({ payload: { email } }: ReturnType<typeof passwordResetRequest>) {
  try {
    yield* call(apiService.resetPassword, email);
    yield* put(passwordResetSuccess({ email }));
  } catch (error) {
    throw isNotFound(error) ? new KnownFailure(translate('errorMessage.noAccount')) : error;
  }
}

function* welcomeNewcomer() {
  tariffStore.getState().setShowStatsInfoModal(true);
  yield* put(storeCountryRequest());
}

export function* refreshManagerSaga() {
  const session = { survivesLogout: true };
  yield* latest(oauthExchangeShortLivedTokens, ({ payload }) => doTryRefresh(payload), session);
  yield* latest(oauthRefreshRequest, tryRefreshFromDevice, session);
  yield* latest(oauthRefreshRequestWithToken, ({ payload }) => doTryRefresh(payload), session);
  yield* latest(oauthRefreshFailure, handleRefreshRequestFailure, session);
  yield* latest(oauthRefreshSuccess, openSession, session);
  yield* leading(startHeld, holdStart);
  yield* latest(oauthLogout, handleLogout, session);
  yield* latest(passwordResetRequest, whileThere(tryPasswordReset, passwordResetUnmount), {
    failure: passwordResetFailure,
  });
  yield* latest(firstLogin, welcomeNewcomer, { failure: firstLoginFailure });
}
