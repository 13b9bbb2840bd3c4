import Player from 'lottie-react-native';
import { useMemo } from 'react';
import type { LottieViewProps } from './LottieView.types';
import { recolour } from './recolour';
import { useHeldProgress } from './useHeldProgress';

/** Plays an animation from its first frame and stays on its last, or starts again. */
export function LottieView({
  source,
  loop = false,
  isWorkSign,
  progress,
  onAnimationFinish,
  colorFilters,
  ...props
}: LottieViewProps) {
  const painted = useMemo(() => recolour(source, colorFilters), [source, colorFilters]);
  const held = useHeldProgress({ loop, isWorkSign, progress, onAnimationFinish });
  return (
    <Player
      {...props}
      source={painted as never}
      loop={loop}
      progress={held}
      autoPlay={held === undefined}
      // It also reports an animation that was taken away before its end.
      onAnimationFinish={(isCancelled) => !isCancelled && onAnimationFinish?.()}
    />
  );
}
