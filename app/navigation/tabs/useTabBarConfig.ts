import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { APP_CONFIG } from '#/config/appConfig';
import { remoteAppTabConfigDataSelector } from '#/redux/config/slice';
import { RemoteConfigurableTabs } from '#/redux/config/types';
import { getSmartChargingHiddenSelector } from '#/redux/userProfile/slice';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { type TabRouteName, TabRouteNames } from '../routeNames';

const REMOTE_TABS: Readonly<Record<string, TabRouteName>> = {
  [RemoteConfigurableTabs.BillCredits]: TabRouteNames.BillCredits,
  [RemoteConfigurableTabs.Dashboard]: TabRouteNames.Dashboard,
  [RemoteConfigurableTabs.Incentives]: TabRouteNames.Incentives,
  [RemoteConfigurableTabs.Rewards]: TabRouteNames.Rewards,
  [RemoteConfigurableTabs.Settings]: TabRouteNames.Settings,
  [RemoteConfigurableTabs.Smart]: TabRouteNames.Smart,
  [RemoteConfigurableTabs.Stats]: TabRouteNames.Stats,
  [RemoteConfigurableTabs.SubscriptionPlan]: TabRouteNames.SubscriptionPlan,
};

export const normalizeRemoteConfigurableTab = (id: string) => safeObjectValue(REMOTE_TABS, id);

const { Dashboard, Settings } = TabRouteNames;

/** The tabs that the server names for this user, or the edition's own. */
export function useTabBarConfig(): TabRouteName[] {
  const remote = useSelector(remoteAppTabConfigDataSelector);
  return useMemo(() => {
    const known = (remote ?? []).flatMap((id) => normalizeRemoteConfigurableTab(id) ?? []);
    if (known.length === 0) return APP_CONFIG.getTabs();
    // Only these two lead to the log-out.
    const hasWayOut = known.includes(Dashboard) || known.includes(Settings);
    return [...new Set(hasWayOut ? known : [Dashboard, ...known])];
  }, [remote]);
}

/** The tabs that open for the user: where smart charging is hidden, nothing leads to its own. */
export function useShownTabs() {
  const isSmartHidden = useSelector(getSmartChargingHiddenSelector);
  const tabs = useTabBarConfig();
  return isSmartHidden ? tabs.filter((tab) => tab !== TabRouteNames.Smart) : tabs;
}

const REWARDING: TabRouteName[] = [
  TabRouteNames.BillCredits,
  TabRouteNames.Incentives,
  TabRouteNames.Rewards,
];

/** Whether the user can earn anything, so that a text may speak of it. */
export const useHasRewards = () => useTabBarConfig().some((tab) => REWARDING.includes(tab));

const useHasTab = (tab: TabRouteName) => useTabBarConfig().includes(tab);

/** Screens that may be tabs or stand alone are opened by these. */
export const useIsSettingsTabEnabled = () => useHasTab(TabRouteNames.Settings);
export const useIsSmartTabEnabled = () => useHasTab(TabRouteNames.Smart);
