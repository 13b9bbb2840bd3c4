import type { Dispatch } from '@reduxjs/toolkit';
import { Analytics } from '#/analytics/Analytics';
import { APP_CONFIG } from '#/config/appConfig';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getScreen } from '#/navigation/routes';
import { getNetworkStatus } from '#/platform/network';
import { oauthRefreshRequest, startHeld } from '#/redux/oauth/slice';
import { loadFonts } from '#/theme/fonts';
import { themes } from '#/theme/themes';
import { TokenService } from '#/utils/TokenService';

/** Finds the stored session, and loads the code of the screen that comes next. */
async function restoreSession() {
  const { refreshToken } = await TokenService.getInstance().getExistingCredentials();
  const { Dashboard, Landing, TabStack } = AppStackRouteNames;
  const next = refreshToken ? [TabStack, Dashboard] : [Landing];
  // What can't be loaded now is asked for again when it opens.
  await Promise.allSettled(next.map((name) => getScreen(name).preload?.()));
  return refreshToken;
}

/** Picks up the stored session, or waits for a network to do so. */
export async function startSession(dispatch: Dispatch) {
  const [refreshToken, { isInternetReachable }] = await Promise.all([
    restoreSession(),
    getNetworkStatus(),
    Analytics.initialise(),
    loadFonts(themes[APP_CONFIG.THEME]),
  ]);
  const isHeld = refreshToken && isInternetReachable === false;
  dispatch(isHeld ? startHeld() : oauthRefreshRequest({ isAppStarting: true }));
}
