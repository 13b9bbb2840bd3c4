import { useMemo, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { Touchable } from '#/components/Atoms/Touchable/Touchable';
import { CardSectionList } from '#/components/Molecules/CardList/CardList';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { SegmentedToggle } from '#/components/Molecules/SegmentedControls/SegmentedToggle';
import { translate } from '#/i18n/translator';
import { getSelectedCarById } from '#/redux/carsById/slice';
import { useModal } from '#/utils/hooks/useModal';
import { useInfiniteChargeHistoryQuery } from '../queries';
import { ChargeHistoryItem } from './ChargeHistoryItem';
import { ChargeHistoryModal } from './ChargeHistoryModal';
import { NeedHelpButton } from './NeedHelpButton';
import {
  ChargeHistoryPlaceholder,
  EmptyHistory,
  PlaceHolderFilterList,
  PlaceHolderList,
} from './placeholders';
import { getMonthCost, groupByMonth, type Month } from './sections';
import { TariffCard } from './TariffCard';

const SectionHeader = ({ section }: { section: Month }) => (
  <Box direction="row" justifyContent="space-between" py="8" px="8">
    <Text variant="title.xs" accessibilityRole="header">
      {section.title}
    </Text>
    <Text variant="title.xs">{getMonthCost(section)}</Text>
  </Box>
);

/** Every finished session of the car, by month. */
export function ChargeHistory() {
  const carId = useSelector(getSelectedCarById);
  const history = useInfiniteChargeHistoryQuery(carId);
  const [unit, setUnit] = useState('kwh');
  const [modes, setModes] = useState<string[]>([]);
  const filter = useModal();

  const sessions = useMemo(
    () => history.data?.pages.flatMap(({ chargeHistory }) => chargeHistory) ?? [],
    [history.data],
  );
  const months = useMemo(
    () =>
      groupByMonth(
        modes.length > 0 ? sessions.filter(({ mode }) => modes.includes(mode)) : sessions,
      ),
    [sessions, modes],
  );
  const hasFilter = modes.length > 0;
  const loadMore = () => {
    if (history.hasNextPage && !history.isFetching) history.fetchNextPage();
  };
  // Pages without a match are passed over.
  if (hasFilter && months.length === 0) loadMore();

  const renderEmpty = () => {
    if (history.isError) return <LoadFailure onRetry={history.refetch} />;
    if (history.isFetching || !history.isSuccess) return <PlaceHolderList />;
    return hasFilter && sessions.length > 0 ? <PlaceHolderFilterList /> : <EmptyHistory />;
  };

  const renderFooter = () => {
    if (history.isFetchingNextPage) return <ChargeHistoryPlaceholder />;
    if (history.isFetching) return null;
    if (hasFilter) {
      return (
        <Button
          variant="outline"
          action="primary"
          label={translate('chargeHistory.clearFilter')}
          onPress={() => {
            setModes([]);
            filter.closeModal();
          }}
        />
      );
    }
    return (
      <Box gap="16" py="16">
        {!history.hasNextPage && months.length > 0 && (
          <Text variant="footnote.body" textAlign="center">
            {translate('chargeHistory.endOfHistory')}
          </Text>
        )}
        <NeedHelpButton />
      </Box>
    );
  };

  return (
    <Box as={SafeAreaView} flex={1} background="appBackground.fill">
      <NavBar hasBackButton />
      <CardSectionList
        sections={months}
        keyExtractor={({ id }) => `id_${id}`}
        renderItem={({ item }) => (
          <ChargeHistoryItem data={item} showPercentage={unit === 'percent'} />
        )}
        renderSectionHeader={({ section }) => <SectionHeader section={section as Month} />}
        extraData={unit}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        ListHeaderComponent={
          <Box pb="16">
            <Text variant="title.md" accessibilityRole="header">
              {translate('chargeHistory.title')}
            </Text>
            <Box direction="row" alignItems="center" justifyContent="space-between" pt="16">
              <SegmentedToggle
                options={[
                  { value: 'kwh', label: translate('unit.KWH') },
                  { value: 'percent', label: translate('chargeHistory.percentage') },
                ]}
                value={unit}
                onChange={setUnit}
              />
              <Touchable
                onPress={filter.openModal}
                accessibilityLabel={translate('chargeHistory.titleFilterBySessionType')}
                testID="chargeHistory-filter"
              >
                <Icon set="solid" name="Sliders" size="sizing.24" />
              </Touchable>
            </Box>
            <TariffCard />
          </Box>
        }
        ListEmptyComponent={renderEmpty()}
        ListFooterComponent={renderFooter() ?? undefined}
      />
      <ChargeHistoryModal
        visible={filter.visible}
        closeModal={filter.closeModal}
        onPressConfirm={(chosen) => {
          setModes(chosen);
          filter.closeModal();
        }}
      />
    </Box>
  );
}
