import { isOpen, navigate, popTo } from '../navigationService';
import { AppStackRouteNames, TabRouteNames } from '../routeNames';
import { useIsSettingsTabEnabled } from './useTabBarConfig';

/** Leads to the settings: a tab for some users, a screen for the others. */
export function useOpenSettings() {
  const hasTab = useIsSettingsTabEnabled();
  return () => {
    const { Settings, TabStack } = AppStackRouteNames;
    if (hasTab) return navigate(TabStack, { screen: TabRouteNames.Settings });
    // The way back from the settings leads to the tabs, not to the caller again.
    if (!isOpen(Settings)) popTo(TabStack);
    navigate(Settings, { presentationLocation: 'dashboard' });
  };
}
