import type { Dispatch } from '@reduxjs/toolkit';
import { RETRY_PAUSE } from '#/config/constants';
import { getCurrentScene, push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getNetworkStatus } from '#/platform/network';
import { oauthRefreshRequest } from './slice';

const isOffline = () => getCurrentScene() === AppStackRouteNames.Offline;

let nextTry: ReturnType<typeof setTimeout> | undefined;

/**
 * Shows the offline screen, once. The start is tried again when the phone says that the network is
 * back, and after each pause: Android may take minutes to notice, and in some networks never does.
 */
export function openOffline(dispatch: Dispatch) {
  const retry = () => {
    // One that is under way may take longer than the pause.
    clearTimeout(nextTry);
    dispatch(oauthRefreshRequest({ isAppStarting: true }));
  };
  clearTimeout(nextTry);
  nextTry = setTimeout(() => {
    if (isOffline()) retry();
  }, RETRY_PAUSE);
  if (isOffline()) return;
  push(AppStackRouteNames.Offline, {
    onNetworkReachable: async () => {
      const { isInternetReachable } = await getNetworkStatus();
      if (isInternetReachable === true) retry();
    },
  });
}
