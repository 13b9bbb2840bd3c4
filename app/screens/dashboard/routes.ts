/*
 * Registers the dashboard's screen, importing its module through a function rather than up front.
 */
import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const dashboardRoutes = {
  [AppStackRouteNames.Dashboard]: screen(() => import('./Dashboard'), 'Dashboard'),
} satisfies Routes;
