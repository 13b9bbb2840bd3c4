import { Platform } from 'react-native';
import type { WifiEntry } from 'react-native-wifi-reborn';
import { PermissionUtils } from './location';
import { WiFiError } from './WiFiError';
import { wifiFacility as wifi } from './wifiFacility';

/** The browser does as Android does, so that the list of networks can be tried there. */
const isIos = () => Platform.OS === 'ios';

const networkUses2GHzFrequency = ({ frequency }: WifiEntry) => frequency > 2000 && frequency < 3000;
const networkIsHidden = ({ SSID }: WifiEntry) => SSID.toLowerCase().includes('hidden');
const networkIsSecure = ({ capabilities }: WifiEntry) => capabilities.toLowerCase().includes('wpa');

async function scanForNetworks(isFresh: boolean) {
  const networks = await (isFresh ? wifi.reScanAndLoadWifiList() : wifi.loadWifiList());
  // Asked too often, Android answers with a sentence.
  if (!Array.isArray(networks)) throw new WiFiError('WaitRequiredBeforeRefreshing');
  return networks;
}

/** Without its end the app would go on looking for the internet on a network that it has left. */
const forceWiFiUsage = (isForced: boolean) =>
  wifi.forceWifiUsageWithOptions(isForced, { noInternet: isForced });

async function disconnect() {
  try {
    await wifi.disconnect();
  } finally {
    await forceWiFiUsage(false);
  }
}

/** What an iPhone says of the network that it is on, whatever its language. */
const isOnItAlready = (error: unknown) =>
  error instanceof Error && error.message.includes('already associated');

/** The name of the phone's network; undefined where the phone may not tell it. */
const readSSID = () =>
  wifi.getCurrentWifiSSID().catch((error) => {
    if (WiFiError.from(error).wifiErrorType !== 'LocationPermissionsInvalid') return '';
    return undefined;
  });

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** An iPhone says that it joins a network before it has: what is sent at once goes elsewhere. */
async function untilOn(name: string) {
  for (let tries = 0; tries < 30; tries += 1) {
    const current = await readSSID();
    if (current === undefined || current.toLowerCase().startsWith(name.toLowerCase())) return;
    await wait(500);
  }
  throw new WiFiError('CouldNotConnectToNetwork');
}

/** Its failures are told in words for the user. */
const explained =
  <Args extends unknown[], Answer>(operation: (...args: Args) => Promise<Answer>) =>
  async (...args: Args) => {
    try {
      return await operation(...args);
    } catch (error) {
      throw WiFiError.from(error);
    }
  };

export const WiFiUtils = {
  /** Only an exact position lets Android tell of the networks around. */
  getLocationPermission: async () =>
    isIos() ||
    (await PermissionUtils.checkLocationPermission(true)) === 'granted' ||
    (await PermissionUtils.requestLocationPermission(true)) === 'granted',

  /** Opens the phone's own switch, and doesn't wait for it. */
  enableAndroidWiFi: explained(async () => {
    if (!isIos() && !(await wifi.isEnabled())) wifi.setEnabled(true);
  }),

  getCurrentWiFiSSID: explained(() => wifi.getCurrentWifiSSID()),

  /** The names of those that a charger can join, each once. */
  getSecure2GHzWiFiNetworks: explained(async (isFresh: boolean) => {
    const networks = (await scanForNetworks(isFresh)).filter(
      (network) =>
        networkUses2GHzFrequency(network) && networkIsSecure(network) && !networkIsHidden(network),
    );
    return [...new Set(networks.map(({ SSID }) => SSID))];
  }),

  /**
   * Joins the network for a moment. False: it can't be told, since an iPhone takes any passphrase for
   * the network that it is on, and leaves only what this app has joined.
   */
  checkPassphrase: explained(async (ssid: string, passphrase: string) => {
    if (isIos() && (await readSSID()) === ssid) {
      await wifi.disconnectFromSSID(ssid);
      if ((await readSSID()) === ssid) return false;
    }
    try {
      await wifi.connectToProtectedSSID(ssid, passphrase, false, false);
    } catch (error) {
      // Without the exact position the app couldn't know before.
      if (isOnItAlready(error)) return false;
      throw error;
    }
    if (!isIos()) await disconnect();
    return true;
  }),

  /** Joins an open network that has no internet, and sends the app's requests there. */
  connectToInsecureSSIDPrefix: explained(async (name: string) => {
    if (isIos()) {
      await wifi.connectToSSIDPrefix(name);
      return untilOn(name);
    }
    const networks = await scanForNetworks(true);
    const hotspot = networks.find(({ SSID }) => SSID.toLowerCase().includes(name.toLowerCase()));
    if (!hotspot) throw new WiFiError('CouldNotConnectToNetwork');
    await wifi.connectToProtectedSSID(hotspot.SSID, '', false, false);
    try {
      await forceWiFiUsage(true);
    } catch (error) {
      await disconnect();
      throw error;
    }
  }),

  disconnectFromTemporaryHotspot: explained(async () => {
    if (isIos()) await wifi.disconnectFromSSID(await wifi.getCurrentWifiSSID());
    else await disconnect();
  }),
};
