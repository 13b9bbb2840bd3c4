import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

/** Each has a way back of its own, which a swipe would pass by. */
const NO_SWIPE = { gestureEnabled: false };

export const carSetupRoutes = {
  [AppStackRouteNames.CarApiConnectionError]: screen(
    () => import('./ConnectionErrors'),
    'CarApiConnectionError',
    NO_SWIPE,
  ),
  [AppStackRouteNames.CarApiInfo]: screen(() => import('./CarApiInfo'), 'CarApiInfo', NO_SWIPE),
  [AppStackRouteNames.CarApiIntegrationError]: screen(
    () => import('./ConnectionErrors'),
    'CarApiIntegrationError',
  ),
  [AppStackRouteNames.ConfirmCarDetails]: screen(
    () => import('./ConfirmCar'),
    'ConfirmCarDetails',
    NO_SWIPE,
  ),
  [AppStackRouteNames.ConfirmMultiCarDetails]: screen(
    () => import('./ConfirmCar'),
    'ConfirmMultiCarDetails',
    NO_SWIPE,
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
