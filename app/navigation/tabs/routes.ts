import { AppStackRouteNames } from '../routeNames';
import { type Routes, screen } from '../screens';

export const tabRoutes = {
  [AppStackRouteNames.TabStack]: screen(() => import('./BottomTabStack'), 'BottomTabStack', {
    gestureEnabled: false,
  }),
} satisfies Routes;
