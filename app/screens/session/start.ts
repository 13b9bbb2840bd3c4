import type { Dispatch } from '@reduxjs/toolkit';
import { Analytics } from '#/analytics/Analytics';
import { APP_CONFIG } from '#/config/appConfig';
import { getNetworkStatus } from '#/platform/network';
import { oauthRefreshRequest } from '#/redux/oauth/slice';
import { loadFonts } from '#/theme/fonts';
import { themes } from '#/theme/themes';
import { TokenService } from '#/utils/TokenService';
import { openOffline } from './offline';

/** Picks up the stored session, or waits for a network to do so. */
export async function startSession(dispatch: Dispatch) {
  await Promise.all([Analytics.initialise(), loadFonts(themes[APP_CONFIG.THEME])]);
  const { isInternetReachable } = await getNetworkStatus();
  const { refreshToken } = await TokenService.getInstance().getExistingCredentials();
  if (refreshToken && isInternetReachable === false) openOffline(dispatch);
  else dispatch(oauthRefreshRequest({ isAppStarting: true }));
}
