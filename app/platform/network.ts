import { addEventListener, configure, fetch } from '@react-native-community/netinfo';
import { Platform } from 'react-native';
import { getBaseApiUrl } from '#/config/build';

// An iPhone doesn't know by itself whether the internet can be reached: it asks an address, which
// some networks block. Any answer of our server will do.
if (Platform.OS === 'ios') {
  configure({ reachabilityUrl: getBaseApiUrl(), reachabilityTest: async () => true });
}

/** Whether the internet can be reached; null while the phone doesn't know yet. */
export async function getNetworkStatus() {
  const { isInternetReachable, type } = await fetch();
  return { isInternetReachable, networkType: type };
}

type Report = { isInternetReachable: boolean | null; networkType: string };

export const onNetworkChange = (tell: (report: Report) => void) =>
  addEventListener(({ isInternetReachable, type }) =>
    tell({ isInternetReachable, networkType: type }),
  );
