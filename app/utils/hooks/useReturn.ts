import { useEffect, useRef } from 'react';
import { netInfoStore } from '#/utils/stores/netInfoStore';
import { useAppState } from './useAppState';

/** Tells when the app comes back to the front, and when the network is back: much may have changed. */
export function useReturn(onReturn: () => void) {
  const latest = useRef(onReturn);
  latest.current = onReturn;
  useAppState({ onForeground: onReturn });
  useEffect(
    () =>
      netInfoStore.subscribe((now, before) => {
        if (now.isInternetReachable && before.isInternetReachable === false) latest.current();
      }),
    [],
  );
}
