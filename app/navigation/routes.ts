import { placeholderRoutes } from '#/screens/placeholder/routes';
import { sessionRoutes } from '#/screens/session/routes';
import type { Routes } from './screens';

/** Every screen of the root stack: each feature brings its own. */
export const routes: Routes = {
  ...placeholderRoutes,
  ...sessionRoutes,
};
