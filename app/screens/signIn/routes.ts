import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const signInRoutes = {
  [AppStackRouteNames.Landing]: screen(() => import('./Landing'), 'Landing', { animation: 'none' }),
  [AppStackRouteNames.Login]: screen(() => import('./Login'), 'Login'),
  [AppStackRouteNames.ForgotPassword]: screen(() => import('./ForgotPassword'), 'ForgotPassword'),
} satisfies Routes;
