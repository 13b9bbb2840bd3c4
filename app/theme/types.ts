import type { ColourToken, RareColour } from './tokens';

export const THEME_NAMES = [
  'DruskTheme',
  'OrvaneTheme',
  'YorrinTheme',
  'HallixTheme',
  'PellanTheme',
] as const;

export type ThemeName = (typeof THEME_NAMES)[number];

export type Scale = { readonly [token: string]: string | number };

/** One brand's tokens: sixteen flat scales from a dotted token name to its value. */
export type AppTheme = {
  colors: { readonly [Token in ColourToken]: string } & { readonly [Token in RareColour]?: string };
  borderWidths: Scale;
  fontSizes: Scale;
  lineHeights: Scale;
  paragraphSpacing: Scale;
  textCase: Scale;
  fontWeights: Scale;
  textDecoration: Scale;
  fonts: Scale;
  letterSpacing: Scale;
  space: Scale;
  dimension: Scale;
  other: Scale;
  radii: Scale;
  opacity: Scale;
  sizing: Scale;
};

export type ScaleName = keyof AppTheme;
