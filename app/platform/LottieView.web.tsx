import player from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LottieViewProps } from './LottieView.types';
import { recolour } from './recolour';

/** The phone library's browser form fetches its player from a network; this one is bundled. */
export function LottieView({ source, loop = false, colorFilters, style, testID }: LottieViewProps) {
  const box = useRef(null);
  useEffect(() => {
    const animation = player.loadAnimation({
      container: box.current as unknown as Element,
      animationData: recolour(source, colorFilters),
      loop,
    });
    if (matchMedia('(prefers-reduced-motion: reduce)').matches) {
      animation.goToAndStop(animation.totalFrames - 1, true);
    }
    return () => animation.destroy();
  }, [source, loop, colorFilters]);
  return <View ref={box} style={style} testID={testID} />;
}
