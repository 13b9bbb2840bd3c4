import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { Option } from './Option';
import { useSlideOptionAnimation } from './useSlideOptionAnimation';

export type SegmentOption = { value: string; label: string };

export type SegmentedProps<Item extends { value: string } = SegmentOption> = {
  options: readonly Item[];
  value: string;
  onChange: (value: string) => void;
};

const RADIUS = 'controls.segmentedControl.default';

/** A small pill of options, each as wide as its word. */
export function SegmentedToggle({ options, value, onChange }: SegmentedProps) {
  const { animatedStyles, handleWidthLayoutChange } = useSlideOptionAnimation(options, value);
  return (
    <Box
      accessibilityRole="radiogroup"
      direction="row"
      alignSelf="flex-start"
      height={32}
      background="controls.segmentedToggle.background.inactive.fill"
      borderRadius={RADIUS}
    >
      <Animated.View style={[styles.highlight, animatedStyles]}>
        <Box
          flex={1}
          background="controls.segmentedToggle.background.active.fill"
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
            justifyContent="center"
            px="segmentedPicker.horizontalPadding"
          >
            <Text
              textAlign="center"
              color={`text.controls.segmentedToggle.${state}.fill`}
              {...fontTokens(`text.control.segmentedToggle.${state}`)}
            >
              {option.label}
            </Text>
          </Option>
        );
      })}
    </Box>
  );
}

const styles = StyleSheet.create({
  highlight: { position: 'absolute', top: 0, bottom: 0 },
});
