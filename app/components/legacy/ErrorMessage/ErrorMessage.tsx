import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { HIDE_INFO_MESSAGE_DELAY, HIDE_INFO_MESSAGE_DURATION } from '#/config/constants';
import { translate } from '#/i18n/translator';
import { LegacyColors } from '#/theme/legacyColors';

type ErrorMessageProps = {
  message?: string;
  /** Called by a tap, after the banner has faded, and when it leaves with its screen. */
  onPress?: () => void;
  iconName?: IconName<'regular'>;
  showCloseButton?: boolean;
  onClosePress?: () => void;
  autoHide?: boolean;
  testID?: string;
};

/** A red banner over the top of a screen. It fades by itself; its caller then clears the error. */
export function ErrorMessage(props: ErrorMessageProps) {
  const { message, onPress, iconName, onClosePress, autoHide = true, testID } = props;
  const opacity = useRef(new Animated.Value(1)).current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isFaded, setIsFaded] = useState(false);
  const latest = useRef(props);
  latest.current = props;

  const tellCaller = () => {
    const { autoHide: isHiding = true, message: text, onPress: tell } = latest.current;
    if (isHiding && text) tell?.();
  };

  // Another text shows again; one that is given anew in the same error keeps its time.
  const hasMessage = Boolean(message);
  const shownMessage = isFaded ? message : hasMessage;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text matters once it has faded
  useEffect(() => {
    setIsFaded(false);
    opacity.setValue(1);
    if (!hasMessage || !autoHide) return;
    timer.current = setTimeout(() => {
      Animated.timing(opacity, {
        toValue: 0,
        duration: HIDE_INFO_MESSAGE_DURATION,
        useNativeDriver: Platform.OS !== 'web',
      }).start(({ finished }) => {
        if (!finished) return;
        setIsFaded(true);
        tellCaller();
      });
    }, HIDE_INFO_MESSAGE_DELAY);
    return () => clearTimeout(timer.current);
  }, [shownMessage, autoHide]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when it leaves
  useEffect(
    () => () => {
      opacity.stopAnimation();
      tellCaller();
    },
    [],
  );

  if (!message) return null;
  const hasCloseButton = props.showCloseButton && onClosePress;
  return (
    <Animated.View
      style={[styles.banner, { opacity }]}
      pointerEvents={isFaded ? 'none' : 'auto'}
      accessibilityRole="alert"
      testID={testID}
    >
      <TouchableOpacity
        style={[styles.content, hasCloseButton && styles.besideCloseButton]}
        accessibilityRole="button"
        onPress={() => {
          clearTimeout(timer.current);
          onPress?.();
        }}
      >
        {iconName && (
          <View style={styles.icon}>
            <Icon set="regular" name={iconName} fill={LegacyColors.WHITE} />
          </View>
        )}
        <Text variant="footnote.body" color={LegacyColors.WHITE} flex={1}>
          {message}
        </Text>
      </TouchableOpacity>
      {hasCloseButton && (
        <View style={styles.close}>
          <IconButton onPress={onClosePress} label={translate('Close')}>
            <View style={styles.circle}>
              <Icon set="regular" name="Xmark" size="xs" fill={LegacyColors.RED} />
            </View>
          </IconButton>
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 10,
    flexDirection: 'row',
    backgroundColor: LegacyColors.RED,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: 14 },
  besideCloseButton: { paddingRight: 0 },
  icon: { marginRight: 10 },
  close: { justifyContent: 'center', marginHorizontal: 10 },
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: LegacyColors.WHITE,
  },
});
