import type { Meta, StoryObj } from '@storybook/react-native';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { Box } from '../Box/Box';
import { Stack } from '../Stack/Stack';
import { Text, type TextProps } from './Text';
import { type TextVariant, variants } from './variants';

const names = Object.keys(variants) as TextVariant[];
const SAMPLES = ['abcdefghijklmnopqrstuvwxyz', 'ABCDEFGHIJKLMNOPQRSTUVWXYZ', '1234567890'];

const meta: Meta<TextProps> = {
  title: 'Atoms',
  argTypes: { variant: { control: 'select', options: names } },
};

export default meta;

const VariantCard = ({ variant }: { variant: TextVariant }) => (
  <Box background="neutral.5" borderRadius="base.md" p="8">
    <Text variant="footnote.title">Variant: {variant}</Text>
    {SAMPLES.map((sample) => (
      <Text key={sample} variant={variant}>
        {sample}
      </Text>
    ))}
    {Object.entries(variants[variant]).map(([entry, value]) => (
      <Text key={entry} variant="footnote.body">
        {entry}: {value}
      </Text>
    ))}
  </Box>
);

export const TextStory: StoryObj<TextProps> = {
  name: 'Text',
  render: () => (
    <ScrollView>
      <Stack gap="8">
        {names.map((variant) => (
          <VariantCard key={variant} variant={variant} />
        ))}
      </Stack>
    </ScrollView>
  ),
};
