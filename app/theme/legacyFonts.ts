import { Platform, type TextStyle } from 'react-native';

/** Android's own families; elsewhere a text keeps the family of its variant. */
const family = (fontFamily: string): TextStyle => (Platform.OS === 'android' ? { fontFamily } : {});

export const LegacyFonts = {
  bold: { ...family('sans-serif-light'), fontWeight: 'bold' },
  extraLight: { fontWeight: '100' },
  light: { fontWeight: '200' },
  medium: { ...family('sans-serif-medium'), fontWeight: '500' },
  regular: { ...family('sans-serif'), fontWeight: 'normal' },
} satisfies Record<string, TextStyle>;
