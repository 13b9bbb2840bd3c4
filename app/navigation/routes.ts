import { catalogueRoutes } from '#/catalogue/routes';
import { getDeveloperMenuEnabled } from '#/config/build';
import { addressRoutes } from '#/screens/addresses/routes';
import { carSettingsRoutes } from '#/screens/carSettings/routes';
import { carSetupRoutes } from '#/screens/carSetup/routes';
import { chargeLimitRoutes } from '#/screens/chargeLimit/routes';
import { chargerCareRoutes } from '#/screens/chargers/care/routes';
import { chargerSetUpRoutes } from '#/screens/chargers/setup/routes';
import { chargingLocationRoutes } from '#/screens/chargingLocation/routes';
import { dashboardRoutes } from '#/screens/dashboard/routes';
import { energyRoutes } from '#/screens/energy/routes';
import { incentivesRoutes } from '#/screens/incentives/routes';
import { joiningRoutes } from '#/screens/joining/routes';
import { notificationRoutes } from '#/screens/notifications/routes';
import { Placeholder } from '#/screens/placeholder/Placeholder';
import { programRoutes } from '#/screens/programs/routes';
import { rewardsRoutes } from '#/screens/rewards/routes';
import { sessionRoutes } from '#/screens/session/routes';
import { sessionsRoutes } from '#/screens/sessions/routes';
import { settingsRoutes } from '#/screens/settings/routes';
import { signInRoutes } from '#/screens/signIn/routes';
import { smartRoutes } from '#/screens/smart/routes';
import { subscriptionRoutes } from '#/screens/subscription/routes';
import { supportRoutes } from '#/screens/support/routes';
import { utilityAccountRoutes } from '#/screens/utilityAccount/routes';
import { webviewRoutes } from '#/screens/webview/routes';
import { welcomeRoutes } from '#/screens/welcome/routes';
import { type AppStackRouteName, AppStackRouteNames, type TabRouteName } from './routeNames';
import type { Routes, Screen } from './screens';
import { tabRoutes } from './tabs/routes';

/** Every screen that is built: each feature brings its own. */
const built: Routes = {
  ...addressRoutes,
  ...carSetupRoutes,
  ...carSettingsRoutes,
  ...chargeLimitRoutes,
  ...chargingLocationRoutes,
  ...chargerCareRoutes,
  ...chargerSetUpRoutes,
  ...dashboardRoutes,
  ...energyRoutes,
  ...incentivesRoutes,
  ...joiningRoutes,
  ...notificationRoutes,
  ...rewardsRoutes,
  ...programRoutes,
  ...sessionRoutes,
  ...sessionsRoutes,
  ...settingsRoutes,
  ...signInRoutes,
  ...smartRoutes,
  ...subscriptionRoutes,
  ...supportRoutes,
  ...tabRoutes,
  ...utilityAccountRoutes,
  ...webviewRoutes,
  ...welcomeRoutes,
  ...catalogueRoutes,
};

const placeholder: Screen = { component: Placeholder };

/** The screen of a route or a tab; until it is built, a placeholder with its name. */
export const getScreen = (name: AppStackRouteName | TabRouteName) => built[name] ?? placeholder;

const { AccountSupport, DeveloperMenu, Rewards, SelectCarMake, Storybook, Timeline } =
  AppStackRouteNames;
const TOOLS: string[] = getDeveloperMenuEnabled() ? [] : [DeveloperMenu, Storybook];
/** `Rewards` is only a tab; the others have no screen of their own. */
const ABSENT: string[] = [AccountSupport, Rewards, SelectCarMake, Timeline, ...TOOLS];

export const rootRouteNames = Object.values(AppStackRouteNames).filter(
  (name) => !ABSENT.includes(name),
);
