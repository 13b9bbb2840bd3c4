import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, Platform } from 'react-native';
import { vibrateLight } from '#/platform/haptics';
import type { SessionChartDatum } from './chartData';

/** On iOS a finger that rests asks for a value; elsewhere each touch does. */
const HOLD = Platform.OS === 'ios';
const TOUCH_AND_HOLD_DELAY = 400;
/** How far a resting finger may wander. */
const TREMBLE = 8;

type Options = {
  points: SessionChartDatum[];
  barsPerView: number;
  firstStart: number;
  lastStart: number;
  /** Where the bars begin, and how far each is from the next. */
  left: number;
  step: number;
  setScrollEnabled: (isEnabled: boolean) => void;
};

const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** Moves the chart's window with a finger, and tells which bar the finger is on. */
export function useChartTouch(options: Options) {
  const { points, barsPerView, firstStart, lastStart, left, step, setScrollEnabled } = options;
  const [start, setStart] = useState(firstStart);
  const [touchX, setTouchX] = useState<number>();
  const touch = useRef({ x: 0, pageX: 0, start: 0, isHeld: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastTick = useRef<string>(undefined);
  // A new answer begins anew.
  useEffect(() => setStart(firstStart), [firstStart]);

  const findIndex = (x: number, from: number) => {
    const index = Math.floor(from + (x - left) / step);
    const isInside = x >= left && x <= left + barsPerView * step && index < points.length;
    return isInside ? Math.max(0, index) : undefined;
  };
  const activate = (x: number, from: number) => {
    setTouchX(x);
    const index = findIndex(x, from);
    const point = index === undefined ? undefined : points[index];
    if (!point || point.chargeRate === null || point.x === lastTick.current) return;
    lastTick.current = point.x;
    vibrateLight();
  };
  const end = () => {
    clearTimeout(timer.current);
    touch.current.isHeld = false;
    lastTick.current = undefined;
    setTouchX(undefined);
    setScrollEnabled(true);
  };
  // Whoever leaves with the finger on the chart leaves a screen that scrolls.
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      setScrollEnabled(true);
    },
    [setScrollEnabled],
  );

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    const { locationX: x, pageX } = nativeEvent;
    touch.current = { x, pageX, start, isHeld: false };
    setScrollEnabled(false);
    if (!HOLD) return activate(x, start);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      touch.current.isHeld = true;
      activate(x, start);
    }, TOUCH_AND_HOLD_DELAY);
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const moved = nativeEvent.pageX - touch.current.pageX;
    const x = touch.current.x + moved;
    if (touch.current.isHeld) return activate(x, start);
    const next = clamp(touch.current.start - moved / step, 0, lastStart);
    if (timer.current) {
      // A finger that rests trembles, too. Once it goes further, the chart follows it from there.
      if (Math.abs(moved) < TREMBLE || next === start) return;
      clearTimeout(timer.current);
      timer.current = undefined;
      touch.current.pageX = nativeEvent.pageX;
      return;
    }
    setStart(next);
    if (!HOLD) activate(x, next);
  };

  return {
    start,
    touchX,
    activeIndex: touchX === undefined ? undefined : findIndex(touchX, start),
    handlers: {
      onStartShouldSetResponder: () => true,
      onMoveShouldSetResponder: () => true,
      onResponderTerminationRequest: () => false,
      onResponderGrant: begin,
      onResponderMove: move,
      onResponderRelease: end,
      onResponderTerminate: end,
    },
  };
}
