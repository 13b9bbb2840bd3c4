import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { Text } from '#/components/Atoms/Text/Text';
import { HorizontalSeparator } from './HorizontalSeparator';

export default { title: 'Legacy/Atoms/HorizontalSeparator' } satisfies Meta;

export const _HorizontalSeparator: StoryObj = {
  name: 'HorizontalSeparator',
  render: () => (
    <View>
      <Text variant="title.md">Default</Text>
      <HorizontalSeparator />
      <Text variant="title.md">Restyled</Text>
      <HorizontalSeparator style={{ backgroundColor: 'red', marginTop: 50 }} />
    </View>
  ),
};
