import type { WifiEntry } from 'react-native-wifi-reborn';
import type { WifiFacility } from './wifiFacility';

const HOME = 'Willow Lane';

const accessPoint = (SSID: string, capabilities = '[WPA]', frequency = 2437): WifiEntry => ({
  SSID,
  BSSID: '02:00:00:00:00:00',
  capabilities,
  frequency,
  level: 1,
  timestamp: 0,
});

const AROUND = [
  accessPoint('hidden ssid'),
  accessPoint(HOME),
  accessPoint(HOME, '[WPA]', 5035),
  accessPoint('Smartenit IOTEVSE 432AE', '[]'),
  accessPoint(HOME),
  accessPoint('Willow Lane Garage'),
  accessPoint('The Neighbours'),
];

const done = async () => {};
const scan = async () => AROUND;

/** Joins any network that it is asked to, but takes "invalid" for a wrong password. */
export const simulatedWifi: WifiFacility = {
  isEnabled: async () => true,
  setEnabled: () => {},
  getCurrentWifiSSID: async () => HOME,
  loadWifiList: scan,
  reScanAndLoadWifiList: scan,
  connectToProtectedSSID: async (_, password) => {
    if (password !== 'invalid') return;
    throw Object.assign(new Error('Invalid passphrase'), { code: 'invalidPassphrase' });
  },
  connectToSSIDPrefix: done,
  disconnect: async () => true,
  disconnectFromSSID: done,
  forceWifiUsageWithOptions: done,
};
