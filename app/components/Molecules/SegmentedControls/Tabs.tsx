import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Box } from '#/components/Atoms/Box/Box';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { SmallChip } from '../Chip/Chip';
import { Option } from './Option';
import type { SegmentedProps } from './SegmentedToggle';
import { useSlideOptionAnimation } from './useSlideOptionAnimation';

export type TabOption = {
  value: string;
  title: string;
  /** A small chip beside the title. */
  label?: string;
};

/** Titles over a line that marks the chosen one. */
export function Tabs({ options, value, onChange }: SegmentedProps<TabOption>) {
  const { animatedStyles, handleWidthLayoutChange } = useSlideOptionAnimation(options, value);
  return (
    <Box accessibilityRole="radiogroup" direction="row" grow={1}>
      <Box
        position="absolute"
        bottom="0"
        left="0"
        right="0"
        height={2}
        background="controls.tabs.inactive"
      />
      <Animated.View style={[styles.underline, animatedStyles]}>
        <Box flex={1} background="controls.tabs.active.fill" />
      </Animated.View>
      {options.map((option) => {
        const isChosen = option.value === value;
        const state = isChosen ? 'active' : 'inactive';
        return (
          <Option
            key={option.value}
            value={option.value}
            label={option.title}
            isChosen={isChosen}
            onChange={onChange}
            onWidth={handleWidthLayoutChange}
            grow={1}
            basis="0"
          >
            <Stack
              axis="horizontal"
              alignItems="center"
              justifyContent="center"
              gap="8"
              grow={1}
              minHeight={34}
              px="tab.horizontalPadding"
              py="4"
            >
              <Text
                shrink={1}
                textAlign="center"
                color={`text.controls.tabs.${state}.fill`}
                {...fontTokens(`text.control.tabs.${state}`)}
              >
                {option.title}
              </Text>
              {option.label && <SmallChip active={isChosen}>{option.label}</SmallChip>}
            </Stack>
          </Option>
        );
      })}
    </Box>
  );
}

const styles = StyleSheet.create({
  underline: { position: 'absolute', bottom: 0, height: 2 },
});
