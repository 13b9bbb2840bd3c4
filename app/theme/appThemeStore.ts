import { APP_CONFIG } from '#/config/appConfig';
import { create, createSelectors } from '#/utils/createStore';
import type { ThemeName } from './types';

type AppThemeState = {
  storeName: string;
  activeTheme: ThemeName;
  setActiveTheme: (activeTheme: ThemeName) => void;
};

/** Which brand the app wears: the edition's, until a developer picks another. */
export const appThemeStore = createSelectors(
  create<AppThemeState>()((set) => ({
    storeName: 'appTheme',
    activeTheme: APP_CONFIG.THEME,
    setActiveTheme: (activeTheme) => set({ activeTheme }),
  })),
);
