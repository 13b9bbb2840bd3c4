import type { Meta, StoryObj } from '@storybook/react-native';
import { Held } from '#/catalogue/Held';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { SegmentedPicker } from './SegmentedPicker';
import type { SegmentOption } from './SegmentedToggle';

export default { title: 'Molecules/Controls' } satisfies Meta;

const SegmentedPickerControl = ({ options }: { options: SegmentOption[] }) => (
  <Held start={options[0].value}>
    {(value, setValue) => <SegmentedPicker options={options} value={value} onChange={setValue} />}
  </Held>
);

export const SegmentedPickerExample: StoryObj = {
  name: 'SegmentedPicker',
  render: () => (
    <Stack gap="16">
      <SegmentedPickerControl
        options={[
          { label: '24 hours', value: '24hours' },
          { label: 'Week', value: 'week' },
          { label: 'Month', value: 'month' },
        ]}
      />
      <SegmentedPickerControl
        options={['1', '2', '3', '4', '5', '6'].map((value) => ({ label: value, value }))}
      />
      <SegmentedPickerControl
        options={[
          { label: 'Coffee', value: 'coffee' },
          { label: 'Tea', value: 'tea' },
        ]}
      />
    </Stack>
  ),
};
