import { type EffectCallback, useEffect } from 'react';

/** Runs the effect once, after the component has first been shown. */
export function useMount(effect: EffectCallback) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs once, whatever it reads
  useEffect(effect, []);
}
