import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { Option } from './Option';
import type { SegmentedProps } from './SegmentedToggle';
import { useSlideOptionAnimation } from './useSlideOptionAnimation';

const RADIUS = 'controls.segmentedControl.default';

/** A full-width bar whose options share the width equally. */
export function SegmentedPicker({ options, value, onChange }: SegmentedProps) {
  const { animatedStyles, handleWidthLayoutChange } = useSlideOptionAnimation(options, value);
  return (
    <Box
      accessibilityRole="radiogroup"
      direction="row"
      grow={1}
      p="2"
      background="controls.segmentedPicker.background.inactive.fill"
      borderRadius={RADIUS}
    >
      <Animated.View style={[styles.highlight, animatedStyles]}>
        <Box
          flex={1}
          background="controls.segmentedPicker.background.active.fill"
          borderRadius={RADIUS}
        />
      </Animated.View>
      {options.map((option) => {
        const state = option.value === value ? 'active' : 'inactive';
        return (
          <Option
            key={option.value}
            value={option.value}
            label={option.label}
            isChosen={option.value === value}
            onChange={onChange}
            onWidth={handleWidthLayoutChange}
            grow={1}
            basis="0"
            height={36}
          >
            {/* The word lies over its option, so a long one can't widen it. */}
            <Box
              position="absolute"
              top="0"
              bottom="0"
              left="0"
              right="0"
              justifyContent="center"
              px="segmentedControl.horizontalPadding"
            >
              <Text
                numberOfLines={1}
                adjustsFontSizeToFit
                ellipsizeMode="clip"
                textAlign="center"
                color={`text.controls.segmentedPicker.${state}.fill`}
                {...fontTokens(`text.control.segmentedPicker.${state}`)}
              >
                {option.label}
              </Text>
            </Box>
          </Option>
        );
      })}
    </Box>
  );
}

const styles = StyleSheet.create({
  highlight: { position: 'absolute', top: 0, bottom: 0, margin: 2 },
});
