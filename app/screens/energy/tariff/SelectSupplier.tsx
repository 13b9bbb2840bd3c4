/*
 * Lists the energy suppliers in a searchable, paged list and leads from the pressed one to its
 * tariffs. The query delivers pages, which are joined into one array for the list, while
 * toPagedList turns the same query into the list's paging props. Those who don't find their
 * supplier can open a modal with other methods from the footer.
 */
import { useMemo } from 'react';
import { SelectList } from '#/components/Organisms/SelectList/SelectList';
import { SelectListItem } from '#/components/Organisms/SelectList/SelectListItem';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useModal } from '#/utils/hooks/useModal';
import type { SupplierRecord } from '../types';
import { AddTariffMethods } from './AddTariffMethods';
import { toPagedList } from './pagedList';
import { useGetTariffSuppliers } from './queries';

function TariffSupplierItem({ item }: { item: SupplierRecord }) {
  // Each row navigates by itself and hands on nothing but the supplier's id, so the next screen
  // has to load the rest from that.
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
  const query = useGetTariffSuppliers();
  const pages = query.data?.pages;
  // Joins the pages in order: pages of 20 and 5 suppliers give 25 rows. The result stays undefined
  // until there is data, and the memo keeps the same array between renders as long as the pages
  // don't change.
  const suppliers = useMemo(() => pages?.flatMap((page) => page.suppliers), [pages]);
  const otherMethods = useModal();
  return (
    <SelectList.Container>
      <SelectList.NavBar title={translate('tariffSettings.supplierUpdateTitle')} />
      <SelectList.ContentContainer>
        <SelectList.SearchInput placeholder={translate('Search')} testID="supplier-search-input" />
        <SelectList.FlatList
          {...toPagedList(query)}
          data={suppliers}
          itemTitleKey="name"
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <TariffSupplierItem item={item} />}
        />
      </SelectList.ContentContainer>
      <SelectList.LoadingOverlay fetching={query.isLoading} />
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
