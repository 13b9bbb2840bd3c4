/*
 * Shows the small chip in the catalogue, active and inactive side by side with the same word, so
 * that only the look differs.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { SmallChip } from './Chip';

export default { title: 'Molecules/Controls' } satisfies Meta;

export const SmallChipExample: StoryObj = {
  name: 'Small Chip',
  render: () => (
    <Stack axis="horizontal" justifyContent="center" gap="8">
      <SmallChip active>beta</SmallChip>
      <SmallChip>beta</SmallChip>
    </Stack>
  ),
};
