import type { ReactElement } from 'react';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { SelectList } from '#/components/Organisms/SelectList/SelectList';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';

type Item = { id: number | string };

type ChargerSelectListProps<Entry extends Item> = {
  title: string;
  data?: Entry[];
  /** The field by which entries are found. */
  itemTitleKey: keyof Entry & string;
  renderItem: (info: { item: Entry }) => ReactElement;
  isBusy: boolean;
  error: unknown;
  onRetry: () => void;
};

/** A list of makes or models, with a way on for those who don't find theirs. */
export function ChargerSelectList<Entry extends Item>({
  title,
  data,
  isBusy,
  error,
  onRetry,
  ...list
}: ChargerSelectListProps<Entry>) {
  const navigation = useAppStackNavigation();
  return (
    <SelectList.Container>
      <SelectList.NavBar title={title} />
      <SelectList.ContentContainer>
        <SelectList.SearchInput placeholder={translate('Search')} testID="search" />
        {error && !data ? (
          <LoadFailure error={error} onRetry={onRetry} />
        ) : (
          <SelectList.FlatList
            {...list}
            data={data}
            fetching={isBusy || !data}
            keyExtractor={({ id }) => String(id)}
          />
        )}
      </SelectList.ContentContainer>
      <SelectList.Footer
        withShadow={false}
        title={translate('chargerListScreen.footerTitle')}
        onPressFooter={() => navigation.navigate(AppStackRouteNames.HowYouCharge)}
        testID="text-chargerList-footerTitle"
      />
      <SelectList.LoadingOverlay fetching={isBusy} />
    </SelectList.Container>
  );
}
