import { APP_CONFIG } from '#/config/appConfig';
import { BUILD_INFO, getIsInDevMode, getSentryDsn, isStagingApp } from '#/config/build';
import { TIMEOUT } from '#/config/constants';
import { navigationRef } from '#/navigation/navigationService';
import { crashReporter } from '#/platform/crashReporter';
import { getDeviceLocale, getUniqueDeviceId } from '#/platform/device';

export const AUTO_LOGOUT_MESSAGE = 'USER_AUTO_LOGOUT';

export const TAGS = { jsBundle: 'js_bundle', transactionId: 'transaction_id' } as const;

export const BREADCRUMB_TYPE = { Log: 'log', Navigation: 'navigation' } as const;

type Crumb = { category?: string; data?: { url?: string; [key: string]: unknown } };

/** What an address asks for may be secret or personal: only its place is reported. */
export const withoutQuery = (url: string) => url.split(/[?#]/)[0];

/** These name what was touched by its label, such as an address or an account. */
const TOUCHES = ['touch', 'ui.multiClick'];

/** Requests leave their address behind, never what was asked or sent. */
export function cleanBreadcrumb(crumb: Crumb): Crumb | null {
  if (crumb.category && TOUCHES.includes(crumb.category)) return null;
  const url = crumb.data?.url;
  if (typeof url !== 'string') return crumb;
  const address = withoutQuery(url);
  const isReachabilityProbe = /^[^/]*\/\/[^/]*\/generate_204$/.test(address);
  return isReachabilityProbe ? null : { ...crumb, data: { ...crumb.data, url: address } };
}

type Span = { data: Record<string, unknown> };

/** The same for the traces of requests. */
export function cleanSpan<Trace extends Span>(span: Trace): Trace {
  const { 'http.query': _, ...data } = span.data;
  for (const [name, value] of Object.entries(data)) {
    if (typeof value === 'string' && value.includes('://')) data[name] = withoutQuery(value);
  }
  return { ...span, data };
}

export function initSentry() {
  if (getIsInDevMode()) return;
  const isStaging = isStagingApp();
  crashReporter.start({
    dsn: getSentryDsn(),
    environment: isStaging ? 'staging' : 'production',
    release: isStaging ? undefined : BUILD_INFO.SEMVER_NUMBER,
    tracesSampleRate: isStaging ? 1 : 0.25,
    replaysSessionSampleRate: 0,
    replaysOnErrorSampleRate: 1,
    maskTexts: true,
    ignoreErrors: [`timeout of ${TIMEOUT}ms exceeded`, 'Network Error'],
    beforeBreadcrumb: cleanBreadcrumb,
    beforeSend: ({ request: _, ...event }) => event,
    beforeSendSpan: cleanSpan,
  });
  crashReporter.setTags({
    build: BUILD_INFO.BUILD_NUMBER,
    appVersion: BUILD_INFO.SEMVER_NUMBER,
    commitHash: BUILD_INFO.COMMIT_HASH,
    buildName: APP_CONFIG.APP_ID,
  });
  getUniqueDeviceId().then((deviceId) => crashReporter.setTags({ deviceId }));
}

const sceneKey = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : '');

/** The error without the request that it may carry: headers and bodies hold tokens. */
function withoutRequest(error: unknown) {
  if (!(error instanceof Error) || !('config' in error)) return error;
  const bare = new Error(error.message);
  bare.name = error.name;
  bare.stack = error.stack;
  return bare;
}

/** Reports an exception; one that the server answers for (a code from 500 on) is skipped. */
export function logError(
  error: unknown,
  code?: string | number | null,
  action?: string,
  data?: Record<string, unknown>,
): string {
  if (code && Number.parseInt(String(code), 10) >= 500) return 'error skipped';
  return crashReporter.captureException(withoutRequest(error), {
    tags: { sceneKey: sceneKey(), code, action },
    transaction: action,
    data,
  });
}

export const logMessage = (message: string, tags: Record<string, unknown>) =>
  crashReporter.captureMessage(message, { sceneKey: sceneKey(), ...tags });

export function addBreadcrumb(
  crumb: { message?: string; data?: Record<string, unknown>; type?: string } = {},
) {
  const { message, data, type } = crumb;
  crashReporter.addBreadcrumb({ category: type, message, ...(data && { data }), level: 'info' });
}

export const setTag = (name: string, value: string) => crashReporter.setTags({ [name]: value });

export const setUser = ({ id, legal_country }: { id: number; legal_country?: string | null }) =>
  crashReporter.setUser({
    id: String(id),
    legalCountry: legal_country,
    locale: getDeviceLocale() ?? '',
  });

export const clearUser = () => crashReporter.setUser(null);

export const followNavigation = () => crashReporter.followNavigation(navigationRef);
