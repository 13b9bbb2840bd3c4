import { type ReactNode, useMemo } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { SectionList } from '#/components/Molecules/ScreenFrame/scrollers';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import type { SubscriptionHistoryRecord } from '#/redux/subscriptions/types';
import {
  getPreviousMonthsSectionsFrom,
  type SubscriptionHistoryItem,
  type SubscriptionHistorySection,
} from './sections';

export const SubscriptionHistorySeparator = () => <Box height={1} mx="8" background="neutral.5" />;

export const SubscriptionHistorySectionListHeader = ({
  onPressSeeAll,
}: {
  onPressSeeAll: () => void;
}) => (
  <>
    <Box direction="row" alignItems="center" justifyContent="space-between" px="8">
      <Text variant="title.xs" accessibilityRole="header">
        {translate('planTab.history.title')}
      </Text>
      <Button
        variant="text"
        action="primary"
        label={translate('planTab.history.seeAll')}
        onPress={onPressSeeAll}
        testID="button-plan-history"
      />
    </Box>
    <SubscriptionHistorySeparator />
  </>
);

export const renderSubscriptionHistorySectionHeader = ({
  section: { title, period },
}: {
  section: SubscriptionHistorySection;
}) => (
  <>
    <Box direction="row" alignItems="center" gap="16" px="8" pt="24" pb="12">
      <Box flex={1}>
        <Text variant="body.semibold">{title}</Text>
      </Box>
      {period && (
        <Text variant="footnote.body">{translate('planTab.history.from', { period })}</Text>
      )}
    </Box>
    <SubscriptionHistorySeparator />
  </>
);

export function renderSubscriptionHistoryRow({ item }: { item: SubscriptionHistoryItem }) {
  const { data, isEnrollmentIncentive, period } = item;
  return (
    <Box
      direction="row"
      alignItems="center"
      gap="16"
      px="8"
      py={isEnrollmentIncentive ? '8' : '16'}
    >
      <Box flex={1}>
        <Text variant="body.regular" color="neutral.11">
          {isEnrollmentIncentive ? translate('planTab.history.enrollmentIncentive') : period}
        </Text>
      </Box>
      <Box alignItems="flex-end">
        <Text variant="body.semibold" textAlign="right">
          {data}
        </Text>
        {isEnrollmentIncentive && <Text variant="footnote.body">{period}</Text>}
      </Box>
    </Box>
  );
}

type ListProps = {
  history?: SubscriptionHistoryRecord;
  headerComponent?: ReactNode;
  /** On the history's own screen, which leads to no other. */
  viewingAll: boolean;
};

/** The months that are over, plan by plan. */
export function SubscriptionHistoryList({ history, headerComponent, viewingAll }: ListProps) {
  const navigation = useAppStackNavigation();
  const sections = useMemo(
    () => (history ? getPreviousMonthsSectionsFrom(history) : []),
    [history],
  );
  const seeAll = () => navigation.push(AppStackRouteNames.SubscriptionHistory);
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ period, isEnrollmentIncentive }, index) =>
        [index, period, isEnrollmentIncentive].join('-')
      }
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}
      ListHeaderComponent={
        <>
          {headerComponent}
          {!viewingAll && sections.length > 0 && (
            <SubscriptionHistorySectionListHeader onPressSeeAll={seeAll} />
          )}
        </>
      }
      renderSectionHeader={renderSubscriptionHistorySectionHeader}
      renderItem={renderSubscriptionHistoryRow}
      ItemSeparatorComponent={SubscriptionHistorySeparator}
      renderSectionFooter={SubscriptionHistorySeparator}
      testID="list-plan-history"
    />
  );
}
