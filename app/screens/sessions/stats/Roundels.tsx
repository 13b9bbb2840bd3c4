import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { PlaceholderCard } from '#/components/Molecules/PlaceholderCard/PlaceholderCard';
import { StatsCard } from '#/components/Molecules/StatsCard/StatsCard';
import { APP_CONFIG } from '#/config/appConfig';
import type { TIME_UNIT } from '#/config/enumerations';
import { useDemoMode } from '#/demo/useDemoMode';
import { formatCurrency, getCurrency } from '#/i18n/currency';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { measurementSystemSelector } from '#/redux/device/slice';
import { tariffStore } from '#/utils/stores/tariffStore';
import { formatAverageCost, formatCarbonImpact, useRoundelsConfigs } from './useRoundelsConfigs';
import { useTotalStatistics } from './useTotalStatistics';

type RoundelsProps = { timeSpan: TIME_UNIT; loading: boolean };

function MoneyCards({ timeSpan, loading }: RoundelsProps) {
  const { tariffType, savingsTitle } = useRoundelsConfigs(timeSpan);
  const totals = useTotalStatistics();
  const format = (amount = 0) => formatCurrency(amount, getCurrency(totals.currency).code);
  const savings = APP_CONFIG.SHOW_BILL_CREDITS_IN_STATS
    ? { body: savingsTitle, caption: translate('statsScreen.rebateRoundelSubtitle') }
    : {
        body: format(totals.totalCostSavings),
        caption: translate('statsScreen.averageSavings', {
          cost: formatAverageCost(totals.averageCostSavingsPerKwh, totals.currency),
        }),
      };
  return (
    <Box direction="row" gap="12">
      <StatsCard
        variant="small"
        title={translate('statsScreen.summaryItemCost')}
        body={format(totals.totalCost)}
        caption={translate('statsScreen.averageCost', {
          cost: formatAverageCost(totals.averageCostPerKwh, totals.currency),
        })}
        loading={loading}
      />
      {tariffType !== 'FLAT_RATE' && (
        <StatsCard
          variant="small"
          title={translate('statsScreen.summaryItemSavings')}
          illustration="Savings"
          loading={loading}
          {...savings}
        />
      )}
    </Box>
  );
}

/** Without a tariff there are neither costs nor savings. */
function NoTariffCard() {
  const navigation = useAppStackNavigation();
  const setUp = () => {
    tariffStore.getState().setCustomTariffDoneRoute(AppStackRouteNames.Stats);
    navigation.navigate(AppStackRouteNames.SetupTariffIntro);
  };
  return (
    <PlaceholderCard
      title={translate('statsScreen.nullTariffTitle')}
      body={translate('statsScreen.nullTariffDescription')}
      ctaLabel={translate('statsScreen.tariffSetupLink')}
      onPressCTA={setUp}
    />
  );
}

/** What the span has cost, saved and meant for the climate. */
export function Roundels({ timeSpan, loading }: RoundelsProps) {
  const { isDemoMode } = useDemoMode();
  const { hasTariff, carbonTitle, carbonIntensityIndex } = useRoundelsConfigs(timeSpan);
  const { averageCarbonGramsPerKwh } = useTotalStatistics();
  const system = useSelector(measurementSystemSelector);
  const isTariffKnown = isDemoMode || hasTariff !== undefined;
  return (
    <Box gap="12">
      {hasTariff === false && !isDemoMode ? (
        <NoTariffCard />
      ) : (
        <MoneyCards timeSpan={timeSpan} loading={loading || !isTariffKnown} />
      )}
      {!APP_CONFIG.FF_ZERO_CARBON && APP_CONFIG.FF_CARBON_INTENSITY && (
        <StatsCard
          title={translate('statsScreen.summaryItemCarbon')}
          body={carbonTitle}
          caption={formatCarbonImpact(averageCarbonGramsPerKwh, system)}
          impactLevel={carbonIntensityIndex}
          loading={loading}
        />
      )}
    </Box>
  );
}
