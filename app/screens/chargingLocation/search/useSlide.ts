import { useCallback, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

const HIDDEN = 120;
/** Over the last part of the way the list appears. */
const FADE = 40;

/** Slides the search in from above; it takes touches only once it stands. */
export function useSlide() {
  const offset = useRef(new Animated.Value(HIDDEN)).current;
  const [isOpen, setIsOpen] = useState(false);
  const [isStanding, setIsStanding] = useState(false);

  const slide = useCallback(
    (toValue: number, duration: number, onEnd: () => void) => {
      const easing = Easing.out(Easing.ease);
      const useNativeDriver = Platform.OS !== 'web';
      Animated.timing(offset, { toValue, duration, easing, useNativeDriver }).start(
        ({ finished }) => finished && onEnd(),
      );
    },
    [offset],
  );
  const slideIn = useCallback(() => {
    setIsOpen(true);
    slide(0, 200, () => setIsStanding(true));
  }, [slide]);
  const slideOut = useCallback(
    () =>
      slide(HIDDEN, 250, () => {
        setIsStanding(false);
        setIsOpen(false);
      }),
    [slide],
  );

  return {
    isOpen,
    isStanding,
    slideIn,
    slideOut,
    fieldStyle: { transform: [{ translateY: Animated.multiply(offset, -1) }] },
    listStyle: {
      opacity: offset.interpolate({
        inputRange: [0, FADE],
        outputRange: [1, 0],
        extrapolate: 'clamp',
      }),
    },
  };
}
