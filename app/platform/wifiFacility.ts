import WifiManager from 'react-native-wifi-reborn';
import { getMockWiFiLayerFlag } from '#/config/build';
import { simulatedWifi } from './simulatedWifi';

export type WifiFacility = Pick<
  typeof WifiManager,
  | 'connectToProtectedSSID'
  | 'connectToSSIDPrefix'
  | 'disconnect'
  | 'disconnectFromSSID'
  | 'forceWifiUsageWithOptions'
  | 'getCurrentWifiSSID'
  | 'isEnabled'
  | 'loadWifiList'
  | 'reScanAndLoadWifiList'
  | 'setEnabled'
>;

/** The phone's own, or one that only pretends: in the browser, and in builds that ask for it. */
export const wifiFacility: WifiFacility = getMockWiFiLayerFlag() ? simulatedWifi : WifiManager;
