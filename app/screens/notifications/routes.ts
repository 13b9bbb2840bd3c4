import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const notificationRoutes = {
  [AppStackRouteNames.NotificationDetails]: screen(
    () => import('./NotificationDetails'),
    'NotificationDetails',
  ),
  [AppStackRouteNames.Notifications]: screen(() => import('./Notifications'), 'Notifications'),
  [AppStackRouteNames.PushNotifications]: screen(
    () => import('./PushNotifications'),
    'PushNotifications',
  ),
} satisfies Routes;
