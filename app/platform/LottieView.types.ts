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
  /** It tells that something is under way, so it also plays for those who want less motion. */
  isWorkSign?: boolean;
  /** 2 plays twice as fast. */
  speed?: number;
  /** Holds the animation at this share of its way, from 0 to 1, instead of playing it. */
  progress?: number;
  onAnimationFinish?: () => void;
  colorFilters?: ColorFilter[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
