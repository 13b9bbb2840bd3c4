import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const chargerCareRoutes = {
  [AppStackRouteNames.ChargerDetails]: screen(() => import('./ChargerDetails'), 'ChargerDetails'),
  [AppStackRouteNames.ChargerLock]: screen(() => import('./lock/ChargerLock'), 'ChargerLock'),
  [AppStackRouteNames.ChargerLogs]: screen(() => import('./logs/ChargerLogs'), 'ChargerLogs'),
} satisfies Routes;
