import { addEventListener, fetch } from '@react-native-community/netinfo';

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
