import { useEffect, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

type Handlers = {
  onForeground?: () => void;
  onBackground?: () => void;
  onChange?: (state: AppStateStatus) => void;
};

/** Tells when the app comes to the front or leaves it. */
export function useAppState(handlers: Handlers) {
  const [appState, setAppState] = useState(AppState.currentState);
  const last = useRef(appState);
  const latest = useRef(handlers);
  latest.current = handlers;
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      const { onForeground, onBackground, onChange } = latest.current;
      if (state === 'active') {
        if (last.current !== 'active') onForeground?.();
      } else if (last.current === 'active' && (state === 'inactive' || state === 'background')) {
        onBackground?.();
      }
      onChange?.(state);
      last.current = state;
      setAppState(state);
    });
    // Android may draw the app anew while it comes to the front: the change is told too early then.
    if (AppState.currentState === 'active') latest.current.onChange?.('active');
    return () => subscription.remove();
  }, []);
  return { appState };
}
