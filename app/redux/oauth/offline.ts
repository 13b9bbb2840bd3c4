import type { Dispatch } from '@reduxjs/toolkit';
import { call, getContext, put, race, select, take } from 'typed-redux-saga';
import { getCurrentScene, push, untilScene } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getNetworkStatus } from '#/platform/network';
import type { RootState } from '../rootReducer';
import { tryAgain } from '../tryAgain';
import { oauthRefreshRequest, startHeld } from './slice';

const { Offline } = AppStackRouteNames;

/** The start is tried again also when the phone says that the network is back. */
function* openOffline() {
  if (getCurrentScene() === Offline) return;
  const dispatch = yield* getContext<Dispatch>('dispatch');
  push(Offline, {
    onNetworkReachable: async () => {
      const { isInternetReachable } = await getNetworkStatus();
      if (isInternetReachable === true) dispatch(oauthRefreshRequest({ isAppStarting: true }));
    },
  });
}

function* startAgain() {
  const { fetching, success } = yield* select(({ oauth }: RootState) => oauth);
  // One may be under way since the network is back.
  if (!fetching && !success) yield* put(oauthRefreshRequest({ isAppStarting: true }));
  throw (yield* take(startHeld)).payload.error;
}

/**
 * Shows the offline screen until a start succeeds. The phone's word isn't waited for: Android may
 * take minutes to notice the network, and in some networks never does.
 */
export function* holdStart({ payload }: ReturnType<typeof startHeld>) {
  yield* openOffline();
  yield* race({
    started: call(untilScene, (scene: string) => scene !== Offline),
    tries: call(tryAgain, startAgain, payload.error),
  });
}
