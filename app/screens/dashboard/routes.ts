import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const dashboardRoutes: Routes = {
  [AppStackRouteNames.Dashboard]: screen(() => import('./Dashboard'), 'Dashboard'),
};
