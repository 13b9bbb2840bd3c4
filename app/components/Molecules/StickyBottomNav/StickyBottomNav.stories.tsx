import type { Meta, StoryObj } from '@storybook/react-native';
import { doNothing, LOREM } from '#/catalogue/samples';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from './StickyBottomNav';

export default { title: 'Molecules' } satisfies Meta;

const filler = <Text variant="body.regular">{Array(5).fill(LOREM).join(' ')}</Text>;

export const StickyBottomNavExample: StoryObj = {
  name: 'StickyBottomNav',
  render: () => (
    <Box flex={1}>
      <Text variant="footnote.body">Example screen structure using StickyBottomNav</Text>
      <Box flex={1} overflow="hidden" borderColor="border.list.color" borderWidth="sm">
        <ScrollView style={{ flex: 1 }}>
          <Box pt="12" px="12">
            <Text variant="title.md">What is Lorem Ipsum?</Text>
            {filler}
            <Text variant="title.sm">Why do we use it?</Text>
            {filler}
          </Box>
        </ScrollView>
        <StickyBottomNav>
          <Button variant="filled" action="primary" label="I like rewards" onPress={doNothing} />
          <Button variant="text" action="caution" label="No rewards for me" onPress={doNothing} />
        </StickyBottomNav>
      </Box>
    </Box>
  ),
};
