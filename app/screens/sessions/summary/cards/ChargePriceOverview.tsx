/*
 * Heads the summary with one large figure, the kind of charging below it and an icon beside it.
 * The figure comes from the usage summary, while the icon and the title come from
 * getPriceOverviewConfigs, which reduces the location and the session type to a single mode and
 * looks up both by it.
 */
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { ContainedIcon } from '#/components/Molecules/ContainedIcon/ContainedIcon';
import type { CHARGING_SESSION_TYPE } from '#/config/enumerations';
import { isKnown } from '#/i18n/currency';
import { formatAmount, formatKWh } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { ICON_MAPPER } from '../../modes';
import type { SessionUsageSummary } from '../../types';

type ConfigOptions = { locationType: string | null; sessionType: CHARGING_SESSION_TYPE };

/** Away from home it doesn't matter how the car was charged. */
export function getPriceOverviewConfigs({ locationType, sessionType }: ConfigOptions) {
  // A type without an entry in ICON_MAPPER becomes "UNKNOWN", so the icon and the title still have
  // a mode to go by.
  const atHome = safeObjectValue(ICON_MAPPER, sessionType) ? sessionType : 'UNKNOWN';
  // Anything but "home", null included, counts as away: a "SMART" session there is shown as
  // "UNMANAGED_OTG".
  const mode = locationType === 'home' ? atHome : 'UNMANAGED_OTG';
  return {
    icon: ICON_MAPPER[mode],
    title: translate(`chargeSessionSummary.chargePriceOverview.type.${mode}`),
  };
}

type ChargePriceOverviewProps = ConfigOptions & { summary: SessionUsageSummary };

/** What the session cost, or what it charged where the cost isn't known. */
export function ChargePriceOverview({ summary, ...options }: ChargePriceOverviewProps) {
  // The currency belongs to the cost and plays no part when the energy is shown instead.
  const { total_cost: cost, total_cost_currency: currency } = summary;
  const { icon, title } = getPriceOverviewConfigs(options);
  return (
    <Box direction="row" alignItems="center" justifyContent="space-between" gap="16">
      <Box shrink={1}>
        <Text variant="title.lg" numberOfLines={1} adjustsFontSizeToFit testID="session-headline">
          {isKnown(cost) ? formatAmount(cost, currency) : formatKWh(summary.total_energy_delivered)}
        </Text>
        <Text variant="subHeading.regular">{title}</Text>
      </Box>
      <ContainedIcon {...icon} size="md" />
    </Box>
  );
}
