import { useEffect, useRef } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import type { LottieViewProps } from './LottieView.types';

type Play = Pick<LottieViewProps, 'loop' | 'progress' | 'onAnimationFinish'>;

/**
 * Where an animation is held instead of played. Who asked the phone for less motion sees only the
 * end of those that play once.
 */
export function useHeldProgress({ loop, progress, onAnimationFinish }: Play) {
  const isShortened = useReducedMotion() && !loop && progress === undefined;
  const finish = useRef(onAnimationFinish);
  finish.current = onAnimationFinish;
  useEffect(() => {
    if (isShortened) finish.current?.();
  }, [isShortened]);
  return isShortened ? 1 : progress;
}
