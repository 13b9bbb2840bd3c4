import { API_CONFIG } from '#/config/apiConfig';
import { parseLink } from '#/navigation/appLinks';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { addBreadcrumb, logError } from '#/utils/crashReporting';
import { findCarriedAddress, readParameter } from './address';

const API_HOST = parseLink(API_CONFIG.BASE_API_URL_V1)?.host;

/** On these the user still signs in; the address to return to is only remembered there. */
const SIGN_IN_PAGE = /account\/login|next=/;

type Outcome = {
  /** The code, and the address that carried it. */
  onSuccess: (code: string, address: string) => void;
  onError: () => void;
};

/**
 * Watches the addresses of a maker's sign-in for the one with which it comes back to the backend. A
 * web view may report an address several times, but a code and an error count once.
 */
export function watchSignIn({ onSuccess, onError }: Outcome) {
  let hasCode = false;
  let hasFailed = false;
  const fail = (reason: string) => {
    if (hasFailed) return;
    hasFailed = true;
    logError(new Error(`The sign-in to a car maker’s account has failed: ${reason}`));
    onError();
  };
  return (address: string) => {
    const carried = findCarriedAddress(address);
    // Only the place is left behind: the rest may hold a code.
    addBreadcrumb({ type: 'vehicleAuth', message: 'Sign-in page', data: { url: address } });
    if (SIGN_IN_PAGE.test(address) || SIGN_IN_PAGE.test(carried)) return;
    const error = readParameter(address, 'error') ?? readParameter(carried, 'error');
    if (error !== undefined) fail(error);
    const callback = [address, carried].find(
      (one) => parseLink(one)?.host === API_HOST && readParameter(one, 'code') !== undefined,
    );
    if (hasCode || !callback) return;
    const code = readParameter(callback, 'code');
    if (!code) {
      fail('the code is missing');
      return;
    }
    hasCode = true;
    onSuccess(code, callback);
  };
}

/** Opens a maker's sign-in page and waits for its outcome. */
export function openVehicleAuthFlow(source: string, outcome: Outcome) {
  const watch = watchSignIn(outcome);
  push(AppStackRouteNames.Webview, {
    source,
    onNavigationStateChange: ({ url }) => watch(url),
    // Some phones tell of a redirect only before it loads. Frames within a page don't count.
    onShouldStartLoadWithRequest: ({ url, isTopFrame }) => {
      if (isTopFrame !== false) watch(url);
      return true;
    },
  });
}
