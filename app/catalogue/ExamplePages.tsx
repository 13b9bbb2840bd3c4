import type { ReactElement } from 'react';
// biome-ignore lint/style/noRestrictedImports: it scrolls sideways
import { Dimensions, FlatList } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';

export const PAGES = [
  { background: 'primary.8', text: 'Page 1' },
  { background: 'secondary.8', text: 'Page 2' },
  { background: 'tertiary.3', text: 'Page 3' },
  { background: 'caution.8', text: 'Page 4' },
] as const;
type Page = (typeof PAGES)[number];

export const PAGE_WIDTH = Dimensions.get('window').width - 40;

export const ExamplePage = ({ background, text }: Page) => (
  <Box height={300} alignItems="center" justifyContent="center" background={background}>
    <Text variant="title.lg" color="neutral.1">
      {text}
    </Text>
  </Box>
);

type SwipedPagesProps = {
  renderPage: (page: Page) => ReactElement;
  /** Draws what follows the swipe. */
  children: (scrollX: SharedValue<number>) => ReactElement;
};

/** The example pages side by side. */
export function SwipedPages({ renderPage, children }: SwipedPagesProps) {
  const scrollX = useSharedValue(0);
  return (
    <Box alignSelf="center" width={PAGE_WIDTH}>
      <FlatList
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        data={PAGES}
        keyExtractor={({ text }) => text}
        renderItem={({ item }) => <Box width={PAGE_WIDTH}>{renderPage(item)}</Box>}
        onScroll={({ nativeEvent }) => {
          scrollX.value = nativeEvent.contentOffset.x;
        }}
      />
      {children(scrollX)}
    </Box>
  );
}
