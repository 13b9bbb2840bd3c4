import type { StyleProp, ViewStyle } from 'react-native';

/** A Lottie document, as its JSON file holds it. */
export type AnimationDocument = {
  w: number;
  h: number;
  layers: { nm: string; [field: string]: unknown }[];
  [field: string]: unknown;
};

/** Recolours every fill and stroke of one layer; `color` is hexadecimal. */
export type ColorFilter = { keypath: string; color: string };

export type LottieViewProps = {
  source: AnimationDocument;
  loop?: boolean;
  colorFilters?: ColorFilter[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
