import type { AppTheme, ThemeName } from './types';

/** Each brand's tables are put together when they are first asked for: an app shows one brand. */
export const themes: Readonly<Record<ThemeName, AppTheme>> = {
  get DruskTheme() {
    return require('./brands/drusk').DruskTheme;
  },
  get OrvaneTheme() {
    return require('./brands/orvane').OrvaneTheme;
  },
  get YorrinTheme() {
    return require('./brands/yorrin').YorrinTheme;
  },
  get HallixTheme() {
    return require('./brands/hallix').HallixTheme;
  },
  get PellanTheme() {
    return require('./brands/pellan').PellanTheme;
  },
};
