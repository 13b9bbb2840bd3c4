import { useCallback, useEffect, useRef, useState } from 'react';
import { WiFiUtils } from '#/platform/WiFiUtils';
import { addBreadcrumb, logError } from '#/utils/crashReporting';
import { SmartenItAPI, type SmartenItAPIError } from './SmartenItAPI';

export type SmartenItConnectionState =
  'Idle' | 'ConnectingToCharger' | 'ConfiguringCharger' | 'FindingOnSystem';

const HOTSPOT = 'Smartenit IOTEVSE';
/** What the charger needs to open its hotspot, and later to find the home's network and us. */
const HOTSPOT_OPENS_AFTER = 10_000;
const CHARGER_REPORTS_AFTER = 60_000;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** How long the phone's question about the local network may stand there. */
const ANSWERS_WITHIN = 60_000;
const ASKS_EVERY = 2000;

/** Until its user has answered that question, an iPhone fails each request at once. */
async function askForId() {
  const end = Date.now() + ANSWERS_WITHIN;
  for (;;) {
    try {
      return (await SmartenItAPI.ping()).hwId;
    } catch (error) {
      const { isAnswered } = error as SmartenItAPIError;
      if (isAnswered || Date.now() > end) throw error;
      await wait(ASKS_EVERY);
    }
  }
}

/** Tells the charger the home's network, over the charger's own. Gives the charger's id. */
async function tellNetwork(ssid: string, passphrase: string, onConnected: () => void) {
  await WiFiUtils.connectToInsecureSSIDPrefix(HOTSPOT);
  try {
    onConnected();
    const hwId = await askForId();
    await SmartenItAPI.saveNetworkDetails(ssid, passphrase);
    // The charger may have closed it already, and an iPhone without the location permission can't
    // tell that it is there: the charger knows the network all the same.
    await WiFiUtils.disconnectFromTemporaryHotspot().catch(logError);
    return hwId;
  } catch (error) {
    WiFiUtils.disconnectFromTemporaryHotspot().catch(() => {});
    throw error;
  }
}

/** Puts a charger on the home's Wi-Fi. It ends with the screen that uses it. */
export function useSmartenItConnection() {
  const [connectionState, setConnectionState] = useState<SmartenItConnectionState>('Idle');
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const resetConnectionState = useCallback(() => setConnectionState('Idle'), []);

  /** Gives the charger's id, or nothing after a failure. */
  const performConfiguration = async (ssid: string, passphrase: string) => {
    try {
      setConnectionState('ConnectingToCharger');
      await wait(HOTSPOT_OPENS_AFTER);
      if (!isOpen.current) return undefined;
      const hardwareId = await tellNetwork(ssid, passphrase, () =>
        setConnectionState('ConfiguringCharger'),
      );
      setConnectionState('FindingOnSystem');
      await wait(CHARGER_REPORTS_AFTER);
      return hardwareId;
    } catch (error) {
      addBreadcrumb({ message: 'Issue pairing with wifi in performConfiguration' });
      logError(error);
      resetConnectionState();
      return undefined;
    }
  };
  return { connectionState, performConfiguration, resetConnectionState };
}
