import { useCallback, useRef, useState } from 'react';
import { useAnimatedStyle, withSpring } from 'react-native-reanimated';

const SPRING = { mass: 0.2 };

/** Moves the highlight below the chosen option, wherever the options have come to lie. */
export function useSlideOptionAnimation(options: readonly { value: string }[], value: string) {
  const measured = useRef<Record<string, number>>({});
  const [widths, setWidths] = useState(measured.current);

  const handleWidthLayoutChange = useCallback((option: string, width: number) => {
    measured.current[option] = width;
    setWidths({ ...measured.current });
  }, []);

  const index = options.findIndex((option) => option.value === value);
  const before = options.slice(0, Math.max(index, 0));
  const left = before.reduce((sum, option) => sum + (widths[option.value] ?? 0), 0);
  const width = widths[value] ?? 0;

  const animatedStyles = useAnimatedStyle(
    () => ({ left: withSpring(left, SPRING), width: withSpring(width, SPRING) }),
    [left, width],
  );
  return { animatedStyles, handleWidthLayoutChange };
}
