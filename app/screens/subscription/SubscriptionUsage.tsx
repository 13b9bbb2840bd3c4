import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { HorizontalGradientCircularProgress } from '#/components/legacy/Atoms/HorizontalGradientCircularProgress/HorizontalGradientCircularProgress';
import { formatKWh } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import type { SubscriptionTier, SubscriptionUsageRecord } from '#/redux/subscriptions/types';
import { getAllowance, getUsagePeriodTextFrom } from './plans';

const RING = {
  size: 200,
  width: 25,
  backingCircleProps: { color: '#CBCCC466', opacity: 0.4 },
  gradients: {
    x1: 0,
    x2: 0.826,
    offset0Stop: { color: '#4597CB', opacity: 1 },
    offset1Stop: { color: '#00148C', opacity: 1 },
  },
};

type RoundelProps = { progress: number; remainingKWH: number };

/** The ring fills as the energy is used. */
export const SubscriptionUsageRoundel = ({ progress, remainingKWH }: RoundelProps) => (
  <Box alignItems="center" justifyContent="center">
    <HorizontalGradientCircularProgress {...RING} progress={progress} />
    <Box position="absolute" alignItems="center">
      <Text variant="title.md">{formatKWh(remainingKWH)}</Text>
      <Text variant="footnote.body" color="neutral.11">
        {translate('planTab.remaining')}
      </Text>
    </Box>
  </Box>
);

type UsageProps = { isActive: boolean; tier: SubscriptionTier; usage?: SubscriptionUsageRecord };

function getBody({ isActive, tier, usage }: UsageProps) {
  const total = tier.energy_allowance_kwh;
  const used = usage?.energy_allowance_used_kwh ?? 0;
  if (!isActive) return translate('planTab.pendingBody');
  if (getAllowance(total, used).isUsedUp) return translate('planTab.usageEmptyBody');
  return translate('planTab.usageBody', {
    period: getUsagePeriodTextFrom(tier.price_period),
    total: formatKWh(total),
    used: formatKWh(used),
  });
}

/** How much of the plan's energy is used and left in the current period. */
export function SubscriptionUsage(props: UsageProps) {
  const { tier, usage } = props;
  const { progress, remaining } = getAllowance(
    tier.energy_allowance_kwh,
    usage?.energy_allowance_used_kwh ?? 0,
  );
  return (
    <Box gap="16" alignItems="center">
      <Text variant="title.xs" accessibilityRole="header">
        {usage?.period
          ? translate('planTab.usageTitleWithPeriod', { period: usage.period })
          : translate('planTab.usageTitle')}
      </Text>
      <SubscriptionUsageRoundel progress={progress} remainingKWH={remaining} />
      <Text variant="body.regular" color="neutral.11" textAlign="center">
        {getBody(props)}
      </Text>
    </Box>
  );
}
