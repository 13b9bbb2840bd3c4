import { Platform } from 'react-native';
import { getSmartenItInstructionsURL } from '#/config/appConfig';
import { navigate, push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';

const {
  SmartenItChargerNetworkingFailure,
  SmartenItPairing,
  SmartenItPasswordEntry,
  SmartenItSelectWiFi,
  Webview,
} = AppStackRouteNames;

/** The home's network, with a password that was tried. */
type Network = { ssid: string; password: string };

/** The way from the choice of a network to the charger, and back after a failure. */
export const SmartenItNavigation = {
  /** iPhones don't tell apps of the networks around. */
  onSmartenItFlowBegun: () =>
    Platform.OS === 'ios' ? push(SmartenItPasswordEntry) : push(SmartenItSelectWiFi),
  onWifiNetworkSelected: (selectedNetwork?: string) =>
    push(SmartenItPasswordEntry, { selectedNetwork }),
  /** The form stays below: a password that the charger couldn't use is corrected there. */
  onConnectedToWifiContinuePressed: (network: Network) => push(SmartenItPairing, network),
  onChargerNetworkingFailed: (network: Network) => push(SmartenItChargerNetworkingFailure, network),
  onChargerFailedTryAgainPressed: (network: Network) => navigate(SmartenItPairing, network),
  onStartManualWiFiSetupPressed: () =>
    push(Webview, { showNavbarInfo: true, source: getSmartenItInstructionsURL() }),
};
