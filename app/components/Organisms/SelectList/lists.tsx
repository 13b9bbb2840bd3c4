import { type ReactElement, useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingSign } from '#/components/Molecules/LoadingSign/LoadingSign';
import { FlatList, SectionList } from '#/components/Molecules/ScreenFrame/scrollers';
import { translate } from '#/i18n/translator';
import { useSelectListContext } from './context';
import { findItems, findSections, type Section } from './search';

type ListProps<Item> = {
  renderItem: (info: { item: Item; index: number }) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  /** The field by which entries are found; without it, or a text in it, their `value`. */
  itemTitleKey?: string;
  title?: string;
  fetching?: boolean;
  onEndReached?: () => void;
  hasMoreItems?: boolean;
  fetchMoreItems?: () => void;
  /** Stands in the place of what couldn't be loaded. */
  failure?: ReactElement | false;
};

function SearchPlaceholder({ isAll }: { isAll: boolean }) {
  const { searchTerm } = useSelectListContext();
  return (
    <LiveRegion
      // Said once, not with each letter that follows, and not while further pages are to come.
      text={isAll ? translate('NoSearchResults') : undefined}
      flex={1}
      alignItems="center"
      justifyContent="center"
      gap="8"
      testID="searchPlaceholder"
    >
      <Illustration name="Caution" width={113} height={90} testID="placeholder-image" />
      <Text variant="title.sm" textAlign="center">
        {searchTerm
          ? translate('NoSearchResultsFor', { searchString: searchTerm.trim() })
          : translate('NoSearchResults')}
      </Text>
      {searchTerm !== '' && <SubHeading textAlign="center">{translate('CheckSearch')}</SubHeading>}
    </LiveRegion>
  );
}

/** Further pages are on their way, which may hold what is searched for. */
const StillSearching = () => (
  <Box flex={1} alignItems="center" justifyContent="center">
    <LoadingSign style={{ width: 64 }} />
  </Box>
);

/** So many rows fill the screen of any phone. */
const FULL_SCREEN = 20;

/** What both kinds of list have in common. */
function useListProps<Item>(props: ListProps<Item>, matches: readonly unknown[]) {
  const { searchTerm } = useSelectListContext();
  const { title, fetching, hasMoreItems, fetchMoreItems, failure } = props;
  // A short list has no end to scroll to, so further pages come by themselves.
  useEffect(() => {
    const isShort = matches.length < FULL_SCREEN;
    if (isShort && hasMoreItems && !fetching) fetchMoreItems?.();
  }, [matches, hasMoreItems, fetching, fetchMoreItems]);
  const waiting = searchTerm ? <StillSearching /> : undefined;
  return {
    extraData: searchTerm,
    contentContainerStyle: styles.content,
    keyboardShouldPersistTaps: 'handled' as const,
    showsVerticalScrollIndicator: false,
    onEndReachedThreshold: 0.5,
    onEndReached: props.onEndReached,
    keyExtractor: props.keyExtractor,
    renderItem: props.renderItem,
    ListHeaderComponent: title ? (
      <Box pb="8">
        <Text variant="title.sm">{title}</Text>
      </Box>
    ) : undefined,
    ListEmptyComponent: failure ? undefined : fetching ? (
      waiting
    ) : (
      <SearchPlaceholder isAll={!hasMoreItems} />
    ),
    ListFooterComponent: failure || undefined,
  };
}

type FlatProps<Item> = ListProps<Item> & { data?: readonly Item[]; numColumns?: number };

export function FilteredFlatList<Item>({ data, numColumns, ...props }: FlatProps<Item>) {
  const { searchTerm } = useSelectListContext();
  const matches = useMemo(
    () => findItems(data ?? [], searchTerm, props.itemTitleKey),
    [data, searchTerm, props.itemTitleKey],
  );
  const isGrid = numColumns !== undefined && numColumns > 1;
  return (
    <FlatList
      data={matches}
      numColumns={numColumns}
      columnWrapperStyle={isGrid ? styles.columns : undefined}
      {...useListProps(props, matches)}
    />
  );
}

type SectionProps<Item> = ListProps<Item> & {
  sections: readonly Section<Item>[];
  sectionHeaderBackground?: Colour;
};

export function FilteredSectionList<Item>({
  sections,
  sectionHeaderBackground = 'appBackground.fill',
  ...props
}: SectionProps<Item>) {
  const { searchTerm } = useSelectListContext();
  const matches = useMemo(
    () => findSections(sections, searchTerm, props.itemTitleKey),
    [sections, searchTerm, props.itemTitleKey],
  );
  const rows = useMemo(() => matches.flatMap(({ data }) => data), [matches]);
  return (
    <SectionList<Item, Section<Item>>
      sections={matches}
      renderSectionHeader={({ section }) => (
        <Box background={sectionHeaderBackground} pt="8" pb="4">
          <Text variant="title.xs">{section.title}</Text>
        </Box>
      )}
      {...useListProps(props, rows)}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 32 },
  columns: { justifyContent: 'space-evenly' },
});
