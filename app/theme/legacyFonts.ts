import type { TextStyle } from 'react-native';

export const LegacyFonts = {
  bold: { fontFamily: 'sans-serif-light', fontWeight: 'bold' },
  extraLight: { fontWeight: '100' },
  light: { fontWeight: '200' },
  medium: { fontFamily: 'sans-serif-medium', fontWeight: '500' },
  regular: { fontFamily: 'sans-serif', fontWeight: 'normal' },
} satisfies Record<string, TextStyle>;
