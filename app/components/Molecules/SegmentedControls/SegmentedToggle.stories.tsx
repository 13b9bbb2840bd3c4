import type { Meta, StoryObj } from '@storybook/react-native';
import { Held } from '#/catalogue/Held';
import { Box } from '#/components/Atoms/Box/Box';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { SegmentedToggle, type SegmentOption } from './SegmentedToggle';

export default { title: 'Molecules/Controls' } satisfies Meta;

const SegmentedToggleControl = ({ options }: { options: SegmentOption[] }) => (
  <Held start={options[0].value}>
    {(value, setValue) => <SegmentedToggle options={options} value={value} onChange={setValue} />}
  </Held>
);

const UNITS = [
  { label: 'kWh', value: 'kwh' },
  { label: '% added', value: 'percentage' },
];
const CENTRED = [
  UNITS,
  [
    { label: 'Very long option', value: 'long' },
    { label: 'Short', value: 'short' },
  ],
  [
    { label: 'x', value: 'x' },
    { label: 'really very long option', value: 'short' },
    { label: 'z', value: 'z' },
  ],
];

export const SegmentedToggleExample: StoryObj = {
  name: 'SegmentedToggle',
  render: () => (
    <Stack gap="16">
      {CENTRED.map((options, index) => (
        <Box key={index} direction="row" justifyContent="center">
          <SegmentedToggleControl options={options} />
        </Box>
      ))}
      <Box direction="row" alignItems="center">
        <Box flex={1}>
          <Text variant="title.md">Choose an option</Text>
        </Box>
        <SegmentedToggleControl options={UNITS} />
      </Box>
    </Stack>
  ),
};
