import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const joiningRoutes = {
  [AppStackRouteNames.Register]: screen(() => import('./Register'), 'Register'),
  [AppStackRouteNames.CompleteRegistration]: screen(
    () => import('./CompleteRegistration'),
    'CompleteRegistration',
  ),
  [AppStackRouteNames.CloseAccount]: screen(() => import('./CloseAccount'), 'CloseAccount'),
} satisfies Routes;
