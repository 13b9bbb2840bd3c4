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
import { CHARGING_SESSION_TYPE } from '#/config/enumerations';
import { useDemoMode } from '#/demo/useDemoMode';
import { isKnown } from '#/i18n/currency';
import { formatCost, formatDay, formatKWh, formatPercent, formatPricePerKWh } from '#/i18n/formats';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { isKeyOf, safeObjectValue } from '#/utils/safeObjectValue';
import type { ChargingSubSession } from '../types';

type Mode = { icon: ContainedIconProps; title: TranslationKey };

const PLUG: ContainedIconProps = { name: 'Plug', set: 'solid', variant: 'blue' };

/** How the car charged at home. */
export const HOME_MODES: Record<string, Mode> = {
  SMART: {
    icon: { name: 'Seedling', set: 'solid', variant: 'green' },
    title: 'chargeHistory.modal.smart',
  },
  BOOST: {
    icon: { name: 'Bolt', set: 'solid', variant: 'orange' },
    title: 'chargeHistory.modal.boost',
  },
  UNMANAGED_HOME: {
    icon: PLUG,
    title: 'chargeHistory.modal.standard',
  },
};
const AWAY: ContainedIconProps = { name: 'EarthAmericas', set: 'regular', variant: 'purple' };
const AWAY_MODES: string[] = [CHARGING_SESSION_TYPE.UNMANAGED_OTG, CHARGING_SESSION_TYPE.UNKNOWN];

/** Of a mode that this version doesn't know nobody can tell where the car was. */
function describePlace(mode: string) {
  if (isKeyOf(HOME_MODES, mode)) return `${translate('chargingLocation.home')} •`;
  return AWAY_MODES.includes(mode) ? `${translate('chargingLocation.awayFromHome')} •` : '';
}

/** A session's row in words. Its cost comes in minor units. */
export function describeSession(
  session: ChargingSubSession,
  showPercentage = false,
  zone?: string | null,
) {
  const { mode, end, currency, percentage_added, energy_delivered_watt_hours: wattHours } = session;
  const kWh = isKnown(wattHours) ? wattHours / 1000 : undefined;
  const cost = isKnown(session.cost) ? session.cost / 100 : undefined;
  return {
    title: kWh && !showPercentage ? formatKWh(kWh) : formatPercent(percentage_added),
    place: describePlace(mode),
    date: formatDay(end, 'rowDay', zone),
    cost: isKnown(cost) ? formatCost(cost, currency) : undefined,
    price: isKnown(cost) && kWh ? formatPricePerKWh(cost / kWh, currency) : undefined,
  };
}

type ChargeHistoryItemProps = { data: ChargingSubSession; showPercentage?: boolean };

/** Only the icon tells how the car charged; the place of a charge on the road stands in words. */
function ModeIcon({ mode }: Pick<ChargingSubSession, 'mode'>) {
  const known = safeObjectValue(HOME_MODES, mode);
  if (!known) return <ContainedIcon {...(AWAY_MODES.includes(mode) ? AWAY : PLUG)} />;
  return <ContainedIcon {...known.icon} label={translate(known.title)} />;
}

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
      leadingComponent={<ModeIcon mode={data.mode} />}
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
        {place !== '' && <ListItemSubtitle>{place}</ListItemSubtitle>}
        <ListItemSubtitle shrink={1}>{date}</ListItemSubtitle>
      </Box>
    </ListItem>
  );
});
