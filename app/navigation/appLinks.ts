/*
 * Turns a link from outside the app into a move to one of its screens. `handleDeepLink` parses the
 * link, looks its path up in `ROUTES` and calls the function found there with the parameters read
 * from the query. Those functions differ in whether they push a screen, open a tab or go to a
 * screen inside the address stack. A path that is not listed opens nothing and is logged as an
 * error.
 */
import { addBreadcrumb, logError, withoutQuery } from '#/utils/crashReporting';
import { closeDialogs } from '#/utils/openDialogs';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { navigate, openTab, push } from './navigationService';
import {
  AddressCaptureSettingsRouteNames,
  type AppStackRouteName,
  AppStackRouteNames,
  type TabRouteName,
  TabRouteNames,
} from './routeNames';
import type { AddressSettingsRouteName } from './routeParams';

export type AppLinkParams = {
  powerSupplyNotifications?: boolean;
  chargingFlow?: boolean;
  isDeepLinkingToTariff?: boolean;
};

type Open = (params: AppLinkParams) => void;

const open =
  (name: AppStackRouteName): Open =>
  (params) =>
    push(name, params);

/**
 * The route's own parameters are spread last, so they win over those of the link.
 */
const openTabOf =
  (screen: TabRouteName, own?: AppLinkParams): Open =>
  (params) =>
    openTab(screen, { ...params, ...own });

const openAddress =
  (screen: AddressSettingsRouteName): Open =>
  (params) =>
    navigate(AppStackRouteNames.AddressCaptureSettings, { screen, ...params });

/** The web addresses that open a screen. Only the whole path counts, letter by letter. */
export const ROUTES: Readonly<Record<string, Open>> = {
  '/applinks/dashboard/charge-history': open(AppStackRouteNames.ChargeHistory),
  '/applinks/rewards': openTabOf(TabRouteNames.Rewards),
  '/applinks/settings/location': open(AppStackRouteNames.ChargingLocations),
  '/applinks/settings/location/address': openAddress(AddressCaptureSettingsRouteNames.Form),
  '/applinks/settings/location/smart-location': openAddress(AddressCaptureSettingsRouteNames.Map),
  '/applinks/settings/notifications': open(AppStackRouteNames.PushNotifications),
  '/applinks/settings/vehicle-settings': open(AppStackRouteNames.CarSettings),
  '/applinks/settings/vehicles-list': open(AppStackRouteNames.CarSettingsList),
  '/applinks/smart': openTabOf(TabRouteNames.Smart),
  '/applinks/smart/tariff': openTabOf(TabRouteNames.Smart, { isDeepLinkingToTariff: true }),
  '/applinks/stats': openTabOf(TabRouteNames.Stats),
};

/**
 * The `URL` constructor throws on text that is no full address, such as a bare path. Callers get
 * undefined instead.
 */
export function parseLink(link: string): URL | undefined {
  try {
    return new URL(link);
  } catch {
    return undefined;
  }
}

/** The notification settings read only the first entry, so their order matters. */
function getParams({ searchParams }: URL): AppLinkParams {
  // `get` gives null for a name that the query lacks, and its parameter is then left out
  // altogether. Any value but "true" means false: "?powercast=1" gives `{
  // powerSupplyNotifications: false }`, without `chargingFlow`.
  const powercast = searchParams.get('powercast');
  const updates = searchParams.get('charging-updates');
  return {
    ...(powercast !== null && { powerSupplyNotifications: powercast === 'true' }),
    ...(updates !== null && { chargingFlow: updates === 'true' }),
  };
}

/** Opens the screen that the link names. */
export function handleDeepLink(link: string) {
  const url = parseLink(link);
  // Both the breadcrumb and the error use this shortened link, so what stands in the query stays
  // out of the reports.
  const data = { link: withoutQuery(link) };
  addBreadcrumb({
    message: 'handling an app link, attempting to navigate in a route name',
    data,
  });
  // A link that cannot be parsed ends here with only the breadcrumb; the error below is for
  // readable links with an unknown path.
  if (!url?.pathname) return;
  const openScreen = safeObjectValue(ROUTES, url.pathname);
  if (openScreen) {
    // A sheet would lie over the screen that opens.
    closeDialogs();
    openScreen(getParams(url));
    return;
  }
  const message = "handling an app link, attempting to navigate in a route that doesn't exist";
  logError(new Error(message), undefined, undefined, data);
}
