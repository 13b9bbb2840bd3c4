import { Image, StyleSheet } from 'react-native';
import { hidden, unreachable } from '#/components/Atoms/Box/unreachable';
import { Divider } from '#/components/Atoms/Divider/Divider';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Text } from '#/components/Atoms/Text/Text';
import { FlatList } from '#/components/Molecules/ScreenFrame/scrollers';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { SearchResultItem } from './SearchResultItem';

export type SearchResultsProps<Item> = {
  data: Item[];
  getItemTitle: (item: Item) => string;
  /** The field that tells the rows apart, where it has a value. */
  itemKey: keyof Item;
  searching: boolean;
  hasFailed: boolean;
  /** Adds a last row that leads to the map. */
  showSelectFromMapItem?: boolean;
};

type ListProps<Item> = SearchResultsProps<Item> & {
  /** What the rows were found for. */
  searchString: string;
  onItemPress: (item: Item) => void;
  onMapPress: () => void;
};

type PlaceholderProps = { searchString: string; hasFailed: boolean; searching: boolean };

function getPlaceholder({ searchString, hasFailed, searching }: PlaceholderProps) {
  // An emptied field asks for nothing, whatever the server says to it.
  if (searchString && hasFailed) return [translate('errorMessage.searchLocationError')];
  if (searchString && !searching) {
    return [
      translate('locationSearchScreen.noResultsTitle', { searchString }),
      translate('locationSearchScreen.noResultsSubtitle'),
    ];
  }
  return [
    translate('locationSearchScreen.searchPlaceholderTitle'),
    translate('locationSearchScreen.searchPlaceholderSubtitle'),
  ];
}

function Placeholder(props: PlaceholderProps) {
  const [title, subtitle] = getPlaceholder(props);
  return (
    <LiveRegion
      text={`${title}. ${subtitle ?? ''}`}
      // What may be searched for is said by the field.
      isNews={Boolean(props.searchString)}
      alignItems="center"
      px="24"
      pt="40"
      gap="8"
    >
      <Image source={images.magnifier} style={styles.picture} resizeMode="contain" />
      <Text variant="title.xs" textAlign="center">
        {title}
      </Text>
      {subtitle && (
        <Text variant="body.regular" textAlign="center">
          {subtitle}
        </Text>
      )}
    </LiveRegion>
  );
}

/** What was found, or why there is nothing. */
export function SearchResults<Item>(props: ListProps<Item>) {
  const { data, getItemTitle, itemKey, hasFailed, searchString, searching } = props;
  // What was found before doesn't fit what is typed now.
  const found = hasFailed ? [] : data;
  const isCovered = searching && found.length > 0;
  const hasMapItem = props.showSelectFromMapItem !== false && found.length > 0;
  return (
    <FlatList
      data={found}
      keyExtractor={(item, index) => String(item[itemKey] ?? index)}
      renderItem={({ item, index }) => (
        <SearchResultItem
          title={getItemTitle(item)}
          onPress={() => props.onItemPress(item)}
          testID={`button-searchWrapper-result-${index}`}
        />
      )}
      ItemSeparatorComponent={Divider}
      ListEmptyComponent={<Placeholder {...{ searchString, hasFailed, searching }} />}
      ListFooterComponent={
        hasMapItem ? (
          <SearchResultItem
            isLast
            title={translate('locationSearchScreen.setOnMapTitle')}
            subtitle={translate('locationSearchScreen.setOnMapSubtitle')}
            onPress={props.onMapPress}
            testID="button-searchWrapper-map"
          />
        ) : undefined
      }
      keyboardShouldPersistTaps="handled"
      {...(isCovered && { ...hidden, style: unreachable })}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 120, height: 120 } });
