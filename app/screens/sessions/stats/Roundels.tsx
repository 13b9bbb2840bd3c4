import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { PlaceholderCard } from '#/components/Molecules/PlaceholderCard/PlaceholderCard';
import { StatsCard } from '#/components/Molecules/StatsCard/StatsCard';
import { APP_CONFIG } from '#/config/appConfig';
import { CARBON_INTENSITY } from '#/config/enumerations';
import { useDemoMode } from '#/demo/useDemoMode';
import { UNKNOWN } from '#/i18n/currency';
import { convertWeightUnits, formatCo2, formatCost, formatPricePerKWh } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { measurementSystemSelector } from '#/redux/device/slice';
import { useGetUserTariffInfo } from '#/screens/energy/queries';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { tariffStore } from '#/utils/stores/tariffStore';
import type { Figures } from './figures';

type RoundelsProps = {
  /** Missing while they load. */
  figures?: Figures;
};

export const formatCarbonImpact = (gramsPerKWh?: number, system?: string) =>
  system === 'metric'
    ? formatCo2(gramsPerKWh, 'g_co2')
    : formatCo2(convertWeightUnits(gramsPerKWh, 'g', 'oz'), 'oz_co2');

/** The editions of utilities tell what has come back on the bill, the others what was saved. */
function describeSavings({ totals, summary }: Figures) {
  return APP_CONFIG.SHOW_BILL_CREDITS_IN_STATS
    ? {
        body: formatCost(summary?.total_bill_credits, summary?.total_vary_tariff_currency),
        caption: translate('statsScreen.rebateRoundelSubtitle'),
      }
    : {
        body: formatCost(totals.saved, totals.currency),
        caption: translate('statsScreen.averageSavings', {
          cost: formatPricePerKWh(totals.savedPerKWh, totals.currency),
        }),
      };
}

function MoneyCards({ figures, hasSavings }: RoundelsProps & { hasSavings: boolean }) {
  const totals = figures?.totals;
  return (
    <Box direction="row" gap="12">
      <StatsCard
        variant="small"
        title={translate('statsScreen.summaryItemCost')}
        body={formatCost(totals?.cost, totals?.currency)}
        caption={translate('statsScreen.averageCost', {
          cost: formatPricePerKWh(totals?.costPerKWh, totals?.currency),
        })}
        loading={!figures}
      />
      {hasSavings && (
        <StatsCard
          variant="small"
          title={translate('statsScreen.summaryItemSavings')}
          illustration="Savings"
          loading={!figures}
          {...(figures && describeSavings(figures))}
        />
      )}
    </Box>
  );
}

/** Without a tariff there are neither costs nor savings. */
function NoTariffCard() {
  const navigation = useAppStackNavigation();
  const setUp = () => {
    tariffStore.getState().setTariffRequestOrigin(AppStackRouteNames.Stats);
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

/** How clean the energy was. */
function CarbonCard({ figures }: RoundelsProps) {
  const system = useSelector(measurementSystemSelector);
  const index = figures?.summary?.ci_index;
  const known = safeObjectValue(CARBON_INTENSITY, index ?? '');
  const level = typeof known === 'string' ? CARBON_INTENSITY[known] : known;
  return (
    <StatsCard
      title={translate('statsScreen.summaryItemCarbon')}
      body={level === undefined ? UNKNOWN : translate(CARBON_INTENSITY[level])}
      caption={formatCarbonImpact(figures?.totals.carbonPerKWh, system)}
      impactLevel={level}
      loading={!figures}
    />
  );
}

/** What the span has cost, saved and meant for the climate. */
export function Roundels({ figures }: RoundelsProps) {
  const { isDemoMode } = useDemoMode();
  const { hasTariff, tariff, isLoading } = useGetUserTariffInfo(!isDemoMode);
  const isTariffKnown = isDemoMode || (hasTariff !== undefined && !isLoading);
  return (
    <Box gap="12">
      {hasTariff === false && !isDemoMode ? (
        <NoTariffCard />
      ) : (
        <MoneyCards
          figures={isTariffKnown ? figures : undefined}
          hasSavings={tariff?.type !== 'FLAT_RATE'}
        />
      )}
      {!APP_CONFIG.HIDE_GREEN && <CarbonCard figures={figures} />}
    </Box>
  );
}
