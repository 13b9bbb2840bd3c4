import { translate } from '#/i18n/translator';
import { useGetEvseMakes } from '../queries';
import { ChargerMakeItem } from './ChargerMakeItem';
import { ChargerSelectList } from './ChargerSelectList';

/** The makes on offer; each has its own way to be set up. */
export function ChargerList() {
  const { data, error, isLoading, refetch } = useGetEvseMakes();
  return (
    <ChargerSelectList
      title={translate('chargerListScreen.navTitle')}
      data={data}
      itemTitleKey="display_name"
      renderItem={({ item }) => <ChargerMakeItem item={item} />}
      isBusy={isLoading}
      error={error}
      onRetry={refetch}
    />
  );
}
