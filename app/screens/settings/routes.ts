import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const settingsRoutes = {
  [AppStackRouteNames.AppIcon]: screen(() => import('./AppIcon'), 'AppIcon'),
  [AppStackRouteNames.ChangePassword]: screen(() => import('./ChangePassword'), 'ChangePassword'),
  [AppStackRouteNames.EditCarName]: screen(() => import('./EditName'), 'EditCarName'),
  [AppStackRouteNames.EditUserName]: screen(() => import('./EditName'), 'EditUserName'),
  [AppStackRouteNames.InviteFriend]: screen(() => import('./InviteFriend'), 'InviteFriend'),
  [AppStackRouteNames.MeasurementUnits]: screen(
    () => import('./MeasurementUnits'),
    'MeasurementUnits',
  ),
  [AppStackRouteNames.PersonalDetails]: screen(
    () => import('./PersonalDetails'),
    'PersonalDetails',
  ),
  [AppStackRouteNames.Preferences]: screen(() => import('./Preferences'), 'Preferences'),
  [AppStackRouteNames.Settings]: screen(() => import('./Settings'), 'Settings'),
} satisfies Routes;
