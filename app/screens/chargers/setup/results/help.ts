import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { openEmailClient } from '#/utils/mail';

/** What we work with. */
export const openSupportedChargers = () =>
  push(AppStackRouteNames.Webview, { source: APP_CONFIG.CHARGER_ONBOARDING_INFO_URL });

/** A message to the support team that asks for what they need to know. */
export const writeToSupport = (
  texts: 'chargeNotFoundScreen' | 'chargeNotSupportedScreen',
  to: string,
) =>
  openEmailClient({
    to,
    subject: translate(`${texts}.emailSubject`),
    body: translate(`${texts}.emailBody`),
  });
