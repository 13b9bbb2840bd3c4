import { memo } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import {
  ContainedIcon,
  type ContainedIconProps,
} from '#/components/Molecules/ContainedIcon/ContainedIcon';
import {
  ListItem,
  ListItemSubtitle,
  ListItemTitle,
} from '#/components/Molecules/ListItem/ListItem';
import { useDemoMode } from '#/demo/useDemoMode';
import { isKnown } from '#/i18n/currency';
import { formatCost, formatDay, formatKWh, formatPercent, formatPricePerKWh } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { safeObjectValue } from '#/utils/safeObjectValue';
import type { ChargingSubSession } from '../types';

export const MODE_ICONS: Record<string, ContainedIconProps> = {
  SMART: { name: 'Seedling', set: 'solid', variant: 'green' },
  BOOST: { name: 'Bolt', set: 'solid', variant: 'orange' },
  UNMANAGED_HOME: { name: 'Plug', set: 'solid', variant: 'blue' },
};
const AWAY: ContainedIconProps = { name: 'EarthAmericas', set: 'regular', variant: 'purple' };

/** A session's row in words. Its cost comes in minor units. */
export function describeSession(
  session: ChargingSubSession,
  showPercentage = false,
  zone?: string | null,
) {
  const { mode, end, currency, percentage_added, energy_delivered_watt_hours: wattHours } = session;
  const kWh = isKnown(wattHours) ? wattHours / 1000 : undefined;
  const cost = isKnown(session.cost) ? session.cost / 100 : undefined;
  const isHome = safeObjectValue(MODE_ICONS, mode) !== undefined;
  const place = translate(isHome ? 'chargingLocation.home' : 'chargingLocation.awayFromHome');
  return {
    title: kWh && !showPercentage ? formatKWh(kWh) : formatPercent(percentage_added),
    place: `${place} •`,
    date: formatDay(end, 'rowDay', zone),
    cost: isKnown(cost) ? formatCost(cost, currency) : undefined,
    price: isKnown(cost) && kWh ? formatPricePerKWh(cost / kWh, currency) : undefined,
  };
}

type ChargeHistoryItemProps = { data: ChargingSubSession; showPercentage?: boolean };

/** One session; a press opens its summary. */
export const ChargeHistoryItem = memo(({ data, showPercentage }: ChargeHistoryItemProps) => {
  const navigation = useAppStackNavigation();
  const { isDemoMode } = useDemoMode();
  const zone = useSelector(getUserTimezoneName);
  const { title, place, date, cost, price } = describeSession(data, showPercentage, zone);
  const openSummary = () =>
    navigation.navigate(AppStackRouteNames.ChargeSessionSummary, {
      sessionId: data.id,
      end: data.end,
    });
  return (
    <ListItem
      title={title}
      leadingComponent={<ContainedIcon {...(safeObjectValue(MODE_ICONS, data.mode) ?? AWAY)} />}
      trailingComponent={
        cost && (
          <Box alignItems="flex-end">
            <ListItemTitle textAlign="right">{cost}</ListItemTitle>
            {price && <Text variant="footnote.body">{price}</Text>}
          </Box>
        )
      }
      onPress={isDemoMode ? undefined : openSummary}
    >
      {/* On a narrow phone the date goes to the next line as a whole. */}
      <Box direction="row" wrap="wrap" style={{ columnGap: 4 }}>
        <ListItemSubtitle>{place}</ListItemSubtitle>
        <ListItemSubtitle shrink={1}>{date}</ListItemSubtitle>
      </Box>
    </ListItem>
  );
});
