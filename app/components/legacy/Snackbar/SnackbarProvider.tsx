import { isCancel } from 'axios';
import { lazy, Suspense, useCallback, useEffect, useState } from 'react';
import { getBottomBarHeight } from '#/components/Molecules/StickyBottomNav/bottomBars';
import { getCurrentScene } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getFailureText } from '#/utils/rest/errors';
import type { SnackbarConfig } from './Snackbar';
import type { Shown } from './SnackbarSlot';

/** Its drawings and their player are heavy, and no start shows a message. */
const loadSlot = () => import('./SnackbarSlot');
const SnackbarSlot = lazy(async () => ({ default: (await loadSlot()).SnackbarSlot }));

/** By then the first screen stands. Later there may be no network, and a message to say so. */
const LOAD_AFTER = 2000;

type Host = { show: (config: SnackbarConfig) => void; hide: () => void };
let host: Host | undefined;

/** The one place where short messages appear: a new one replaces the one that shows. */
export function SnackbarProvider() {
  const [config, setConfig] = useState<Shown>();
  const [isVisible, setIsVisible] = useState(false);
  const hide = useCallback(() => setIsVisible(false), []);

  useEffect(() => {
    const show = (next: SnackbarConfig) => {
      const isTabBarVisible = getCurrentScene() === AppStackRouteNames.TabStack;
      setConfig({ ...next, isTabBarVisible, buttonsHeight: getBottomBarHeight() });
      setIsVisible(true);
    };
    host = { show, hide };
    return () => {
      host = undefined;
    };
  }, [hide]);

  useEffect(() => {
    const timer = setTimeout(() => loadSlot().catch(() => {}), LOAD_AFTER);
    return () => clearTimeout(timer);
  }, []);

  if (!config) return null;
  return (
    <Suspense>
      <SnackbarSlot config={config} visible={isVisible} onHidden={hide} />
    </Suspense>
  );
}

SnackbarProvider.show = (config: SnackbarConfig) => host?.show(config);

/** Says that something has failed, or that there is no connection. A logout ends requests, too. */
SnackbarProvider.showFailure = (failure?: unknown) => {
  if (!isCancel(failure)) host?.show({ type: 'ERROR', message: getFailureText(failure) });
};

/** Takes away a message that no longer holds, ahead of its time. */
SnackbarProvider.hide = () => host?.hide();
