import type { UseQueryResult } from '@tanstack/react-query';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { SelectList } from '#/components/Organisms/SelectList/SelectList';
import { SelectListItem } from '#/components/Organisms/SelectList/SelectListItem';
import { translate } from '#/i18n/translator';

type Entry = { id: number | string; name: string; icon?: string | null };

type EquipmentListProps<Item extends Entry> = {
  title: string;
  heading?: string;
  query: UseQueryResult<Item[]>;
  /** Stands below what the server lists. */
  lastEntry?: Item;
  /** Stands in for an entry's own picture. */
  placeholderIcon?: IconName<'regular'>;
  isSaving?: boolean;
  onPick: (item: Item) => void;
};

/** Makes or models of what belongs to a solar system, to pick one from. */
export function EquipmentList<Item extends Entry>({ query, ...props }: EquipmentListProps<Item>) {
  const { data, error, isLoading, isLoadingError, refetch } = query;
  const { lastEntry, placeholderIcon, isSaving = false, onPick } = props;
  return (
    <SelectList.Container>
      <SelectList.NavBar title={props.title} />
      <SelectList.ContentContainer>
        <SelectList.SearchInput placeholder={translate('Search')} testID="equipment-search" />
        <SelectList.FlatList
          title={props.heading}
          data={[...(data ?? []), ...(lastEntry ? [lastEntry] : [])]}
          itemTitleKey="name"
          keyExtractor={({ id }) => String(id)}
          fetching={isLoading}
          failure={isLoadingError && <LoadFailure error={error} onRetry={refetch} />}
          renderItem={({ item }) => (
            <SelectListItem
              title={item.name}
              image={item.icon ?? undefined}
              placeholderIcon={placeholderIcon}
              onPressItem={() => onPick(item)}
            />
          )}
        />
      </SelectList.ContentContainer>
      <SelectList.LoadingOverlay fetching={isLoading || isSaving} />
    </SelectList.Container>
  );
}
