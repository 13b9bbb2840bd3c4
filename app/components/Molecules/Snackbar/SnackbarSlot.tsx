import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getPlainText } from '#/components/Molecules/HTMLView/parseMarkup';
import { announce } from '#/platform/announce';
import { isScreenReaderOn } from '#/platform/screenReader';
import { Snackbar, type SnackbarConfig } from './Snackbar';

const REGULAR_BOTTOM_TABS_HEIGHT = 49;
const SLIDE = {
  duration: 250,
  easing: Easing.bezier(0, 0, 0.58, 1),
  useNativeDriver: Platform.OS !== 'web',
};

/** What a screen has at its lower edge. */
export type Room = { isTabBarVisible: boolean; buttonsHeight: number };

/** Above the buttons and tabs of a screen; a dialog has its buttons below, and room at the top. */
function getPlace(room?: Room) {
  if (!room) return { position: { top: 0 }, edges: ['top'] as const };
  const { isTabBarVisible, buttonsHeight } = room;
  const tabsHeight = isTabBarVisible ? REGULAR_BOTTOM_TABS_HEIGHT : 0;
  // The buttons of a screen bring the room below them along.
  const isAboveButtons = buttonsHeight > 0 && !isTabBarVisible;
  return {
    position: { bottom: buttonsHeight + tabsHeight },
    edges: isAboveButtons ? [] : (['bottom'] as const),
  };
}

/** Longer messages stay longer; tags and blanks don't count. */
function getDuration(message = '') {
  const length = message.replace(/<[^>]*>/g, '').replaceAll(' ', '').length;
  return Math.max(100 * length + 2000, 5000);
}

/** Each time that a message is shown has a number of its own. */
export type ShownMessage = SnackbarConfig & { id: number };

type SlotProps = {
  config: ShownMessage;
  /** Missing in a dialog. */
  room?: Room;
  visible: boolean;
  onHidden: (message: SnackbarConfig) => void;
};

/** Where the message shows. */
export function SnackbarSlot({ config, room, visible, onHidden }: SlotProps) {
  const [height, setHeight] = useState<number>();
  const { position, edges } = getPlace(room);
  useEffect(() => {
    const texts = [config.title, config.message && getPlainText(config.message)];
    announce(texts.filter(Boolean).join(' '));
  }, [config]);
  if (!visible && height === undefined) return null;
  return (
    <View pointerEvents="box-none" style={[styles.host, position]} aria-live="polite">
      <SafeAreaView edges={edges} pointerEvents="box-none">
        <View pointerEvents="box-none" style={styles.place}>
          {height === undefined ? (
            <View
              style={styles.measured}
              onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            >
              <Snackbar {...config} onRightPress={() => onHidden(config)} />
            </View>
          ) : (
            <AnimatedSnackbar
              // What is read aloud is what comes anew, also when it says the same.
              key={config.id}
              config={config}
              visible={visible}
              distance={'top' in position ? -height : height}
              onHidden={onHidden}
            />
          )}
        </View>
      </SafeAreaView>
    </View>
  );
}

type AnimatedSnackbarProps = {
  config: SnackbarConfig;
  visible: boolean;
  /** From its place to where it is out of sight. */
  distance: number;
  onHidden: (message: SnackbarConfig) => void;
};

/** Slides the bar in, waits, and slides it out; then its caller is told. */
function AnimatedSnackbar({ config, visible, distance, onHidden }: AnimatedSnackbarProps) {
  const offset = useRef(new Animated.Value(distance)).current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hide = useCallback(() => {
    clearTimeout(timer.current);
    Animated.timing(offset, { toValue: distance, ...SLIDE }).start(({ finished }) => {
      config.onClose?.();
      if (finished) onHidden(config);
    });
  }, [config, distance, offset, onHidden]);

  useEffect(() => {
    // Who listens finds what can be pressed only after a while.
    const end = async () => {
      if (!config.onPress || !(await isScreenReaderOn())) hide();
    };
    Animated.timing(offset, { toValue: 0, ...SLIDE }).start(({ finished }) => {
      if (finished) timer.current = setTimeout(end, getDuration(config.message));
    });
    return () => {
      clearTimeout(timer.current);
      // A slide out that is cut short here still tells its caller.
      offset.stopAnimation();
    };
  }, [config, hide, offset]);

  if (!visible) return null;
  const press =
    config.onPress &&
    (() => {
      config.onPress?.();
      hide();
    });
  return (
    <Animated.View style={{ transform: [{ translateY: offset }] }}>
      <Snackbar {...config} onPress={press} onRightPress={hide} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', left: 0, right: 0, zIndex: 9999 },
  // A message slides out from behind the buttons: over them, it would take their presses.
  place: { paddingHorizontal: 5, paddingVertical: 8, overflow: 'hidden' },
  // Beside the window, where it takes no presses either.
  measured: { opacity: 0, transform: [{ translateX: 9999 }] },
});
