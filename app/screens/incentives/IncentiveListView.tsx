import { Dimensions } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { CardSectionList } from '#/components/Molecules/CardList/CardList';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItem, ListItemTitle } from '#/components/Molecules/ListItem/ListItem';
import { translate } from '#/i18n/translator';
import { type IncentiveListRow, PAYOUT_STATES, toSections } from './payouts';
import type { MonthlyIncentive } from './types';

export function IncentiveListItemStatus({ item: { status, date } }: { item: IncentiveListRow }) {
  const state = status && PAYOUT_STATES[status];
  if (!state) return null;
  return (
    <Box direction="row" alignItems="center" gap="4">
      <Icon set="solid" name={state.icon} size="sizing.12" fill={state.fill} />
      <Text variant="footnote.body" color={state.color}>
        {state.incentiveStatus}
      </Text>
      {date && <Text variant="footnote.body" color="neutral.11">{` • ${date}`}</Text>}
    </Box>
  );
}

type Month = { label: string; amount: string; title?: undefined };

const LINE_HEIGHT = 22;
// The words have room between them.
const LINE_WIDTH_LONG: `${number}%` = '16%';
const LINE_WIDTH_SHORT: `${number}%` = '11%';

const PlaceholderRow = ({ width }: { width: `${number}%` }) => (
  <Box direction="row" justifyContent="space-between">
    {['left', 'right'].map((side) => (
      <Box
        key={side}
        width={width}
        height={LINE_HEIGHT}
        background="neutral.3"
        borderRadius="base.sm"
      />
    ))}
  </Box>
);

export const EmptyState = () => (
  <Box px="16" style={{ marginTop: Dimensions.get('window').height * 0.05 }}>
    <Box gap="24">
      {[LINE_WIDTH_LONG, LINE_WIDTH_SHORT, LINE_WIDTH_LONG, LINE_WIDTH_SHORT].map((width, row) => (
        <PlaceholderRow key={row} width={width} />
      ))}
    </Box>
    <Box
      position="absolute"
      top="0"
      bottom="0"
      left="0"
      right="0"
      alignItems="center"
      justifyContent="center"
    >
      <SubHeading textAlign="center">{translate('incentives.emptyStateTitle')}</SubHeading>
      <Text variant="body.regular" textAlign="center">
        {translate('incentives.emptyStateDescription')}
      </Text>
    </Box>
  </Box>
);

/** What each month has earned, scheme by scheme, and whether it has been paid. */
export function IncentiveListView({ data }: { data?: MonthlyIncentive[] }) {
  const sections = toSections(data);
  return (
    <CardSectionList<IncentiveListRow, Month>
      scrollEnabled={false}
      sections={sections}
      keyExtractor={({ label, amount }, index) => [index, label, amount].join('-')}
      ListHeaderComponent={<ListHeader title={translate('incentives.listHeader')} />}
      ListEmptyComponent={EmptyState}
      ListFooterComponent={
        sections.length > 0 ? (
          <Text variant="footnote.body" textAlign="center">
            {translate('incentives.listFooter')}
          </Text>
        ) : undefined
      }
      renderSectionHeader={({ section: { label, amount } }) => (
        <Box direction="row" px="8" py="8">
          <SubHeading>{label}</SubHeading>
          <SubHeading grow={1} textAlign="right">
            {amount}
          </SubHeading>
        </Box>
      )}
      renderItem={({ item }) => (
        <ListItem
          title={item.label}
          trailingComponent={<ListItemTitle>{item.amount}</ListItemTitle>}
        >
          <IncentiveListItemStatus item={item} />
        </ListItem>
      )}
    />
  );
}
