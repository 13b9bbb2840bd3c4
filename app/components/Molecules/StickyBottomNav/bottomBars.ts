import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type Bar = { height: number; isInFront: () => boolean };

const bars = new Set<Bar>();
const listeners = new Set<() => void>();

const tellChange = () => {
  for (const listener of listeners) listener();
};

/** Tells when a bar comes, goes or grows. Returns how to stop. */
export function onBottomBarChange(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** How much of the lower edge the buttons of the screen in front take up. */
export const getBottomBarHeight = () =>
  Math.max(0, ...[...bars].map(({ height, isInFront }) => (isInFront() ? height : 0)));

/** Lets messages keep clear of a bar, which is measured by the handler that this returns. */
export function useBottomBar() {
  const navigation = useContext(NavigationContext);
  const bar = useRef<Bar>({ height: 0, isInFront: () => true }).current;
  bar.isInFront = () => navigation?.isFocused() ?? true;
  useEffect(() => {
    bars.add(bar);
    return () => {
      bars.delete(bar);
      tellChange();
    };
  }, [bar]);
  return ({ nativeEvent }: LayoutChangeEvent) => {
    // While another screen covers it, a browser measures nothing.
    bar.height = nativeEvent.layout.height || bar.height;
    tellChange();
  };
}
