/*
 * Joins the screens that the features bring into one table and derives from it which routes the
 * root stack can register. The table is built once, when the module loads, and later spreads win
 * over earlier ones if two features use the same name. Its type demands an entry for each name in
 * `ScreenName`, so a feature that drops one stops the build. `getScreen` reads the table for root
 * routes and tabs alike, while `rootRouteNames` leaves out what isn't a root screen.
 */
import { catalogueRoutes } from '#/catalogue/routes';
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

/** These have no screen of their own, and the developers' tools only in builds that have them. */
type Absent = 'AccountSupport' | 'SelectCarMake' | 'Timeline' | 'DeveloperMenu' | 'Storybook';
/**
 * Still contains `Rewards`, as the name belongs to both the routes and the tabs. It is the filter
 * at run time that keeps it out of the root stack.
 */
export type RootRouteName = Exclude<AppStackRouteName, Absent>;
type ScreenName = RootRouteName | TabRouteName;

/** Every screen of the app: each feature brings its own, and none may be missing. */
const screens: Record<ScreenName, Screen> & Routes = {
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

/** The screen of a route or a tab. */
export const getScreen = (name: ScreenName) => screens[name];

/**
 * `in` looks at the table as this build has it, so a developers' tool that brings its screen
 * passes, and one that doesn't is left out.
 */
const isRootRoute = (name: AppStackRouteName): name is RootRouteName =>
  // `Rewards` is only a tab.
  name in screens && name !== AppStackRouteNames.Rewards;

/**
 * Keeps the order of `AppStackRouteNames`, not that of the spreads above.
 */
export const rootRouteNames = Object.values(AppStackRouteNames).filter(isRootRoute);
