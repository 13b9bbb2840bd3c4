import { useEffect, useRef } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import type { LottieViewProps } from './LottieView.types';

type Play = Pick<LottieViewProps, 'loop' | 'isWorkSign' | 'progress' | 'onAnimationFinish'>;

/**
 * Where an animation is held instead of played. Who asked the phone for less motion sees only the
 * end, except of the signs that something is under way.
 */
export function useHeldProgress({ loop, isWorkSign, progress, onAnimationFinish }: Play) {
  const isShortened = useReducedMotion() && !isWorkSign && progress === undefined;
  const finish = useRef(onAnimationFinish);
  finish.current = onAnimationFinish;
  useEffect(() => {
    if (isShortened && !loop) finish.current?.();
  }, [isShortened, loop]);
  return isShortened ? 1 : progress;
}
