import player from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LottieViewProps } from './LottieView.types';
import { recolour } from './recolour';

/** The phone library's browser form fetches its player from a network; this one is bundled. */
export function LottieView({
  source,
  loop = false,
  speed = 1,
  progress,
  onAnimationFinish,
  colorFilters,
  style,
  testID,
}: LottieViewProps) {
  const box = useRef(null);
  const finish = useRef(onAnimationFinish);
  finish.current = onAnimationFinish;
  useEffect(() => {
    const animation = player.loadAnimation({
      container: box.current as unknown as Element,
      animationData: recolour(source, colorFilters),
      loop,
    });
    animation.setSpeed(speed);
    animation.addEventListener('complete', () => finish.current?.());
    const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches && !loop;
    const end = progress ?? (isStill ? 1 : undefined);
    if (end !== undefined) animation.goToAndStop(end * (animation.totalFrames - 1), true);
    if (isStill) finish.current?.();
    return () => animation.destroy();
  }, [source, loop, speed, progress, colorFilters]);
  return <View ref={box} style={style} testID={testID} />;
}
