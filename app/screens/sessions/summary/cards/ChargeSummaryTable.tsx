/*
 * Lists the energy, rate and cost of a session, with rows that depend on where the energy came
 * from. getChargeSummaryRows picks the rows and writes their values as pairs of name and string;
 * the table translates the names and draws them in the order given. The effective cost is the row
 * that can be pressed, and it opens an explanation.
 */
import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { isKnown } from '#/i18n/currency';
import { formatAmount, formatKWh, formatPricePerKWh } from '#/i18n/formats';
import { type KeyBelow, translate } from '#/i18n/translator';
import type { SessionUsageSummary } from '../../types';
import { showExplanation } from './BaseSessionSummaryModal';
import { EffectiveCostModal } from './modals';
import { SummaryRow } from './SummaryRow';

/**
 * The name serves as translation key, as React key and as the mark of the row that can be pressed.
 */
type Row = [name: KeyBelow<'chargeSessionSummary.chargeSummaryTable'>, value: string];

/** The last row of a session with energy from the roof is its effective cost. */
export function getChargeSummaryRows(summary: SessionUsageSummary): Row[] {
  const { kWh_cost: rate, kWh_cost_currency: currency, total_cost: cost } = summary;
  const { grid_energy_delivered: grid, solar_energy_delivered: solar } = summary;
  // Used in two of the three cases: with sun alone the solar row already tells the energy.
  const total = formatKWh(summary.total_energy_delivered);
  const totalCost = isKnown(cost)
    ? formatAmount(cost, summary.total_cost_currency)
    : translate('chargeSessionSummary.chargeSummaryTable.unknown');
  // Returns a list of one row or none, so spreading it drops the row when the price or its
  // currency is missing. Called without a price it takes kWh_cost.
  const getRate = (name: 'rate' | 'averageRate', price = rate): Row[] =>
    isKnown(price) && currency ? [[name, formatPricePerKWh(price, currency)]] : [];
  // Zero and null both count as no energy from that source. With 4 kWh of sun and 6 kWh from the
  // grid, both get a row, followed by the total.
  if (solar && grid) {
    return [
      ...getRate('averageRate'),
      ['gridDelivered', formatKWh(grid)],
      ['solarDelivered', formatKWh(solar)],
      ['totalEnergyDelivered', total],
      ['effectiveCost', totalCost],
    ];
  }
  // The grid gave nothing here, so the rate is written as 0 whatever kWh_cost says. It still needs
  // the currency to appear at all.
  if (solar) {
    return [
      ...getRate('rate', 0),
      ['solarOnlyDelivered', formatKWh(solar)],
      ['effectiveCost', totalCost],
    ];
  }
  // No sun, or none reported: the grid figure isn't looked at, and the total stands for all the
  // energy.
  return [...getRate('rate'), ['energyDelivered', total], ['totalCost', totalCost]];
}

/** The session in figures. */
export const ChargeSummaryTable = ({ summary }: { summary: SessionUsageSummary }) => (
  <Box>
    <ListHeader title={translate('chargeSessionSummary.chargeSummaryTable.title')} />
    <CardList mb="0" showDivider>
      {getChargeSummaryRows(summary).map(([name, value]) => {
        const title = translate(`chargeSessionSummary.chargeSummaryTable.${name}`);
        // The names within one result differ, so they can be keys. Rows other than the effective
        // cost stay plain and take no touches.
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
