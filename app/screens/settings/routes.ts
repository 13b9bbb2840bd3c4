import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const settingsRoutes: Routes = {
  [AppStackRouteNames.EditCarName]: screen(() => import('./EditName'), 'EditCarName'),
  [AppStackRouteNames.EditUserName]: screen(() => import('./EditName'), 'EditUserName'),
  [AppStackRouteNames.Settings]: screen(() => import('./Settings'), 'Settings'),
};
