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
  yield* take(startHeld);
  // A refusal may pass, too, and there is nothing else that the user could do.
  throw new Error('The start is still held.');
}

/**
 * Shows the offline screen until a start succeeds. The phone's word isn't waited for: Android may
 * take minutes to notice the network, and in some networks never does.
 */
export function* holdStart() {
  yield* openOffline();
  yield* race({
    started: call(untilScene, (scene: string) => scene !== Offline),
    tries: call(tryAgain, startAgain),
  });
}
