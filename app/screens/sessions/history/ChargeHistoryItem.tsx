import { memo } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import {
  ContainedIcon,
  type ContainedIconProps,
} from '#/components/Molecules/ContainedIcon/ContainedIcon';
import {
  DottedPair,
  ListItem,
  ListItemSubtitle,
  ListItemTitle,
} from '#/components/Molecules/ListItem/ListItem';
import { CHARGING_SESSION_TYPE } from '#/config/enumerations';
import { useDemoMode } from '#/demo/useDemoMode';
import { convertMinorUnitsToCurrency, isKnown } from '#/i18n/currency';
import {
  formatCost,
  formatDay,
  formatKWh,
  formatPastDay,
  formatPercent,
  formatPricePerKWh,
} from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { isKeyOf, safeObjectValue } from '#/utils/safeObjectValue';
import { HOME_MODES, ICON_MAPPER } from '../modes';
import type { ChargingSubSession } from '../types';

const AWAY: ContainedIconProps = { name: 'EarthAmericas', set: 'regular', variant: 'purple' };
const AWAY_MODES: string[] = [CHARGING_SESSION_TYPE.UNMANAGED_OTG, CHARGING_SESSION_TYPE.UNKNOWN];

/** Of a mode that this version doesn't know nobody can tell where the car was. */
function describePlace(mode: string) {
  if (isKeyOf(HOME_MODES, mode)) return translate('chargingLocation.home');
  return AWAY_MODES.includes(mode) ? translate('chargingLocation.awayFromHome') : '';
}

/** A session's row in words. Its cost comes in minor units. */
export function describeSession(session: ChargingSubSession, showPercentage = false) {
  const { mode, currency, percentage_added, energy_delivered_watt_hours: wattHours } = session;
  const kWh = isKnown(wattHours) ? wattHours / 1000 : undefined;
  const cost = isKnown(session.cost)
    ? convertMinorUnitsToCurrency(session.cost, currency)
    : undefined;
  return {
    title: kWh && !showPercentage ? formatKWh(kWh) : formatPercent(percentage_added),
    place: describePlace(mode),
    cost: isKnown(cost) ? formatCost(cost, currency) : undefined,
    price: isKnown(cost) && kWh && currency ? formatPricePerKWh(cost / kWh, currency) : undefined,
  };
}

type ChargeHistoryItemProps = {
  data: ChargingSubSession;
  showPercentage?: boolean;
  /** The month above it names the year. */
  isUnderMonth?: boolean;
};

/** Only the icon tells how the car charged; the place of a charge on the road stands in words. */
function ModeIcon({ mode }: Pick<ChargingSubSession, 'mode'>) {
  if (AWAY_MODES.includes(mode)) return <ContainedIcon {...AWAY} />;
  const icon = safeObjectValue(ICON_MAPPER, mode) ?? ICON_MAPPER.UNKNOWN;
  return (
    <ContainedIcon
      {...icon}
      label={isKeyOf(HOME_MODES, mode) ? translate(HOME_MODES[mode]) : undefined}
    />
  );
}

/** One session; a press opens its summary. */
export const ChargeHistoryItem = memo((props: ChargeHistoryItemProps) => {
  const { data, showPercentage, isUnderMonth } = props;
  const navigation = useAppStackNavigation();
  const { isDemoMode } = useDemoMode();
  const zone = useSelector(getUserTimezoneName);
  const { title, place, cost, price } = describeSession(data, showPercentage);
  const write = isUnderMonth ? formatDay : formatPastDay;
  const day = data.end && write(data.end, 'rowDay', zone);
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
      {place ? (
        <DottedPair first={<ListItemSubtitle>{place}</ListItemSubtitle>} second={day} />
      ) : (
        <ListItemSubtitle>{day}</ListItemSubtitle>
      )}
    </ListItem>
  );
});
