import { render, screen } from '@testing-library/react-native';
import { SearchResults } from './SearchResults';

type Changes = { searching?: boolean; hasFailed?: boolean; searchString?: string };

const Results = (changes: Changes) => (
  <SearchResults
    data={[{ title: '14 Willow Lane' }]}
    getItemTitle={({ title }) => title}
    itemKey="title"
    searching={false}
    hasFailed={false}
    searchString="willow"
    onItemPress={jest.fn()}
    onMapPress={jest.fn()}
    {...changes}
  />
);

test('what was found before can’t be reached while the next search runs', async () => {
  await render(<Results searching />);
  expect(screen.queryByText('14 Willow Lane')).toBeNull();
  await screen.rerender(<Results />);
  expect(screen.getByText('14 Willow Lane')).toBeOnTheScreen();
});

test.each([
  ['willow', /^We couldn’t search/],
  ['', 'Search for your address'],
])('a search for "%s" that the server refuses reads %s', async (searchString, text) => {
  await render(<Results hasFailed searchString={searchString} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
