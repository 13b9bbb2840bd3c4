import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';
import { Loading } from './Loading';

export const sessionRoutes = {
  // The app starts on it, so it comes with the first bundle.
  [AppStackRouteNames.Loading]: { component: Loading, options: { gestureEnabled: false } },
  [AppStackRouteNames.Offline]: screen(() => import('./Offline'), 'Offline', {
    gestureEnabled: false,
  }),
} satisfies Routes;
