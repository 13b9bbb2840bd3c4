import { create, createSelectors } from '#/utils/createStore';

type DemoState = {
  storeName: string;
  isDemoMode: boolean;
  setIsDemoMode: (isDemoMode: boolean) => void;
};

export const demoStore = createSelectors(
  create<DemoState>()((set) => ({
    storeName: 'demo',
    isDemoMode: false,
    setIsDemoMode: (isDemoMode) => set({ isDemoMode }),
  })),
);
