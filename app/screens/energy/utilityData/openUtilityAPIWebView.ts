import { getUtilityAPIRedirectURL } from '#/config/build';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import type { WebviewRouteParams } from '#/screens/webview/WebViewContainer';

/** The service's last page, on which the user has nothing left to do. */
const RECEIPT = 'Authorization Receipt';

type Outcome = {
  onBackPressed: () => void;
  onDeclined: () => void;
  /** The number under which the service knows the user's permission. */
  onGetTariffReferrer: (tariffReferrer: number) => void;
};

const readReferrer = (address: string) =>
  Number.parseInt(address.replace(getUtilityAPIRedirectURL(), ''), 10);

export const watchForm =
  ({
    onDeclined,
    onGetTariffReferrer,
  }: Omit<Outcome, 'onBackPressed'>): NonNullable<WebviewRouteParams['onNavigationStateChange']> =>
  ({ url, title }, showOverlay, stopForwarding) => {
    if (!url) return;
    if (title === RECEIPT) showOverlay(true);
    if (url.includes('access_denied')) {
      showOverlay(false);
      stopForwarding(true);
      onDeclined();
      return;
    }
    const referrer = readReferrer(url);
    if (!url.includes(getUtilityAPIRedirectURL()) || Number.isNaN(referrer)) return;
    stopForwarding(true);
    showOverlay(title !== '');
    onGetTariffReferrer(referrer);
  };

/** Opens the form in which the user allows us to ask the utility for their tariff. */
export const openUtilityAPIWebView = (utilityUrl: string, { onBackPressed, ...outcome }: Outcome) =>
  push(AppStackRouteNames.Webview, {
    source: utilityUrl,
    onBackHandler: onBackPressed,
    onNavigationStateChange: watchForm(outcome),
  });
