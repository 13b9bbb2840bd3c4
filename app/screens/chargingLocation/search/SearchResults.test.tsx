import { render, screen } from '@testing-library/react-native';
import { SearchResults } from './SearchResults';

const Results = ({ searching }: { searching: boolean }) => (
  <SearchResults
    data={[{ title: '14 Willow Lane' }]}
    getItemTitle={({ title }) => title}
    itemKey="title"
    searching={searching}
    hasFailed={false}
    searchString="willow"
    onItemPress={jest.fn()}
    onMapPress={jest.fn()}
  />
);

test('what was found before can’t be reached while the next search runs', async () => {
  await render(<Results searching />);
  expect(screen.queryByText('14 Willow Lane')).toBeNull();
  await screen.rerender(<Results searching={false} />);
  expect(screen.getByText('14 Willow Lane')).toBeOnTheScreen();
});
