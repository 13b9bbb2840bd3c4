import { addBreadcrumb, logError } from '#/utils/crashReporting';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { navigate, push } from './navigationService';
import { AddressCaptureSettingsRouteNames, AppStackRouteNames, TabRouteNames } from './routeNames';

/** The web addresses that open a screen. Only the whole path counts, letter by letter. */
export const ROUTES: Readonly<Record<string, string>> = {
  '/applinks/dashboard/charge-history': AppStackRouteNames.ChargeHistory,
  '/applinks/rewards': TabRouteNames.Rewards,
  '/applinks/settings/location': AppStackRouteNames.ChargingLocations,
  '/applinks/settings/location/address': AddressCaptureSettingsRouteNames.Form,
  '/applinks/settings/location/smart-location': AddressCaptureSettingsRouteNames.Map,
  '/applinks/settings/notifications': AppStackRouteNames.PushNotifications,
  '/applinks/settings/vehicle-settings': AppStackRouteNames.CarSettings,
  '/applinks/settings/vehicles-list': AppStackRouteNames.CarSettingsList,
  '/applinks/smart': TabRouteNames.Smart,
  '/applinks/smart/tariff': TabRouteNames.Smart,
  '/applinks/stats': TabRouteNames.Stats,
};

export type AppLinkParams = {
  powerSupplyNotifications?: boolean;
  chargingFlow?: boolean;
  isDeepLinkingToTariff?: true;
};

export function parseLink(link: string): URL | undefined {
  try {
    return new URL(link);
  } catch {
    return undefined;
  }
}

/** The notification settings read only the first entry, so their order matters. */
export function extractParamsFromLink(link: URL, target: string): AppLinkParams {
  const powercast = link.searchParams.get('powercast');
  const updates = link.searchParams.get('charging-updates');
  const isTariff = target === TabRouteNames.Smart && link.pathname === '/applinks/smart/tariff';
  return {
    ...(powercast !== null && { powerSupplyNotifications: powercast === 'true' }),
    ...(updates !== null && { chargingFlow: updates === 'true' }),
    ...(isTariff && { isDeepLinkingToTariff: true }),
  };
}

const ADDRESS_SCREENS: string[] = Object.values(AddressCaptureSettingsRouteNames);

/** Opens the screen that the link names. */
export function handleDeepLink(link: string) {
  const url = parseLink(link);
  addBreadcrumb({
    message: 'handling an app link, attempting to navigate in a route name',
    data: { link },
  });
  if (!url?.pathname) return;
  const target = safeObjectValue(ROUTES, url.pathname);
  if (!target) {
    const message = "handling an app link, attempting to navigate in a route that doesn't exist";
    logError(new Error(message), undefined, undefined, { link });
    return;
  }
  const params = extractParamsFromLink(url, target);
  if (safeObjectValue(TabRouteNames, target)) {
    navigate(AppStackRouteNames.TabStack, { screen: target, ...params });
  } else if (ADDRESS_SCREENS.includes(target)) {
    navigate(AppStackRouteNames.AddressCaptureSettings, { screen: target, ...params });
  } else {
    push(target, params);
  }
}
