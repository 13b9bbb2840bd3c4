import { useEffect } from 'react';
import { Pressable } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Box } from '#/components/Atoms/Box/Box';

type RadioButtonProps = {
  selected?: boolean;
  inactive?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

const ACTIVE = 'controls.radio.background.active.fill';

export function RadioButton({
  selected = false,
  inactive,
  onPress,
  accessibilityLabel,
  testID,
}: RadioButtonProps) {
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.value = withSpring(selected ? 1 : 0, { mass: 0.2 });
  }, [selected, shown]);
  const dot = useAnimatedStyle(() => ({ flex: 1, opacity: shown.value }));
  return (
    <Box
      as={Pressable}
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      aria-checked={selected}
      disabled={inactive}
      onPress={onPress}
      testID={testID}
      width={24}
      height={24}
      p="2"
      borderWidth="sm"
      borderRadius="base.round"
      borderColor={selected ? ACTIVE : 'controls.radio.background.inactive.fill'}
    >
      <Animated.View style={dot}>
        <Box flex={1} borderRadius="base.round" background={ACTIVE} />
      </Animated.View>
    </Box>
  );
}
