import { getTeslaAccountUrl } from '#/config/build';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getDeviceLanguage } from '#/platform/locales';
import { randomUUID } from '#/platform/randomId';
import type { TeslaAuthInfo } from '#/redux/accountLink/types';
import { formOf } from '#/utils/rest/formOf';
import { readParameter } from './address';

const getTeslaLoginURL = (teslaAuth: TeslaAuthInfo, state: string) =>
  `${getTeslaAccountUrl()}/oauth2/v3/authorize?${formOf({
    code_challenge_method: 'S256',
    locale: getDeviceLanguage(),
    prompt: 'login',
    response_type: 'code',
    scope: 'openid email offline_access',
    state,
    client_id: teslaAuth.client_id,
    code_challenge: teslaAuth.code_verifier_hash,
    redirect_uri: `${getTeslaAccountUrl()}/void/callback`,
  })}`;

/**
 * Opens Tesla's own sign-in page. It ends with a code, or is left by the user: a refusal is told by
 * the page itself.
 */
export function openExternalTeslaLogin(teslaAuth: TeslaAuthInfo, onCode: (code: string) => void) {
  const state = randomUUID().replaceAll('-', '').slice(0, 20);
  let hasCode = false;
  const takeCode = (address: string) => {
    const code = readParameter(address, 'code');
    if (hasCode || !code || readParameter(address, 'state') !== state) return;
    hasCode = true;
    onCode(code);
  };
  push(AppStackRouteNames.Webview, {
    source: getTeslaLoginURL(teslaAuth, state),
    showNavbarInfo: true,
    onNavigationStateChange: ({ url }) => takeCode(url),
    // The page behind the code has nothing to show and needn't load.
    onShouldStartLoadWithRequest: ({ url }) => {
      takeCode(url);
      return !hasCode;
    },
  });
}
