import { isCancel } from 'axios';
import { lazy, Suspense, useCallback, useEffect, useRef, useState } from 'react';
import {
  getBottomBarHeight,
  onBottomBarChange,
} from '#/components/Molecules/StickyBottomNav/bottomBars';
import { getCurrentScene, navigationRef } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getFailureText } from '#/utils/rest/errors';
import type { SnackbarConfig } from './Snackbar';
import type { Room, ShownMessage } from './SnackbarSlot';

/** Its drawings and their player are heavy, and no start shows a message. */
const loadSlot = () => import('./SnackbarSlot');
const SnackbarSlot = lazy(async () => ({ default: (await loadSlot()).SnackbarSlot }));

/** By then the first screen stands. Later there may be no network, and a message to say so. */
const LOAD_AFTER = 2000;

type Host = {
  show: (config: SnackbarConfig) => void;
  hide: () => void;
  hideFailure: () => void;
};

/** Where messages can appear: on the screen and, above it, in each dialog that is open. */
const hosts: Host[] = [];

let shownCount = 0;

const getRoom = (): Room => ({
  isTabBarVisible: getCurrentScene() === AppStackRouteNames.TabStack,
  buttonsHeight: getBottomBarHeight(),
});

/** By then the next screen has taken the place of the last one. */
const SCREEN_OPENS = 500;

/** What a message must keep clear of, also when the screen or its buttons change meanwhile. */
function useRoom(config?: SnackbarConfig) {
  const [room, setRoom] = useState(getRoom);
  useEffect(() => {
    if (!config) return;
    let timer: ReturnType<typeof setTimeout>;
    const measure = () => setRoom(getRoom());
    const measureSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(measure, SCREEN_OPENS);
    };
    const stopScreens = navigationRef.addListener('state', measureSoon);
    // A button may come with the message, and be pressed at once.
    const stopBars = onBottomBarChange(measure);
    measure();
    return () => {
      clearTimeout(timer);
      stopScreens();
      stopBars();
    };
  }, [config]);
  return { room, measure: useCallback(() => setRoom(getRoom()), []) };
}

type HostProps = { isInDialog?: boolean; isOpen?: boolean };

/** A place for short messages: a new one replaces the one that shows. */
export function SnackbarHost({ isInDialog = false, isOpen = true }: HostProps) {
  const [config, setConfig] = useState<ShownMessage>();
  const [isVisible, setIsVisible] = useState(false);
  const { room, measure } = useRoom(isVisible ? config : undefined);
  const latest = useRef<ShownMessage>(undefined);
  const hide = useCallback(() => setIsVisible(false), []);
  /** The end of an older message takes no newer one away, which may not have been drawn yet. */
  const end = useCallback((ended: SnackbarConfig) => {
    if (ended === latest.current) setIsVisible(false);
  }, []);

  useEffect(() => {
    if (!isOpen) return;
    const show = (next: SnackbarConfig) => {
      measure();
      shownCount += 1;
      latest.current = { ...next, id: shownCount };
      setConfig(latest.current);
      setIsVisible(true);
    };
    const hideFailure = () => {
      if (latest.current?.type === 'ERROR') hide();
    };
    const host = { show, hide, hideFailure };
    if (isInDialog) hosts.push(host);
    else hosts.unshift(host);
    return () => {
      hosts.splice(hosts.indexOf(host), 1);
    };
  }, [hide, measure, isInDialog, isOpen]);

  if (!config) return null;
  return (
    <Suspense>
      <SnackbarSlot
        config={config}
        room={isInDialog ? undefined : room}
        visible={isVisible}
        onHidden={end}
      />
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
SnackbarProvider.hide = () => hosts.at(-1)?.hide();

/** The last attempt's failure says nothing of the next one. */
SnackbarProvider.hideFailure = () => hosts.at(-1)?.hideFailure();
