import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { formatAmount, formatKWh } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import type { SubscriptionTier } from '#/redux/subscriptions/types';
import { BRAND_COLOUR } from '#/theme/brandColour';
import {
  displayableBarPricePeriodFrom,
  formatDateAsMonthDay,
  getCompetitiveSupplyPrice,
  getTierPrice,
} from './plans';

const SMALL = 0.61;

type TierProps = { subscription: SubscriptionTier };

const Figure = ({ children }: { children: string }) => (
  <Text variant="body.semibold">{children}</Text>
);

/** "$20 for 250 kWh per month". */
export function SubscriptionPlanBarActiveTierContent({ subscription }: TierProps) {
  const { energy_allowance_kwh: allowance, price_period } = subscription;
  const period = displayableBarPricePeriodFrom(price_period);
  const price = getTierPrice(subscription, formatAmount);
  const supply = getCompetitiveSupplyPrice(subscription);
  return (
    <>
      <Text variant="footnote.body" numberOfLines={2}>
        {price && <Figure>{price}</Figure>}
        {price && allowance ? ` ${translate('subscription.barAnd')} ` : null}
        {allowance ? <Figure>{formatKWh(allowance)}</Figure> : null}
        {` ${period}`}
      </Text>
      {supply && (
        <Text variant="footnote.body">
          {translate('subscription.barCompetitiveSupplier', { price: supply, period })}
        </Text>
      )}
    </>
  );
}

type PendingProps = { startDate?: string | null };

export const SubscriptionPlanBarPendingTierContent = ({ startDate }: PendingProps) => (
  <Text variant="footnote.title">
    {startDate
      ? translate('subscription.beginsOn', { startDate: formatDateAsMonthDay(startDate) })
      : translate('planTab.pendingBody')}
  </Text>
);

type BarProps = TierProps &
  PendingProps & {
    /** It is the plan of the current period. */
    active: boolean;
    onPress?: () => void;
    small?: boolean;
  };

/** The user's plan in a bar, which leads to the choice of another. */
export const SubscriptionPlanBar = ({
  subscription,
  active,
  startDate,
  onPress,
  small,
}: BarProps) => (
  <OptionalButton
    control={TouchableOpacity}
    onPress={onPress}
    style={small && { transform: [{ scale: SMALL }] }}
    testID={active || onPress ? 'bar-subscription-plan' : 'bar-next-plan'}
  >
    <Box
      direction="row"
      alignItems="center"
      gap="12"
      p="16"
      background="cards.default.active.fill"
      borderRadius="cards.default"
    >
      <Icon set="solid" name="SubscriptionDollar" size="md" fill={BRAND_COLOUR} />
      <Box flex={1} gap="4">
        <Text variant="body.semibold">{subscription.title}</Text>
        {active ? (
          <SubscriptionPlanBarActiveTierContent subscription={subscription} />
        ) : (
          <SubscriptionPlanBarPendingTierContent startDate={startDate} />
        )}
      </Box>
      {onPress && (
        <Text variant="body.semibold" color="text.link.fill">
          {translate('subscription.barChange')}
        </Text>
      )}
    </Box>
  </OptionalButton>
);
