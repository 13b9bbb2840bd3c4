/*
 * Renders the search field without props, inset by 24 on both sides, so it shows its defaults:
 * empty, without placeholder and unfocused.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SearchInput } from './SearchInput';

export default { title: 'Legacy/Molecules/SearchInput' } satisfies Meta;

export const _SearchInput: StoryObj = {
  name: 'SearchInput',
  render: () => (
    <ScrollView contentContainerStyle={{ paddingHorizontal: 24 }}>
      <SearchInput />
    </ScrollView>
  ),
};
