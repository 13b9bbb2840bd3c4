import type { Dispatch } from '@reduxjs/toolkit';
import { getContext } from 'typed-redux-saga';
import { SNACKBAR_CONFIG } from '#/components/legacy/Snackbar/messages';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { reset } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { logError } from '#/utils/crashReporting';
import { isRequestError } from '#/utils/rest/client';
import { openOffline } from './offline';

export function* showOffline() {
  openOffline(yield* getContext<Dispatch>('dispatch'));
}

/** The first screen can't be chosen: the busy screen must not stay. */
export function* showStartFailure(error: unknown) {
  logError(error);
  if (isRequestError(error) && !error.response) yield* showOffline();
  else reset({ name: AppStackRouteNames.Landing, params: { hasFailed: true } });
}

/** The user stays where they signed in, and may try again. */
export function showSignInFailure(error: unknown) {
  logError(error);
  SnackbarProvider.show(SNACKBAR_CONFIG.ERROR_GENERIC);
}
