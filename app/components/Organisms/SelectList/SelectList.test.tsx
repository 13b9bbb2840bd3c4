import { fireEvent, render, screen } from '@testing-library/react-native';
import { untilRead } from '../../../../jest/ways';
import { SelectList } from './SelectList';
import { SelectListItem } from './SelectListItem';

const doNothing = () => {};
const MAKES: { name?: string; value?: string }[] = [
  { name: 'Rolec' },
  { name: 'EN+' },
  { value: 'Zaptec' },
  { name: 'Mégane E-Tech' },
  { name: "People's Energy" },
  { name: 'G&E' },
  { name: '' },
];

async function search(
  term: string,
  props: { fetchMoreItems?: () => void; fetching?: boolean } = {},
) {
  await render(
    <SelectList.ContentContainer>
      <SelectList.SearchInput testID="search" />
      <SelectList.FlatList
        data={MAKES}
        itemTitleKey="name"
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <SelectListItem title={item.name ?? item.value ?? ''} onPressItem={doNothing} />
        )}
        hasMoreItems
        {...props}
      />
    </SelectList.ContentContainer>,
  );
  await fireEvent.changeText(screen.getByTestId('search-input'), term);
  return screen.queryAllByTestId(/-supplier-item$/).map(({ props: { testID } }) => testID);
}

test.each([
  ['', ['Rolec', 'EN+', 'Zaptec', 'Mégane E-Tech', "People's Energy", 'G&E']],
  ['ge', ['G&E']],
  ['RO', ['Rolec']],
  ['n+', ['EN+']],
  ['.*', []],
  ['zap', ['Zaptec']],
  ['megane etech ', ['Mégane E-Tech']],
  ['people’s', ["People's Energy"]],
])('a search for "%s" finds %j', async (term, found) => {
  expect(await search(term)).toEqual(found.map((name) => `${name}-supplier-item`));
});

test('pages without a match are passed over', async () => {
  const fetchMoreItems = jest.fn();
  await search('wallbox', { fetchMoreItems });
  expect(fetchMoreItems).toHaveBeenCalled();
  await untilRead('No results found for "wallbox"Check your search and try again');
  await fireEvent.press(screen.getByLabelText('Clear'));
  expect(screen.getByTestId('search-input')).toHaveProp('value', '');
  expect(screen.getByText('Rolec')).toBeOnTheScreen();
});

test('a page that is on its way isn’t asked for again', async () => {
  const fetchMoreItems = jest.fn();
  await search('wallbox', { fetchMoreItems, fetching: true });
  expect(fetchMoreItems).not.toHaveBeenCalled();
});

test('a long section is no short list', async () => {
  const fetchMoreItems = jest.fn();
  const data = Array.from({ length: 30 }, (_, index) => ({ name: `Rate ${index}` }));
  await render(
    <SelectList.ContentContainer>
      <SelectList.SectionList
        sections={[{ title: 'All rates', data }]}
        itemTitleKey="name"
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => <SelectListItem title={item.name} onPressItem={doNothing} />}
        hasMoreItems
        fetchMoreItems={fetchMoreItems}
      />
    </SelectList.ContentContainer>,
  );
  expect(screen.getByText('Rate 0')).toBeOnTheScreen();
  expect(fetchMoreItems).not.toHaveBeenCalled();
});

test('a page too short to scroll brings the next one', async () => {
  const fetchMoreItems = jest.fn();
  await search('', { fetchMoreItems });
  expect(fetchMoreItems).toHaveBeenCalled();
});
