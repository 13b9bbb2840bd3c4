import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const sessionsRoutes = {
  [AppStackRouteNames.ChargeHistory]: screen(
    () => import('./history/ChargeHistory'),
    'ChargeHistory',
  ),
  [AppStackRouteNames.ChargeSessionSummary]: screen(
    () => import('./summary/ChargeSessionSummary'),
    'ChargeSessionSummary',
  ),
  [AppStackRouteNames.Stats]: screen(() => import('./stats/StatsContainer'), 'StatsContainer'),
} satisfies Routes;
