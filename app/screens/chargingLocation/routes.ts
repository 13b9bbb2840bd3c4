import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const chargingLocationRoutes = {
  [AppStackRouteNames.ChargingLocations]: screen(
    () => import('./ChargingLocations'),
    'ChargingLocations',
  ),
  [AppStackRouteNames.ConfirmLocation]: screen(
    () => import('./ConfirmLocation'),
    'ConfirmLocation',
  ),
  [AppStackRouteNames.LocationSearch]: screen(
    () => import('./LocationSearch'),
    'IntegratedLocationSearch',
  ),
  [AppStackRouteNames.LocationSuccess]: screen(
    () => import('./LocationSuccess'),
    'LocationSuccess',
  ),
} satisfies Routes;
