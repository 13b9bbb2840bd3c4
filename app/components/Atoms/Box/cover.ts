import { createContext, useContext, useLayoutEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { unreachable } from './unreachable';

/** Whether something covers the content of a screen, such as while it loads. */
type Cover = { isCovered: boolean; addCover: () => () => void };

/** Null where nothing of the screen reaches, as in a dialog. */
export const CoverContext = createContext<Cover | null>(null);

export function useCover(isCovering: boolean) {
  const addCover = useContext(CoverContext)?.addCover;
  useLayoutEffect(() => (isCovering ? addCover?.() : undefined), [addCover, isCovering]);
}

/** A native view takes the phones' own properties only. */
const HIDDEN = {
  'aria-hidden': true,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;

/** For what lies below a cover: no screen reader and no key gets there. */
export function useBelowCover(style?: StyleProp<ViewStyle>) {
  return useContext(CoverContext)?.isCovered
    ? { ...HIDDEN, style: [style, unreachable] }
    : { style };
}
