/*
 * Hands the active theme, converted by `nativeTheme`, to the components below. A new choice in the
 * store re-renders the provider, and an effect then loads that theme's fonts.
 */
import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { appThemeStore } from './appThemeStore';
import { loadFonts } from './fonts';
import { nativeTheme } from './nativeTheme';
import { themes } from './themes';
import type { AppTheme } from './types';

/**
 * The default serves components outside the provider; it is taken once and does not follow later
 * changes.
 */
const ThemeContext = createContext(nativeTheme(themes[appThemeStore.getState().activeTheme]));

export function AppThemeProvider({ children }: { children: ReactNode }) {
  const activeTheme = appThemeStore.use.activeTheme();
  useEffect(() => {
    loadFonts(themes[activeTheme]);
  }, [activeTheme]);
  return <ThemeContext value={nativeTheme(themes[activeTheme])}>{children}</ThemeContext>;
}

/** The active brand's tokens; lengths are numbers, as native styles want them. */
export const useTheme = (): AppTheme => useContext(ThemeContext);
