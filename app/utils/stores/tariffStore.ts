import type { AppStackRouteName } from '#/navigation/routeNames';
import { create, createSelectors } from '#/utils/createStore';

type TariffState = {
  storeName: string;
  /** Where the tariff flow goes back to. */
  returnRoute?: AppStackRouteName;
  showStatsInfoModal: boolean;
  tariffPreMatched: boolean;
  setShowStatsInfoModal: (showStatsInfoModal: boolean) => void;
};

export const tariffStore = createSelectors(
  create<TariffState>()((set) => ({
    storeName: 'tariff',
    returnRoute: undefined,
    showStatsInfoModal: false,
    tariffPreMatched: false,
    setShowStatsInfoModal: (showStatsInfoModal) => set({ showStatsInfoModal }),
  })),
);
