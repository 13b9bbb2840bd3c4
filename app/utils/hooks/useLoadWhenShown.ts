import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { isMomentAgo, useReturn } from './useReturn';

/** A query that is loading already isn't asked a second time. */
const JOIN = { cancelRefetch: false };

type Load = (options: typeof JOIN) => unknown;

/**
 * Loads what a screen shows when it opens, when it is shown again after a while, and when the app or
 * the network has been away for longer than a moment. `isUrgent` is for what changes within one, and
 * for what has failed: it loads after a brief absence, too, and whenever the screen is shown again.
 * (The session tries failed queries again.)
 * Another `load`, such as that of another car, runs at once; undefined is for a screen that has
 * nothing to load.
 */
export function useLoadWhenShown(load?: Load, isUrgent = false) {
  // Asked when it matters: a screen needn't be drawn again because it is left.
  const navigation = useNavigation();
  const last = useRef<{ load?: Load; time: number }>(undefined);

  const loadNow = () => {
    const isShown = navigation.isFocused();
    // What is missed while another screen is shown is made up for afterwards.
    last.current = isShown ? { load, time: Date.now() } : undefined;
    if (isShown) load?.(JOIN);
  };
  const loadOld = () => {
    const { current } = last;
    if (!current || current.load !== load || !isMomentAgo(current.time)) loadNow();
  };
  const forgetUrgent = () => {
    if (isUrgent) last.current = undefined;
  };
  const latest = useRef({ loadOld, forgetUrgent });
  latest.current = { loadOld, forgetUrgent };

  // What has failed since stays missing, also when its message has been closed.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is about the change
  useEffect(() => latest.current.forgetUrgent(), [isUrgent]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another load runs at once
  useEffect(() => latest.current.loadOld(), [load]);
  useEffect(() => navigation.addListener('focus', () => latest.current.loadOld()), [navigation]);
  useEffect(
    () => navigation.addListener('blur', () => latest.current.forgetUrgent()),
    [navigation],
  );
  useReturn((isBrief) => {
    if (!isBrief || isUrgent || !last.current) loadNow();
  });
}

/** Tells when a screen is shown again after a while, for one whose data the session has loaded. */
export function useShownAgain(onShownAgain: () => void) {
  const navigation = useNavigation();
  const latest = useRef(onShownAgain);
  latest.current = onShownAgain;
  const lastCurrent = useRef(Date.now());
  useEffect(() => {
    const stops = [
      navigation.addListener('blur', () => {
        lastCurrent.current = Date.now();
      }),
      navigation.addListener('focus', () => {
        if (!isMomentAgo(lastCurrent.current)) latest.current();
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);
  // The session loads it then, also while another screen is shown.
  useReturn((isBrief) => {
    if (!isBrief) lastCurrent.current = Date.now();
  });
}
