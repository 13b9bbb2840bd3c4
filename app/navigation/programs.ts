import {
  getClientPolicyURL,
  getPrivacyPolicyURL,
  getTermsAndConditionsURL,
} from '#/config/appConfig';
import { logError } from '#/utils/crashReporting';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { push } from './navigationService';
import { AppStackRouteNames } from './routeNames';

/** The agreement's text names its pages by word, not by address. */
const PAGES: Record<string, () => string> = {
  TERMS_CONDITIONS_URL: () => getTermsAndConditionsURL(),
  PRIVACY_POLICY_URL: () => getPrivacyPolicyURL(),
  CLIENT_POLICY_URL: () => getClientPolicyURL(),
};

/** Follows a link of the agreement's text. */
export function openTermsLink(target: string) {
  try {
    const source = safeObjectValue(PAGES, target)?.();
    if (source) push(AppStackRouteNames.Webview, { source });
  } catch (error) {
    logError(error);
  }
}
