import { AppStackRouteNames } from '../routeNames';
import { type Routes, screen } from '../screens';

export const tabRoutes: Routes = {
  [AppStackRouteNames.TabStack]: screen(() => import('./BottomTabStack'), 'BottomTabStack', {
    gestureEnabled: false,
  }),
};
