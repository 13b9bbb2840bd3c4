import { catalogueRoutes } from '#/catalogue/routes';
import { chargeLimitRoutes } from '#/screens/chargeLimit/routes';
import { dashboardRoutes } from '#/screens/dashboard/routes';
import { placeholderRoutes } from '#/screens/placeholder/routes';
import { sessionRoutes } from '#/screens/session/routes';
import { sessionsRoutes } from '#/screens/sessions/routes';
import { signInRoutes } from '#/screens/signIn/routes';
import { smartRoutes } from '#/screens/smart/routes';
import { webviewRoutes } from '#/screens/webview/routes';
import { welcomeRoutes } from '#/screens/welcome/routes';
import type { Routes } from './screens';
import { tabRoutes } from './tabs/routes';

/** Every screen of the root stack: each feature brings its own. */
export const routes: Routes = {
  ...placeholderRoutes,
  ...chargeLimitRoutes,
  ...dashboardRoutes,
  ...sessionRoutes,
  ...sessionsRoutes,
  ...signInRoutes,
  ...smartRoutes,
  ...tabRoutes,
  ...webviewRoutes,
  ...welcomeRoutes,
  ...catalogueRoutes,
};
