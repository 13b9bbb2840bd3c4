/*
 * Maps the car settings routes to their screens, each imported through a callback and picked by
 * export name, which must match the component's.
 */
import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const carSettingsRoutes = {
  [AppStackRouteNames.CarSettings]: screen(() => import('./CarSettings'), 'CarSettings'),
  [AppStackRouteNames.CarSettingsList]: screen(
    () => import('./CarSettingsList'),
    'CarSettingsList',
  ),
  [AppStackRouteNames.ConnectCarInfo]: screen(() => import('./ConnectCarInfo'), 'ConnectCarInfo'),
} satisfies Routes;
