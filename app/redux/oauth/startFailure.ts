import { put } from 'typed-redux-saga';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { logError } from '#/utils/crashReporting';
import { isSessionGone } from '#/utils/rest/errors';
import { oauthLogout, startHeld } from './slice';

/** The first screen can't be chosen yet. The user is still signed in, so the start is tried again. */
export function* showStartFailure(error: unknown) {
  logError(error);
  yield* put(isSessionGone(error) ? oauthLogout() : startHeld());
}

/** The user stays where they signed in, and may try again. */
export function showSignInFailure(error: unknown) {
  logError(error);
  SnackbarProvider.showFailure(error);
}
