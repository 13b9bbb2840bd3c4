import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getCurrentScene } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { Snackbar, type SnackbarConfig } from './Snackbar';

const REGULAR_BOTTOM_TABS_HEIGHT = 49;
const SNACKBAR_BOTTOM_OFFSET = 0;
const SLIDE = {
  duration: 250,
  easing: Easing.bezier(0, 0, 0.58, 1),
  useNativeDriver: Platform.OS !== 'web',
};

type Shown = SnackbarConfig & { isTabBarVisible: boolean };

/** Longer messages stay longer; tags and blanks don't count. */
export function getDuration(message = '') {
  const length = message.replace(/<[^>]*>/g, '').replaceAll(' ', '').length;
  return Math.max(100 * length + 2000, 5000);
}

let showInHost: ((config: SnackbarConfig) => void) | undefined;

/** The one place where short messages appear: a new one replaces the one that shows. */
export function SnackbarProvider() {
  const [config, setConfig] = useState<Shown>();
  const [isVisible, setIsVisible] = useState(false);
  const [height, setHeight] = useState<number>();

  useEffect(() => {
    showInHost = (next) => {
      setConfig({ ...next, isTabBarVisible: getCurrentScene() === AppStackRouteNames.TabStack });
      setIsVisible(true);
    };
    return () => {
      showInHost = undefined;
    };
  }, []);

  const hide = useCallback(() => setIsVisible(false), []);

  if (!config) return null;
  const bottom = config.isTabBarVisible ? REGULAR_BOTTOM_TABS_HEIGHT : SNACKBAR_BOTTOM_OFFSET;
  return (
    <View pointerEvents="box-none" style={[styles.host, { bottom }]}>
      <SafeAreaView edges={['bottom']} pointerEvents="box-none" style={styles.place}>
        {height === undefined ? (
          <View
            style={styles.measured}
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          >
            <Snackbar {...config} onRightPress={hide} />
          </View>
        ) : (
          <AnimatedSnackbar
            config={config}
            visible={isVisible}
            layoutHeight={height}
            onHidden={hide}
          />
        )}
      </SafeAreaView>
    </View>
  );
}

SnackbarProvider.show = (config: SnackbarConfig) => showInHost?.(config);

type AnimatedSnackbarProps = {
  config: Shown;
  visible: boolean;
  layoutHeight: number;
  onHidden: () => void;
};

/** Slides the bar in, waits, and slides it out; then its caller is told. */
function AnimatedSnackbar({ config, visible, layoutHeight, onHidden }: AnimatedSnackbarProps) {
  const offset = useRef(new Animated.Value(layoutHeight)).current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The message whose slide out has begun. */
  const leaving = useRef<Shown>(undefined);

  const hideMessage = useCallback(
    (message: Shown) => {
      clearTimeout(timer.current);
      leaving.current = message;
      Animated.timing(offset, { toValue: layoutHeight, ...SLIDE }).start(({ finished }) => {
        leaving.current = undefined;
        message.onClose?.();
        if (finished) onHidden();
      });
    },
    [layoutHeight, offset, onHidden],
  );

  useEffect(() => {
    clearTimeout(timer.current);
    // A slide out that is cut short here still tells its caller.
    offset.stopAnimation();
    offset.setValue(layoutHeight);
    Animated.timing(offset, { toValue: 0, ...SLIDE }).start(({ finished }) => {
      if (!finished) return;
      timer.current = setTimeout(() => hideMessage(config), getDuration(config.message));
    });
  }, [config, hideMessage, layoutHeight, offset]);

  useEffect(() => () => clearTimeout(timer.current), []);

  if (!visible) return null;
  const press =
    config.onPress &&
    (() => {
      config.onPress?.();
      hideMessage(config);
    });
  return (
    <Animated.View style={{ transform: [{ translateY: offset }] }}>
      <Snackbar {...config} onPress={press} onRightPress={onHidden} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', left: 0, right: 0, zIndex: 9999 },
  place: { paddingHorizontal: 5, paddingBottom: 8 },
  measured: { opacity: 0 },
});
