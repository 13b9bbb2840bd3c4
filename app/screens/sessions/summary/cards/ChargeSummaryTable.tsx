import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { convertCurrencyToMinorUnits, formatMinorUnits } from '#/i18n/currency';
import { translate } from '#/i18n/translator';
import type { SessionUsageSummary } from '../../types';
import { showExplanation } from './BaseSessionSummaryModal';
import { formatAmount, formatKWhOf } from './ChargePriceOverview';
import { EffectiveCostModal } from './modals';
import { SummaryRow } from './SummaryRow';

/** "25p/kWh", or "14.0p/kWh" where it is no whole number. */
export const formatRate = (rate: number, currency?: string | null) =>
  `${formatMinorUnits(convertCurrencyToMinorUnits(rate, currency ?? undefined), currency)}/kWh`;

type Row = [name: string, value: string];

/** The last row of a session with energy from the roof is its effective cost. */
export function getChargeSummaryRows(summary: SessionUsageSummary): Row[] {
  const { kWh_cost: rate, kWh_cost_currency: currency, total_cost: cost } = summary;
  const { grid_energy_delivered: grid, solar_energy_delivered: solar } = summary;
  const total = formatKWhOf(summary.total_energy_delivered);
  const unknown = translate('chargeSessionSummary.chargeSummaryTable.unknown');
  const totalCost = cost ? formatAmount(cost, summary.total_cost_currency) : unknown;
  if (solar && grid) {
    return [
      ...(rate ? [['averageRate', formatRate(rate, currency)] as Row] : []),
      ['gridDelivered', formatKWhOf(grid)],
      ['solarDelivered', formatKWhOf(solar)],
      ['totalEnergyDelivered', total],
      ['effectiveCost', totalCost],
    ];
  }
  if (solar) {
    return [
      ['rate', formatRate(0, currency)],
      ['solarOnlyDelivered', formatKWhOf(solar)],
      ['effectiveCost', totalCost],
    ];
  }
  return [
    ...(rate ? [['rate', formatRate(rate, currency)] as Row] : []),
    ['energyDelivered', total],
    ['totalCost', rate ? totalCost : unknown],
  ];
}

/** The session in figures. */
export const ChargeSummaryTable = ({ summary }: { summary: SessionUsageSummary }) => (
  <Box>
    <ListHeader title={translate('chargeSessionSummary.chargeSummaryTable.title')} />
    <CardList mb="0" showDivider>
      {getChargeSummaryRows(summary).map(([name, value]) => {
        const title = translate(`chargeSessionSummary.chargeSummaryTable.${name}`);
        if (name !== 'effectiveCost') return <SummaryRow key={name} title={title} value={value} />;
        return (
          <TouchableOpacity
            key={name}
            accessibilityRole="button"
            onPress={() => showExplanation(<EffectiveCostModal />)}
            testID="effective-cost-button"
          >
            <SummaryRow
              title={title}
              value={value}
              note={translate('chargeSessionSummary.chargeSummaryTable.learnMore')}
            />
          </TouchableOpacity>
        );
      })}
    </CardList>
  </Box>
);
