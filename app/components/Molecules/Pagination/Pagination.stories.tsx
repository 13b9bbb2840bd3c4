import type { Meta, StoryObj } from '@storybook/react-native';
import { ExamplePage, PAGE_WIDTH, PAGES, SwipedPages } from '#/catalogue/ExamplePages';
import { Box } from '#/components/Atoms/Box/Box';
import { Pagination } from './Pagination';

export default { title: 'Molecules/Controls' } satisfies Meta;

export const PaginationExample: StoryObj = {
  name: 'Pagination',
  render: () => (
    <SwipedPages renderPage={ExamplePage}>
      {(scrollX) => (
        <Box position="absolute" bottom={10} width="100%">
          <Pagination pageCount={PAGES.length} pageWidth={PAGE_WIDTH} scrollX={scrollX} />
        </Box>
      )}
    </SwipedPages>
  ),
};
