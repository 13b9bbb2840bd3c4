import type { AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { LottieViewProps } from './LottieView.types';
import { recolour } from './recolour';
import { useHeldProgress } from './useHeldProgress';

/** The phone library's browser form fetches its player from a network; ours comes with the first animation. */
const loadPlayer = () => import('lottie-web/build/player/lottie_light');

export function LottieView({
  source,
  loop = false,
  isWorkSign,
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
  const held = useHeldProgress({ loop, isWorkSign, progress, onAnimationFinish });
  const [animation, setAnimation] = useState<AnimationItem>();

  useEffect(() => {
    let loaded: AnimationItem | undefined;
    let isGone = false;
    loadPlayer().then(({ default: player }) => {
      if (isGone) return;
      loaded = player.loadAnimation({
        container: box.current as unknown as Element,
        animationData: recolour(source, colorFilters),
        loop,
        autoplay: false,
      });
      loaded.addEventListener('complete', () => finish.current?.());
      setAnimation(loaded);
    });
    return () => {
      isGone = true;
      loaded?.destroy();
    };
  }, [source, loop, colorFilters]);

  useEffect(() => {
    if (!animation) return;
    animation.setSpeed(speed);
    if (held === undefined) animation.play();
    else animation.goToAndStop(held * (animation.totalFrames - 1), true);
  }, [animation, speed, held]);

  return <View ref={box} style={style} testID={testID} />;
}
