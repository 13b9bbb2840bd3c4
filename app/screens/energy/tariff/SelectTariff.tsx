/*
 * Lets the user pick a tariff of the supplier named in the route. The screen holds the search
 * text, the two modals and the saving state, while TariffList loads the tariffs and decides
 * between a sectioned and a flat list. Each row unfolds to its price and a button, which
 * dispatches updateTariff with the whole record. The screen then follows that action through
 * redux: an overlay covers it while saving, and a profile error appears above the list.
 */
import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Accordian } from '#/components/Molecules/Accordian/Accordian';
import { SelectList } from '#/components/Organisms/SelectList/SelectList';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppRoute } from '#/navigation/hooks';
import { isSaving } from '#/redux/saving';
import { updateTariff } from '#/redux/tariffs/slice';
import { clearUserProfileError, profileErrorSelector } from '#/redux/userProfile/slice';
import { FailureMessage } from '#/screens/support/FailureMessage';
import { useModal } from '#/utils/hooks/useModal';
import type { TariffRecord } from '../types';
import { AddTariffMethods } from './AddTariffMethods';
import { toPagedList } from './pagedList';
import { useGetTariffSupplierById, useGetTariffs } from './queries';
import { TariffDescription } from './TariffDescription';

const TEST_IDS = { BUTTON: 'button-select-tariff-item', TITLE_BASE: 'text-tariff-' } as const;

/** Opens in place to show what the tariff costs. */
function TariffItem({ item }: { item: TariffRecord }) {
  const dispatch = useDispatch();
  // The order matters: the old error is cleared before the new attempt starts, so that whatever
  // this attempt reports isn't wiped out by the clearing.
  const choose = () => {
    // What was said of the last attempt says nothing of this one.
    dispatch(clearUserProfileError());
    dispatch(updateTariff({ tariff: item }));
  };
  return (
    <Accordian title={item.name} selectable testID={`${TEST_IDS.TITLE_BASE}${item.name}`}>
      <TariffDescription tariff={item} />
      <Box alignItems="center" pt="8">
        <Button
          variant="filled"
          action="primary"
          label={translate('tariffUpdate.selectThisRate')}
          onPress={choose}
          testID={TEST_IDS.BUTTON}
        />
      </Box>
    </Accordian>
  );
}

/** The most common tariffs stand first, and again among all. A search needs them once. */
function getSections(tariffs: TariffRecord[], isSearching: boolean) {
  // Take tariffs A, B and C with B highlighted. Without a search the sections are [B] and [A, B,
  // C], and during a search just [A, B, C]. With nothing highlighted, or with the feature flag
  // off, the result is undefined, which tells TariffList to draw a flat list without section
  // titles.
  const common = tariffs.filter(({ highlighted }) => highlighted);
  if (!APP_CONFIG.FF_IN_PARTNERSHIP_FEATURES || common.length === 0) return undefined;
  const all = { title: translate('tariffUpdate.other'), data: tariffs };
  return isSearching
    ? [all]
    : [{ title: translate('tariffUpdate.mostPopular'), data: common }, all];
}

/**
 * Kept apart from the screen so that the queries live with the list that shows them. The search
 * text itself isn't needed here, just whether there is one, as that changes the sections.
 */
function TariffList({ supplierId, isSearching }: { supplierId: string; isSearching: boolean }) {
  const { data: supplier } = useGetTariffSupplierById(supplierId);
  const query = useGetTariffs(supplierId);
  const pages = query.data?.pages;
  // Falls back to an empty array while nothing has loaded, so getSections can filter without a
  // check and answers undefined for it.
  const tariffs = useMemo(() => pages?.flatMap((page) => page.tariffs) ?? [], [pages]);
  const sections = useMemo(() => getSections(tariffs, isSearching), [tariffs, isSearching]);
  // The props shared by both kinds of list. The paging props are spread first, so a key written
  // below them wins over one of the same name. The title is undefined until the supplier has
  // loaded.
  const list = {
    ...toPagedList(query),
    title: supplier?.name,
    itemTitleKey: 'name',
    keyExtractor: ({ id }: TariffRecord) => id,
    renderItem: ({ item }: { item: TariffRecord }) => <TariffItem item={item} />,
  };
  return (
    <>
      {sections ? (
        <SelectList.SectionList {...list} sections={sections} />
      ) : (
        <SelectList.FlatList {...list} data={tariffs} />
      )}
      <SelectList.LoadingOverlay fetching={query.isLoading} />
    </>
  );
}

const HELP = 'helpModal';
const OTHER_METHODS = 'addTariffModal';
/**
 * The names under which useModal keeps the two modals apart. The same constants must be used to
 * open, to close and to read visibleStates, or a modal won't react.
 */
const MODALS = [HELP, OTHER_METHODS];

/** The tariffs of one supplier. Choosing one leads on once it is stored. */
export function SelectTariff() {
  const { supplierId } = useAppRoute<'SelectTariff'>().params;
  // Compared with the empty string and nothing more, so a single space already counts as a search
  // and drops the section of common tariffs.
  const [searchText, setSearchText] = useState('');
  const { openModal, closeModal, visibleStates } = useModal(MODALS);
  // Follows the saving of updateTariff, which any row may have dispatched. The overlay for it is
  // separate from the one in TariffList, which stands for the first load of the tariffs.
  const isBeingSaved = useSelector(isSaving(updateTariff));
  const error = useSelector(profileErrorSelector);
  return (
    <SelectList.Container>
      <SelectList.NavBar
        title={translate('tariffSettings.tariffUpdateTitle')}
        onRightIconPress={() => openModal(HELP)}
        testIDRightIcon="button-tariff-help"
      />
      <SelectList.ContentContainer>
        <SelectList.SearchInput
          placeholder={translate('Search')}
          onChangeText={setSearchText}
          testID="input-tariff"
        />
        <FailureMessage about={supplierId} error={error} mx="16" mb="16" />
        <TariffList supplierId={supplierId} isSearching={searchText !== ''} />
      </SelectList.ContentContainer>
      <SelectList.LoadingOverlay fetching={isBeingSaved} />
      {APP_CONFIG.CAN_SKIP_TARIFF_SETUP !== false && (
        <SelectList.Footer
          title={translate('tariffSettings.tariffUpdateFooter')}
          onPressFooter={() => openModal(OTHER_METHODS)}
          testID="tariff-footer"
        />
      )}
      <SelectList.HelpModal
        isVisible={visibleStates[HELP]}
        title={translate('tariffSettings.helpTitle')}
        text={translate('tariffSettings.helpText')}
        buttonText={translate('tariffSettings.helpCloseButtonTitle')}
        closeModal={() => closeModal(HELP)}
      />
      <AddTariffMethods
        visible={visibleStates[OTHER_METHODS]}
        closeModal={() => closeModal(OTHER_METHODS)}
        destinations={['TariffEmailYourBill', 'CreateCustomTariff']}
        supplierId={supplierId}
      />
    </SelectList.Container>
  );
}
