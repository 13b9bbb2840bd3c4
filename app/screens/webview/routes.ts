/*
 * Registers the web view screen; the import sits in a function, so loading this table does not
 * load the screen.
 */
import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const webviewRoutes = {
  [AppStackRouteNames.Webview]: screen(() => import('./WebViewContainer'), 'WebViewContainer'),
} satisfies Routes;
