import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const subscriptionRoutes = {
  [AppStackRouteNames.SubscriptionHistory]: screen(
    () => import('./history/SubscriptionHistory'),
    'SubscriptionHistory',
  ),
  [AppStackRouteNames.SubscriptionPlan]: screen(
    () => import('./SubscriptionPlan'),
    'SubscriptionPlan',
  ),
  [AppStackRouteNames.SubscriptionTierSelection]: screen(
    () => import('./tierSelection/TierSelectionScreen'),
    'TierSelectionScreen',
  ),
} satisfies Routes;
