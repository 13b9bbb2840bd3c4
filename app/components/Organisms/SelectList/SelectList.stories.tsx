import type { Meta, StoryObj } from '@storybook/react-native';
import { doNothing } from '#/catalogue/samples';
import { SelectList } from './SelectList';
import { SelectListItem } from './SelectListItem';

export default { title: 'Organisms/SelectList' } satisfies Meta;

type Make = { name: string };
const MAKES: Make[] = ['Autel', 'Easee', 'EN+', 'Rolec', 'Wallbox', 'Zaptec'].map((name) => ({
  name,
}));
const Row = ({ item }: { item: Make }) => (
  <SelectListItem title={item.name} placeholderIcon="Plug" onPressItem={doNothing} />
);

const story = (name: string, data: Make[]): StoryObj => ({
  name,
  render: () => (
    <SelectList>
      <SelectList.Container>
        <SelectList.NavBar title="Choose your charger" />
        <SelectList.ContentContainer>
          <SelectList.SearchInput placeholder="Search makes" testID="search" />
          <SelectList.FlatList
            data={data}
            itemTitleKey="name"
            keyExtractor={({ name }) => name}
            renderItem={Row}
          />
        </SelectList.ContentContainer>
      </SelectList.Container>
      <SelectList.Footer title="My charger isn't listed" onPressFooter={doNothing} />
    </SelectList>
  ),
});

export const SelectListWithRows = story('SelectList', MAKES);
export const SelectListEmpty = story('SelectList - Empty', []);
