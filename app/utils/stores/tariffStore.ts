import type { AppStackRouteName } from '#/navigation/routeNames';
import { create, createSelectors } from '#/utils/createStore';

type TariffState = {
  storeName: string;
  /** Where the tariff flow goes back to; the screen that opens it tells. */
  customTariffDoneRoute: AppStackRouteName | null;
  showStatsInfoModal: boolean;
  /** The utility has told us the user's tariff. */
  tariffPreMatched: boolean;
  setCustomTariffDoneRoute: (route: AppStackRouteName | null) => void;
  setShowStatsInfoModal: (showStatsInfoModal: boolean) => void;
  setTariffPreMatched: (tariffPreMatched: boolean) => void;
};

export const tariffStore = createSelectors(
  create<TariffState>()((set) => ({
    storeName: 'tariff',
    customTariffDoneRoute: null,
    showStatsInfoModal: false,
    tariffPreMatched: false,
    setCustomTariffDoneRoute: (customTariffDoneRoute) => set({ customTariffDoneRoute }),
    setShowStatsInfoModal: (showStatsInfoModal) => set({ showStatsInfoModal }),
    setTariffPreMatched: (tariffPreMatched) => set({ tariffPreMatched }),
  })),
);
