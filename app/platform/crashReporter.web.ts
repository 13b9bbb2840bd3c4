import type { CrashReporter } from './crashReporter.types';

/** The browser is the workbench: nothing is reported from there. */
export const crashReporter: CrashReporter = {
  start: () => {},
  captureException: () => '',
  captureMessage: () => '',
  addBreadcrumb: () => {},
  setTags: () => {},
  setUser: () => {},
  followNavigation: () => {},
  wrap: (component) => component,
};
