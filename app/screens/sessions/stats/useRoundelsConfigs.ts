/*
 * Prepares what the summary cards say beside the totals: the carbon level, the savings and the
 * type of tariff. useRoundelsConfigs takes the summary from the demo or from the store and falls
 * back to defaults where it is missing. The exported formatters are plain functions that turn an
 * average cost or a carbon figure into text.
 */
import { useSelector } from 'react-redux';
import { APP_CONFIG } from '#/config/appConfig';
import { CARBON_INTENSITY, type TIME_UNIT } from '#/config/enumerations';
import { getDemoRoundelsData } from '#/demo/statistics';
import { useDemoMode } from '#/demo/useDemoMode';
import { formatCurrency, getCurrency } from '#/i18n/currency';
import {
  convertNumberToLocalisedString,
  convertWeightUnits,
  formatCo2,
  roundTo,
} from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { type RoundelSummary, roundelsByCarIdSelector } from '#/redux/roundelsByCarId/slice';
import { useGetUserTariffInfo } from '#/screens/energy/queries';

/** "8.76 p/kWh", from an amount in major units. */
export function formatAverageCost(amount?: number, code?: string) {
  const currency = getCurrency(code);
  const unit = translate('unit.KWH');
  if (APP_CONFIG.SHOW_ALL_COST_IN_MAJOR_CURRENCY_UNIT) {
    return `${formatCurrency(amount ?? 0, currency.code)}/${unit}`;
  }
  // An amount of 0.0876 becomes 8.76 in minor units. Rounding comes after the multiplication, as
  // two decimals of the major unit would leave only 9. A missing amount reads as zero.
  const minor = convertNumberToLocalisedString(roundTo(2, (amount || 0) * 100), 2);
  return `${minor} ${currency.symbolMinor}/${unit}`;
}

/**
 * Only 'metric' gives grams; any other system, also an unknown one, gives ounces. The default
 * replaces undefined, but not null.
 */
export const formatCarbonImpact = (gramsPerKwh = 0, system?: string) =>
  system === 'metric'
    ? formatCo2(gramsPerKwh, 'g_co2')
    : formatCo2(convertWeightUnits(gramsPerKwh, 'g', 'oz'), 'oz_co2');

/**
 * A missing level counts as Low. The fallback uses ?? so that a level of 0 is kept as it is.
 */
const getLevelName = (level?: number) =>
  CARBON_INTENSITY[(level ?? CARBON_INTENSITY.Low) as 0 | 1 | 2 | 3 | 4];

/** What the cards show besides the totals. */
export function useRoundelsConfigs(timeSpan: TIME_UNIT) {
  const { isDemoMode } = useDemoMode();
  const stored = useSelector(roundelsByCarIdSelector);
  const summary: Partial<RoundelSummary> | undefined = isDemoMode
    ? getDemoRoundelsData(timeSpan)
    : stored;
  const { hasTariff, tariff } = useGetUserTariffInfo(!isDemoMode);
  const saved = APP_CONFIG.SHOW_BILL_CREDITS_IN_STATS
    ? summary?.total_bill_credits
    : summary?.savings;
  return {
    /** Undefined until the profile tells. */
    hasTariff,
    tariffType: tariff?.type,
    carbonTitle: translate(getLevelName(summary?.ci_index)),
    carbonIntensityIndex: summary?.ci_index,
    savingsTitle: formatCurrency(saved ?? 0, getCurrency(summary?.total_vary_tariff_currency).code),
  };
}
