import { createContext, useContext, useLayoutEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The phone's own bar at the lower edge of a screen. */
export type Foot = {
  /** How much of it scrolled content leaves free at its end. */
  inset: number;
  addButtons: () => () => void;
  addScroller: () => () => void;
};

/** Null where something else keeps clear of the bar: above the tabs, and in a dialog. */
export const FootContext = createContext<Foot | null | undefined>(undefined);

/** Buttons that stick to the lower edge keep clear of the phone's bar themselves. */
export function useButtonsAtFoot() {
  const addButtons = useContext(FootContext)?.addButtons;
  useLayoutEffect(() => addButtons?.(), [addButtons]);
}

/**
 * Lets content scroll below what covers the lower edge, the phone's bar or more, and its end come to
 * rest above that.
 */
export function useScrolledFoot(style: StyleProp<ViewStyle>, covered = 0): StyleProp<ViewStyle> {
  const foot = useContext(FootContext);
  const addScroller = foot?.addScroller;
  useLayoutEffect(() => addScroller?.(), [addScroller]);
  const inset = Math.max(foot?.inset ?? 0, covered);
  if (!inset) return style;
  const {
    padding = 0,
    paddingVertical = padding,
    paddingBottom = paddingVertical,
  } = StyleSheet.flatten(style) ?? {};
  return [style, { paddingBottom: Number(paddingBottom) + inset }];
}
