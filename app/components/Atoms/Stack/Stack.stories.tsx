/*
 * Shows the stack in two ways: as a row or column of numbered boxes that the controls rearrange,
 * and as a fixed example of a button made of an icon beside its words.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { themes } from '#/theme/themes';
import { Box } from '../Box/Box';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { Stack, type StackProps } from './Stack';

/**
 * The gaps on offer are the keys of one theme's spacing scale, so the list follows that theme.
 */
const meta: Meta<StackProps> = {
  title: 'Atoms/Stack',
  argTypes: {
    axis: { control: 'select', options: ['vertical', 'horizontal'] },
    gap: { control: 'select', options: Object.keys(themes.OrvaneTheme.space) },
    reversed: { control: 'boolean' },
  },
};

export default meta;

export const ItemsList: StoryObj<StackProps> = {
  name: 'Items',
  args: { axis: 'vertical', gap: '4', reversed: false },
  // The numbers make the effect of `reversed` visible, and the equal `grow` lets the boxes share
  // any free space along the axis evenly.
  render: (args) => (
    <Stack {...args}>
      {[0, 1, 2, 3].map((position) => (
        <Box key={position} alignItems="center" background="primary.9" grow={1}>
          <Text
            variant="subHeading.semibold"
            fontFamily="text.subHeading.semibold.fontFamily"
            color="white"
          >
            {position}
          </Text>
        </Box>
      ))}
    </Stack>
  ),
};

export const StackExample: StoryObj<StackProps> = {
  name: 'Button Example',
  // Takes no args, so the controls don't change it. Only the second box grows: the icon's box
  // keeps its own width and the words take the rest of the row.
  render: () => (
    <Box borderColor="primary.11" borderWidth="border.button.outlineButton">
      <Stack axis="horizontal">
        <Box background="primary.3" p="8">
          <Icon set="regular" name="Mug" testID="coffee-icon" />
        </Box>
        <Box background="primary.9" grow={1} p="8">
          <Text
            variant="subHeading.semibold"
            fontFamily="text.subHeading.semibold.fontFamily"
            color="white"
          >
            Press for Coffee!
          </Text>
        </Box>
      </Stack>
    </Box>
  ),
};
