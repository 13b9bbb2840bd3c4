import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { CardSectionList } from '#/components/Molecules/CardList/CardList';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { SegmentedToggle } from '#/components/Molecules/SegmentedControls/SegmentedToggle';
import { translate } from '#/i18n/translator';
import { carsByIdRequest, carsByIdSelector } from '#/redux/carsById/slice';
import { useModal } from '#/utils/hooks/useModal';
import { NeedHelpButton } from '../NeedHelpButton';
import { ChargeHistoryItem } from './ChargeHistoryItem';
import { ChargeHistoryModal } from './ChargeHistoryModal';

import {
  EmptyHistory,
  PlaceHolderFilterList,
  PlaceHolderFooter,
  PlaceHolderList,
} from './placeholders';
import { getMonthCost } from './sections';
import { TariffCard } from './TariffCard';
import { useMonths } from './useMonths';

type ShownMonth = ReturnType<typeof useMonths>['months'][number];

const SectionHeader = ({ section }: { section: ShownMonth }) => (
  <Box direction="row" py="8" px="8">
    <Text variant="title.xs" accessibilityRole="header">
      {section.title}
    </Text>
    {section.isComplete && (
      <Text variant="title.xs" grow={1} textAlign="right">
        {getMonthCost(section)}
      </Text>
    )}
  </Box>
);

type TopProps = { unit: string; setUnit: (unit: string) => void; openFilter: () => void };

const ListTop = ({ unit, setUnit, openFilter }: TopProps) => (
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
      <IconButton
        onPress={openFilter}
        label={translate('chargeHistory.titleFilterBySessionType')}
        testID="chargeHistory-filter"
      >
        <Icon set="solid" name="Sliders" size="sizing.24" />
      </IconButton>
    </Box>
    <TariffCard />
  </Box>
);

type EndProps = {
  error: unknown;
  retry?: () => void;
  isComplete: boolean;
  clearFilter?: () => void;
};

const ListEnd = ({ error, retry, isComplete, clearFilter }: EndProps) => (
  <Box gap="16" py="16">
    {retry && <LoadFailure error={error} onRetry={retry} />}
    {clearFilter ? (
      <Button
        variant="outline"
        action="primary"
        label={translate('chargeHistory.clearFilter')}
        onPress={clearFilter}
      />
    ) : (
      <>
        {isComplete && (
          <Text variant="footnote.body" textAlign="center">
            {translate('chargeHistory.endOfHistory')}
          </Text>
        )}
        <NeedHelpButton screen="chargeHistory" />
      </>
    )}
  </Box>
);

/** Every finished session of the car, by month. */
export function ChargeHistory() {
  const [unit, setUnit] = useState('kwh');
  const [modes, setModes] = useState<string[]>([]);
  const filter = useModal();
  const dispatch = useDispatch();
  const { cars, selectedCarById: carId, ...carList } = useSelector(carsByIdSelector);
  const history = useMonths(modes, carId);
  const { months, hasSessions, isComplete, loadMore } = history;
  // Who has no car has no history to wait for.
  const haveCarsFailed = !cars && !carList.fetching && Boolean(carList.error);
  const isWaiting = history.isWaiting && !haveCarsFailed && (Boolean(carId) || !cars);
  const retry = haveCarsFailed ? () => dispatch(carsByIdRequest()) : history.retry;

  const renderEmpty = () => {
    if (isWaiting) return <PlaceHolderList />;
    if (retry) return undefined;
    return hasSessions ? <PlaceHolderFilterList /> : <EmptyHistory />;
  };

  return (
    <ScreenFrame>
      <NavBar hasBackButton />
      <CardSectionList
        sections={months}
        keyExtractor={({ id }) => `id_${id}`}
        renderItem={({ item }) => (
          <ChargeHistoryItem isUnderMonth data={item} showPercentage={unit === 'percent'} />
        )}
        renderSectionHeader={({ section }) => <SectionHeader section={section as ShownMonth} />}
        extraData={unit}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        ListHeaderComponent={<ListTop {...{ unit, setUnit }} openFilter={filter.openModal} />}
        ListEmptyComponent={renderEmpty()}
        ListFooterComponent={
          isWaiting ? (
            <PlaceHolderFooter />
          ) : (
            <ListEnd
              error={haveCarsFailed ? carList.error : history.error}
              retry={retry}
              isComplete={isComplete}
              clearFilter={modes.length > 0 ? () => setModes([]) : undefined}
            />
          )
        }
      />
      <ChargeHistoryModal
        modes={modes}
        visible={filter.visible}
        closeModal={filter.closeModal}
        onPressConfirm={(chosen) => {
          setModes(chosen);
          filter.closeModal();
        }}
      />
    </ScreenFrame>
  );
}
