import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const chargeLimitRoutes = {
  [AppStackRouteNames.ChargeLimit]: screen(() => import('./ChargeLimit'), 'ChargeLimit'),
} satisfies Routes;
