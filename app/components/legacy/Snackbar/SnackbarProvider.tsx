import { lazy, Suspense, useCallback, useEffect, useState } from 'react';
import { getCurrentScene } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import type { SnackbarConfig } from './Snackbar';
import type { Shown } from './SnackbarSlot';

/** Its drawings and their player are heavy, and no start shows a message. */
const loadSlot = () => import('./SnackbarSlot');
const SnackbarSlot = lazy(async () => ({ default: (await loadSlot()).SnackbarSlot }));

/** By then the first screen stands. Later there may be no network, and a message to say so. */
const LOAD_AFTER = 2000;

let showInHost: ((config: SnackbarConfig) => void) | undefined;

/** The one place where short messages appear: a new one replaces the one that shows. */
export function SnackbarProvider() {
  const [config, setConfig] = useState<Shown>();
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    showInHost = (next) => {
      setConfig({ ...next, isTabBarVisible: getCurrentScene() === AppStackRouteNames.TabStack });
      setIsVisible(true);
    };
    return () => {
      showInHost = undefined;
    };
  }, []);

  useEffect(() => {
    const timer = setTimeout(() => loadSlot().catch(() => {}), LOAD_AFTER);
    return () => clearTimeout(timer);
  }, []);

  const hide = useCallback(() => setIsVisible(false), []);
  if (!config) return null;
  return (
    <Suspense>
      <SnackbarSlot config={config} visible={isVisible} onHidden={hide} />
    </Suspense>
  );
}

SnackbarProvider.show = (config: SnackbarConfig) => showInHost?.(config);
