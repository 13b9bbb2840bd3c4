import type { ReactElement } from 'react';
import {
  Dimensions,
  // biome-ignore lint/style/noRestrictedImports: it scrolls sideways
  FlatList,
  type FlatListProps,
  type ListRenderItemInfo,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Box } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Pagination } from '#/components/Molecules/Pagination/Pagination';

type CarouselProps<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem'> & {
  data?: readonly Item[];
  renderItem: (info: ListRenderItemInfo<Item>) => ReactElement | null;
  pageWidth?: number;
  paginationActiveColor?: Colour;
  paginationInactiveColor?: Colour;
};

const PAGE_WIDTH = Dimensions.get('window').width - 32;

/** As high as the highest page, also in browsers, which put a box of their own around each. */
const Page = ({ style, ...props }: ViewProps) => <View {...props} style={[style, styles.page]} />;

/** Pages to swipe through, with dots over their lower edge. */
export function Carousel<Item>({
  data = [],
  renderItem,
  pageWidth = PAGE_WIDTH,
  paginationActiveColor,
  paginationInactiveColor,
  ...props
}: CarouselProps<Item>) {
  const scrollX = useSharedValue(0);
  const hasPages = data.length > 1;
  return (
    <Box alignItems="center">
      <Box width={pageWidth}>
        <FlatList
          horizontal
          data={data}
          pagingEnabled={hasPages}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          CellRendererComponent={Page}
          onScroll={({ nativeEvent }) => {
            scrollX.value = nativeEvent.contentOffset.x;
          }}
          {...props}
          renderItem={(info) => <Box width={pageWidth}>{renderItem(info)}</Box>}
        />
        {hasPages && (
          <Box position="absolute" bottom={10} width="100%">
            <Pagination
              pageCount={data.length}
              pageWidth={pageWidth}
              scrollX={scrollX}
              activeColor={paginationActiveColor}
              inactiveColor={paginationInactiveColor}
            />
          </Box>
        )}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
