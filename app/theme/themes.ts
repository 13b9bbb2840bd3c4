import { DruskTheme } from './brands/drusk';
import { HallixTheme } from './brands/hallix';
import { OrvaneTheme } from './brands/orvane';
import { PellanTheme } from './brands/pellan';
import { YorrinTheme } from './brands/yorrin';
import type { AppTheme, ThemeName } from './types';

export const themes: Record<ThemeName, AppTheme> = {
  DruskTheme,
  OrvaneTheme,
  YorrinTheme,
  HallixTheme,
  PellanTheme,
};
