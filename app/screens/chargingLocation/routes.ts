import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const chargingLocationRoutes: Routes = {
  [AppStackRouteNames.ChargingLocations]: screen(
    () => import('./ChargingLocations'),
    'ChargingLocations',
  ),
};
