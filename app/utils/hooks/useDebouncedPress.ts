import { useCallback, useRef } from 'react';

const PAUSE = 300;

/** The first press acts; further ones within a moment are dropped, also across redraws. */
export function useDebouncedPress<Args extends unknown[]>(onPress?: (...args: Args) => void) {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  const handler = useRef(onPress);
  handler.current = onPress;
  return useCallback((...args: Args) => {
    const now = Date.now();
    // The clock may have been set back since.
    if (Math.abs(now - lastPress.current) < PAUSE) return;
    lastPress.current = now;
    handler.current?.(...args);
    // A slow phone may draw what opens for longer than the pause: the second press waits meanwhile.
    queueMicrotask(() => {
      lastPress.current = Date.now();
    });
  }, []);
}
