import type { Meta, StoryObj } from '@storybook/react-native';
import type { ComponentProps } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { variants } from '#/components/Atoms/Text/variants';
import { HighlightingText } from './HighlightingText';

type Arguments = ComponentProps<typeof HighlightingText>;

export default {
  title: 'Molecules',
  argTypes: {
    highlight: { control: 'text' },
    text: { control: 'text' },
    variant: { control: 'select', options: Object.keys(variants) },
  },
} satisfies Meta<Arguments>;

export const HighlightingTextExamples: StoryObj<Arguments> = {
  name: 'HighlightingText',
  args: { highlight: 'lo', text: 'Hello, world!', variant: 'title.xs' },
  render: (args) => (
    <Box flex={1} alignItems="center" justifyContent="center" p="16">
      <HighlightingText {...args} />
    </Box>
  ),
};
