import { useMemo } from 'react';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { SelectList } from '#/components/Organisms/SelectList/SelectList';
import { SelectListItem } from '#/components/Organisms/SelectList/SelectListItem';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useUserQuery } from '#/screens/account/queries';
import { useModal } from '#/utils/hooks/useModal';
import type { SupplierRecord } from '../types';
import { AddTariffMethods } from './AddTariffMethods';
import { toPagedList } from './pagedList';
import { useGetTariffSuppliers } from './queries';

function TariffSupplierItem({ item }: { item: SupplierRecord }) {
  const navigation = useAppStackNavigation();
  return (
    <SelectListItem
      title={item.name}
      image={item.icon ?? undefined}
      placeholderIcon="Bolt"
      onPressItem={() =>
        navigation.navigate(AppStackRouteNames.SelectTariff, { supplierId: item.id })
      }
    />
  );
}

/** The energy suppliers that the user may have. */
export function SelectSupplier() {
  const user = useUserQuery();
  const query = useGetTariffSuppliers(Boolean(user.data?.user_id));
  const pages = query.data?.pages;
  const suppliers = useMemo(() => pages?.flatMap((page) => page.suppliers), [pages]);
  const otherMethods = useModal();
  return (
    <SelectList.Container>
      <SelectList.NavBar title={translate('tariffSettings.supplierUpdateTitle')} />
      <SelectList.ContentContainer>
        <SelectList.SearchInput placeholder={translate('Search')} testID="supplier-search-input" />
        {user.isLoadingError ? (
          <LoadFailure error={user.error} onRetry={user.refetch} />
        ) : (
          <SelectList.FlatList
            {...toPagedList(query)}
            data={suppliers}
            itemTitleKey="name"
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <TariffSupplierItem item={item} />}
          />
        )}
      </SelectList.ContentContainer>
      <SelectList.LoadingOverlay fetching={user.isLoading || query.isLoading} />
      <SelectList.Footer
        title={translate('tariffSettings.supplierUpdateFooter')}
        onPressFooter={otherMethods.openModal}
        testID="supplier-footer"
      />
      <AddTariffMethods
        visible={otherMethods.visible}
        closeModal={otherMethods.closeModal}
        destinations={['TariffEmailYourBill', 'CreateCustomTariff']}
      />
    </SelectList.Container>
  );
}
