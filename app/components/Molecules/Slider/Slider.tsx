import { useRef, useState } from 'react';
import {
  type AccessibilityActionEvent,
  PanResponder,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { useTheme } from '#/theme/AppThemeProvider';

type SliderProps = {
  value: number;
  minValue: number;
  maxValue: number;
  step?: number;
  /** How a value is written below the ends, and read aloud. */
  format?: (value: number) => string;
  onValueChange?: (value: number) => void;
  onSlidingComplete?: (value: number) => void;
  accessibilityLabel?: string;
  testID?: string;
};

const THUMB = 24;
/** A finger that comes from the very edge of an Android phone goes back instead of moving the thumb. */
const ROOM_FOR_BACK = Platform.OS === 'android' ? 16 : 0;
const KEYS: Record<string, number> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };

/** A track with a thumb to drag; the ends are written below it. */
export function Slider(props: SliderProps) {
  const { value, minValue, maxValue, step, format = String, accessibilityLabel, testID } = props;
  const { colors } = useTheme();
  const [width, setWidth] = useState(0);
  const range = maxValue - minValue;
  const share = range > 0 ? Math.min(Math.max((value - minValue) / range, 0), 1) : 0;
  const way = Math.max(width - THUMB, 0);

  // The responder is made once; it reads what holds at the moment of the touch.
  const current = useRef({ ...props, way, from: value, reported: value });
  Object.assign(current.current, props, { way });

  const report = (next: number) => {
    const at = current.current;
    const stepped = at.step
      ? at.minValue + Math.round((next - at.minValue) / at.step) * at.step
      : next;
    at.reported = Math.min(Math.max(stepped, at.minValue), at.maxValue);
    at.onValueChange?.(at.reported);
  };
  const nudge = (direction: number) => {
    report(current.current.value + direction * (step ?? range / 20));
    current.current.onSlidingComplete?.(current.current.reported);
  };

  const responder = useRef(
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        current.current.from = current.current.value;
        current.current.reported = current.current.value;
      },
      onPanResponderMove: (_, { dx }) => {
        const at = current.current;
        if (at.way > 0) report(at.from + (dx / at.way) * (at.maxValue - at.minValue));
      },
      onPanResponderRelease: () => current.current.onSlidingComplete?.(current.current.reported),
    }),
  ).current;

  const pressKey = (event: { key: string; preventDefault: () => void }) => {
    const direction = KEYS[event.key];
    if (!direction) return;
    event.preventDefault();
    nudge(direction);
  };
  const keyboard: object = Platform.OS === 'web' ? { tabIndex: 0, onKeyDown: pressKey } : {};
  const activeFill = String(colors['controls.slider.background.active.fill']);
  return (
    <Box grow={1} mx={ROOM_FOR_BACK} testID={testID}>
      <View
        style={styles.slider}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <View
          style={[
            styles.track,
            { backgroundColor: String(colors['controls.slider.background.inActive']) },
          ]}
        />
        <View
          style={[
            styles.track,
            { right: undefined, width: share * way + THUMB / 2, backgroundColor: activeFill },
          ]}
        />
        <View
          {...responder.panHandlers}
          {...keyboard}
          accessible
          accessibilityRole="adjustable"
          accessibilityLabel={accessibilityLabel}
          aria-valuemin={minValue}
          aria-valuemax={maxValue}
          aria-valuenow={Math.round(value)}
          // iPhones would make a share of the range out of the numbers.
          aria-valuetext={format(value)}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
            nudge(nativeEvent.actionName === 'increment' ? 1 : -1)
          }
          hitSlop={12}
          style={[
            styles.thumb,
            {
              left: share * way,
              backgroundColor: String(colors['controls.slider.control.background.fill']),
              boxShadow: `0px 0px 6px ${colors['shadow.slider.control.color']}`,
            },
          ]}
        />
      </View>
      <Box direction="row" justifyContent="space-between">
        <Text variant="footnote.body">{format(minValue)}</Text>
        <Text variant="footnote.body">{format(maxValue)}</Text>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  slider: { height: 40, justifyContent: 'center' },
  track: { position: 'absolute', left: 0, right: 0, height: 8, borderRadius: 8 },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    ...(Platform.OS === 'web' && { cursor: 'grab', touchAction: 'none' }),
  } as object,
});
