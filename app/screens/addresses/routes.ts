import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const addressRoutes = {
  [AppStackRouteNames.AddressCaptureOnboarding]: screen(
    () => import('./AddressCaptureStacks'),
    'AddressCaptureOnboarding',
  ),
  [AppStackRouteNames.AddressCaptureSettings]: screen(
    () => import('./AddressCaptureStacks'),
    'AddressCaptureSettings',
  ),
} satisfies Routes;
