import { useEffect, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { netInfoStore } from '#/utils/stores/netInfoStore';

/** Hears whether the absence was brief: then hardly more has changed than what the car does. */
type Listener = (isBrief: boolean) => void;

const MOMENT = 60_000;
/** Whoever keeps flipping between apps learns what is new all the same, after this time. */
const LONGEST = 10 * MOMENT;

const isWithin = (time: number, since: number) => Math.abs(Date.now() - since) < time;
/** Whoever looks elsewhere for a moment finds everything as it was. */
export const isMomentAgo = (since: number) => isWithin(MOMENT, since);

const listeners = new Set<Listener>();
/** When the app and its network went away. */
const left: { app?: number; network?: number } = {};
/** When everything was last asked for. */
let lastLong = Date.now();

function comeBack(what: keyof typeof left) {
  const isBrief = isMomentAgo(left[what] ?? 0) && isWithin(LONGEST, lastLong);
  delete left[what];
  // Without a network nobody learns anything: its return is no brief one either then.
  if (!isBrief) lastLong = left.network ? 0 : Date.now();
  for (const listener of [...listeners]) listener(isBrief);
}

function followApp(state: AppStateStatus) {
  if (state !== 'active') left.app ??= Date.now();
  else if (left.app) comeBack('app');
}

function followNetwork({ isInternetReachable }: { isInternetReachable: boolean | null }) {
  if (isInternetReachable === false) left.network ??= Date.now();
  else if (isInternetReachable && left.network) comeBack('network');
}

/** One watch for all who listen, so that each hears the same of a return. */
function watch() {
  if (AppState.currentState === 'background') followApp('background');
  followNetwork(netInfoStore.getState());
  const subscription = AppState.addEventListener('change', followApp);
  const unsubscribe = netInfoStore.subscribe(followNetwork);
  return () => {
    subscription.remove();
    unsubscribe();
  };
}

let stopWatch = () => {};

/** Tells when the app comes back to the front, and when the network is back. */
export function useReturn(onReturn: Listener) {
  const latest = useRef(onReturn);
  latest.current = onReturn;
  useEffect(() => {
    const listener: Listener = (isBrief) => latest.current(isBrief);
    if (listeners.size === 0) stopWatch = watch();
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
      if (listeners.size === 0) stopWatch();
    };
  }, []);
}

/**
 * Opens a page or an app outside. Whoever is sent there may change something that shows here: they
 * are never back from it after a brief absence.
 */
export function sendAway<Result>(open: () => Result) {
  lastLong = 0;
  return open();
}
