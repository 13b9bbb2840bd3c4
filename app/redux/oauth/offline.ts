import type { Dispatch } from '@reduxjs/toolkit';
import { RETRY_PAUSE } from '#/config/constants';
import { getCurrentScene, push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getNetworkStatus } from '#/platform/network';
import { oauthRefreshRequest } from './slice';

/** Shows the offline screen, once; the start is tried again when the network is back. */
export function openOffline(dispatch: Dispatch) {
  const retry = async () => {
    const { isInternetReachable } = await getNetworkStatus();
    if (isInternetReachable === true) dispatch(oauthRefreshRequest({ isAppStarting: true }));
  };
  if (getCurrentScene() === AppStackRouteNames.Offline) {
    setTimeout(() => {
      if (getCurrentScene() === AppStackRouteNames.Offline) retry();
    }, RETRY_PAUSE);
    return;
  }
  push(AppStackRouteNames.Offline, { onNetworkReachable: retry });
}
