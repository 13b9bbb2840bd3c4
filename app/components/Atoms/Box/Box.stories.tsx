import type { Meta, StoryObj } from '@storybook/react-native';
import { TouchableOpacity } from 'react-native';
import { themes } from '#/theme/themes';
import { Text } from '../Text/Text';
import { Box, type BoxStyleProps } from './Box';

const meta: Meta<BoxStyleProps> = {
  title: 'Atoms',
  args: { background: 'caution.1' },
  argTypes: {
    background: { control: 'select', options: Object.keys(themes.OrvaneTheme.colors) },
  },
  parameters: { notes: '- test' },
};

export default meta;

export const BoxStory: StoryObj<BoxStyleProps> = {
  render: (args) => (
    <Box>
      <Box {...args}>
        <Text variant="subHeading.semibold" fontFamily="text.subHeading.semibold.fontFamily">
          I am just a box
        </Text>
      </Box>
      <Box {...args} />
      <Box
        as={TouchableOpacity}
        background="button.filledButton.primary.active.fill"
        borderRadius="button.primary"
        p="button.horizontalPadding"
      >
        <Text variant="body.regular" color="white">
          Press me
        </Text>
      </Box>
    </Box>
  ),
};
