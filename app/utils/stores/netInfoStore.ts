import { addBreadcrumb, BREADCRUMB_TYPE } from '#/utils/crashReporting';
import { create, createSelectors } from '#/utils/createStore';

type NetworkStatus = {
  /** Null until the first report. */
  isInternetReachable: boolean | null;
  networkType: string;
};

type NetInfoState = NetworkStatus & {
  storeName: string;
  setNetworkStatus: (status: NetworkStatus) => void;
};

export const netInfoStore = createSelectors(
  create<NetInfoState>()((set) => ({
    storeName: 'netInfo',
    isInternetReachable: null,
    networkType: 'unknown',
    setNetworkStatus: (status) => {
      addBreadcrumb({ message: 'SET_NETWORK_STATUS', data: status, type: BREADCRUMB_TYPE.Log });
      set(status);
    },
  })),
);
