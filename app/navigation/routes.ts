import { placeholderRoutes } from '#/screens/placeholder/routes';
import { sessionRoutes } from '#/screens/session/routes';
import { signInRoutes } from '#/screens/signIn/routes';
import { webviewRoutes } from '#/screens/webview/routes';
import { welcomeRoutes } from '#/screens/welcome/routes';
import type { Routes } from './screens';
import { tabRoutes } from './tabs/routes';

/** Every screen of the root stack: each feature brings its own. */
export const routes: Routes = {
  ...placeholderRoutes,
  ...sessionRoutes,
  ...signInRoutes,
  ...tabRoutes,
  ...webviewRoutes,
  ...welcomeRoutes,
};
