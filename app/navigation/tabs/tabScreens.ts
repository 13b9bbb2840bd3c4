import { dashboardRoutes } from '#/screens/dashboard/routes';
import { Placeholder } from '#/screens/placeholder/Placeholder';
import { smartRoutes } from '#/screens/smart/routes';
import { AppStackRouteNames, type TabRouteName } from '../routeNames';
import type { Screen } from '../screens';

/** The tabs' screens. Most also stand alone in the root stack. */
export const tabScreens: Record<TabRouteName, Screen> = {
  BillCredits: { component: Placeholder },
  Dashboard: dashboardRoutes[AppStackRouteNames.Dashboard],
  Incentives: { component: Placeholder },
  Rewards: { component: Placeholder },
  Settings: { component: Placeholder },
  Smart: smartRoutes[AppStackRouteNames.Smart],
  Stats: { component: Placeholder },
  SubscriptionPlan: { component: Placeholder },
};
