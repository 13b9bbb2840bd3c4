import { navigate } from '../navigationService';
import { AppStackRouteNames, TabRouteNames } from '../routeNames';
import { useIsSettingsTabEnabled } from './useTabBarConfig';

/** Leads to the settings: a tab for some users, a screen for the others. */
export function useOpenSettings() {
  const hasTab = useIsSettingsTabEnabled();
  return () =>
    hasTab
      ? navigate(AppStackRouteNames.TabStack, { screen: TabRouteNames.Settings })
      : navigate(AppStackRouteNames.Settings, { presentationLocation: 'dashboard' });
}
