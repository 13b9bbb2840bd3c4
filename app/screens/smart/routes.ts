import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const smartRoutes = {
  [AppStackRouteNames.Smart]: screen(() => import('./Smart'), 'Smart'),
  [AppStackRouteNames.SmartSchedule]: screen(
    () => import('./schedule/SmartSchedule'),
    'SmartSchedule',
  ),
  [AppStackRouteNames.SmartScheduleEdit]: screen(
    () => import('./schedule/SmartScheduleEdit'),
    'SmartScheduleEdit',
  ),
} satisfies Routes;
