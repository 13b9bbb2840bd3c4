import { createContext, useContext, useLayoutEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { hidden, unreachable } from './unreachable';

/** Whether something covers the content of a screen, such as while it loads. */
type Cover = { isCovered: boolean; addCover: () => () => void };

/** Null where nothing of the screen reaches, as in a dialog. */
export const CoverContext = createContext<Cover | null>(null);

export function useCover(isCovering: boolean) {
  const addCover = useContext(CoverContext)?.addCover;
  useLayoutEffect(() => (isCovering ? addCover?.() : undefined), [addCover, isCovering]);
}

/** For what lies below a cover: no screen reader and no key gets there. */
export function useBelowCover(style?: StyleProp<ViewStyle>) {
  const isCovered = useContext(CoverContext)?.isCovered;
  return {
    // Phones drop a view that does nothing. As it came and went with the cover, they would take all
    // within off the screen and put it back: the keyboard loses its place, and a map starts anew.
    collapsable: false,
    ...(isCovered && hidden),
    style: isCovered ? [style, unreachable] : style,
  };
}
