import * as Sentry from '@sentry/react-native';
import type { CrashReporter } from './crashReporter.types';

const navigation = Sentry.reactNavigationIntegration();

const withScope = (
  tags: Record<string, any>,
  transaction: string | undefined,
  report: () => string,
): string =>
  Sentry.withScope((scope) => {
    scope.setTags(tags);
    if (transaction) scope.setTransactionName(transaction);
    return report();
  }) ?? '';

export const crashReporter: CrashReporter = {
  start: ({ maskTexts, ...settings }) =>
    void Sentry.init({
      ...settings,
      // The phone's own notes of requests hold what was asked for; the app makes cleaner ones.
      enableNetworkBreadcrumbs: false,
      integrations: [
        navigation,
        Sentry.mobileReplayIntegration({
          maskAllText: maskTexts,
          maskAllVectors: maskTexts,
          maskAllImages: false,
          // An iPhone's map is neither text nor image, and shows where somebody lives.
          maskedViewClasses: ['MKMapView'],
        }),
      ],
    }),
  captureException: (error, { tags = {}, transaction, data } = {}) =>
    withScope(tags, transaction, () => Sentry.captureException(error, data && { extra: { data } })),
  captureMessage: (message, tags) =>
    withScope(tags, undefined, () => Sentry.captureMessage(message)),
  addBreadcrumb: (crumb) => Sentry.addBreadcrumb(crumb),
  setTags: (tags) => Sentry.setTags(tags),
  setUser: (user) => Sentry.setUser(user),
  followNavigation: (ref) => navigation.registerNavigationContainer(ref),
  wrap: (component) => Sentry.wrap(component),
};
