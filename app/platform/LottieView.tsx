import Player from 'lottie-react-native';
import { useMemo } from 'react';
import type { LottieViewProps } from './LottieView.types';
import { recolour } from './recolour';

/** Plays an animation from its first frame and stays on its last, or starts again. */
export function LottieView({ source, loop = false, colorFilters, ...props }: LottieViewProps) {
  const painted = useMemo(() => recolour(source, colorFilters), [source, colorFilters]);
  return (
    <Player
      source={painted as never}
      loop={loop}
      autoPlay={props.progress === undefined}
      {...props}
    />
  );
}
