import { getDeveloperMenuEnabled } from '#/config/build';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const catalogueRoutes: Routes = getDeveloperMenuEnabled()
  ? {
      [AppStackRouteNames.DeveloperMenu]: screen(
        () => import('#/screens/developer/DeveloperMenu'),
        'DeveloperMenu',
      ),
      [AppStackRouteNames.Storybook]: screen(
        () => import('./ComponentCatalogue'),
        'ComponentCatalogue',
      ),
    }
  : {};
