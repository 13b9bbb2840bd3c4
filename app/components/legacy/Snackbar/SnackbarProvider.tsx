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

/** Where messages can appear: on the screen and, above it, in each dialog that is open. */
const hosts: Host[] = [];

type HostProps = { isInDialog?: boolean; isOpen?: boolean };

/** A place for short messages: a new one replaces the one that shows. */
export function SnackbarHost({ isInDialog = false, isOpen = true }: HostProps) {
  const [config, setConfig] = useState<Shown>();
  const [isVisible, setIsVisible] = useState(false);
  const hide = useCallback(() => setIsVisible(false), []);

  useEffect(() => {
    if (!isOpen) return;
    const show = (next: SnackbarConfig) => {
      const isTabBarVisible = getCurrentScene() === AppStackRouteNames.TabStack;
      setConfig({ ...next, isInDialog, isTabBarVisible, buttonsHeight: getBottomBarHeight() });
      setIsVisible(true);
    };
    const host = { show, hide };
    if (isInDialog) hosts.push(host);
    else hosts.unshift(host);
    return () => {
      hosts.splice(hosts.indexOf(host), 1);
    };
  }, [hide, isInDialog, isOpen]);

  if (!config) return null;
  return (
    <Suspense>
      <SnackbarSlot config={config} visible={isVisible} onHidden={hide} />
    </Suspense>
  );
}

/** The messages of the screens, and of all that is open above them. */
export function SnackbarProvider() {
  useEffect(() => {
    const timer = setTimeout(() => loadSlot().catch(() => {}), LOAD_AFTER);
    return () => clearTimeout(timer);
  }, []);
  return <SnackbarHost />;
}

/** Whoever closes a dialog often speaks in the same breath: what is said then isn't the dialog's. */
const DIALOG_CLOSES = 100;

const speak = (config: SnackbarConfig) => hosts.at(-1)?.show(config);

/** Whether a dialog has the user's attention. News that come by themselves wait for its end. */
SnackbarProvider.isDialogOpen = () => hosts.length > 1;

SnackbarProvider.show = (config: SnackbarConfig) => {
  if (SnackbarProvider.isDialogOpen()) setTimeout(speak, DIALOG_CLOSES, config);
  else speak(config);
};

/** Says that something has failed, or that there is no connection. A logout ends requests, too. */
SnackbarProvider.showFailure = (failure?: unknown) => {
  if (isCancel(failure)) return;
  SnackbarProvider.show({ type: 'ERROR', message: getFailureText(failure) });
};

/** Takes away a message that no longer holds, ahead of its time. */
SnackbarProvider.hide = () => {
  for (const { hide } of hosts) hide();
};
