import type { Dispatch } from '@reduxjs/toolkit';
import { getContext, put } from 'typed-redux-saga';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { logError } from '#/utils/crashReporting';
import { isSessionGone } from '#/utils/rest/errors';
import { openOffline } from './offline';
import { oauthLogout } from './slice';

export function* showOffline() {
  openOffline(yield* getContext<Dispatch>('dispatch'));
}

/** The first screen can't be chosen yet. The user is still signed in, so the start is tried again. */
export function* showStartFailure(error: unknown) {
  logError(error);
  if (isSessionGone(error)) yield* put(oauthLogout());
  else yield* showOffline();
}

/** The user stays where they signed in, and may try again. */
export function showSignInFailure(error: unknown) {
  logError(error);
  SnackbarProvider.showFailure(error);
}
