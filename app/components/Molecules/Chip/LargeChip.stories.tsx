/*
 * Shows the large chip in the catalogue in each of its variants, with the dot and with an icon of
 * its own.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { LargeChip } from './Chip';

export default { title: 'Molecules/Controls' } satisfies Meta;

export const LargeChipExample: StoryObj = {
  name: 'Large Chip',
  // The last chip sits in a stack 150 wide, to show how a long text wraps and shrinks.
  render: () => (
    <Stack gap="8" alignItems="flex-start">
      <LargeChip>Healthy</LargeChip>
      <LargeChip variant="caution">Danger</LargeChip>
      <Stack axis="horizontal" gap="8">
        <LargeChip leadingIcon={{ set: 'regular', name: 'Mug' }}>Dates</LargeChip>
        <LargeChip>Dates</LargeChip>
      </Stack>
      <Stack width={150}>
        <LargeChip variant="warning">Verbindung unterbrochen</LargeChip>
      </Stack>
    </Stack>
  ),
};
