import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const carSetupRoutes = {
  [AppStackRouteNames.CarApiConnectionError]: screen(
    () => import('./ConnectionErrors'),
    'CarApiConnectionError',
  ),
  [AppStackRouteNames.CarApiInfo]: screen(() => import('./CarApiInfo'), 'CarApiInfo'),
  [AppStackRouteNames.CarApiIntegrationError]: screen(
    () => import('./ConnectionErrors'),
    'CarApiIntegrationError',
  ),
  [AppStackRouteNames.ConfirmCarDetails]: screen(() => import('./ConfirmCar'), 'ConfirmCarDetails'),
  [AppStackRouteNames.ConfirmMultiCarDetails]: screen(
    () => import('./ConfirmCar'),
    'ConfirmMultiCarDetails',
  ),
  [AppStackRouteNames.EVManualDetails]: screen(() => import('./SelectCar'), 'SelectCarMake'),
  [AppStackRouteNames.EVSetup]: screen(() => import('./SetUpEV'), 'SetUpEV'),
  [AppStackRouteNames.SelectCarModel]: screen(() => import('./SelectCar'), 'SelectCarModel'),
  [AppStackRouteNames.SelectCarTrim]: screen(() => import('./SelectCar'), 'SelectCarTrim'),
  [AppStackRouteNames.TeslaPermissions]: screen(
    () => import('./signIn/TeslaPermissions'),
    'TeslaPermissions',
  ),
} satisfies Routes;
