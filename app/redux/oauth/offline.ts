import type { Dispatch } from '@reduxjs/toolkit';
import { getCurrentScene, push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getNetworkStatus } from '#/platform/network';
import { oauthRefreshRequest } from './slice';

/** How long the next try waits when the server doesn't answer though there is a network. */
const PAUSE = 10_000;

/** Shows the offline screen, once; the start is tried again when the network is back. */
export function openOffline(dispatch: Dispatch) {
  const retry = async () => {
    const { isInternetReachable } = await getNetworkStatus();
    if (isInternetReachable === true) dispatch(oauthRefreshRequest({ isAppStarting: true }));
  };
  if (getCurrentScene() === AppStackRouteNames.Offline) {
    setTimeout(() => {
      if (getCurrentScene() === AppStackRouteNames.Offline) retry();
    }, PAUSE);
    return;
  }
  push(AppStackRouteNames.Offline, { onNetworkReachable: retry });
}
