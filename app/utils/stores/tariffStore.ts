import type { AppStackRouteName } from '#/navigation/routeNames';
import { create, createSelectors } from '#/utils/createStore';

type TariffState = {
  storeName: string;
  /** Where the way to a request for a missing tariff has begun: it ends there, too. */
  tariffRequestOrigin: AppStackRouteName | null;
  showStatsInfoModal: boolean;
  /** The utility has told us the user's tariff. */
  tariffPreMatched: boolean;
  setTariffRequestOrigin: (route: AppStackRouteName | null) => void;
  setShowStatsInfoModal: (showStatsInfoModal: boolean) => void;
  setTariffPreMatched: (tariffPreMatched: boolean) => void;
};

export const tariffStore = createSelectors(
  create<TariffState>()((set) => ({
    storeName: 'tariff',
    tariffRequestOrigin: null,
    showStatsInfoModal: false,
    tariffPreMatched: false,
    setTariffRequestOrigin: (tariffRequestOrigin) => set({ tariffRequestOrigin }),
    setShowStatsInfoModal: (showStatsInfoModal) => set({ showStatsInfoModal }),
    setTariffPreMatched: (tariffPreMatched) => set({ tariffPreMatched }),
  })),
);
