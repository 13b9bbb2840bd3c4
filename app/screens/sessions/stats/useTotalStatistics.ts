/*
 * Asks for the totals of the shown span and reads them. useLoadTotalStatistics dispatches the
 * request and useTotalStatistics reads the row from the store; they meet only there, so a
 * component that merely reads starts no request. In the demo nothing is dispatched and
 * getDemoTotalStatistics supplies the figures.
 */
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getDemoTotalStatistics } from '#/demo/statistics';
import { useDemoMode } from '#/demo/useDemoMode';
import { getDateRange } from '#/i18n/dateRanges';
import { moment } from '#/i18n/dates';
import { roundTo } from '#/i18n/formats';
import { getSelectedCarById } from '#/redux/carsById/slice';
import { chargingHistoryTimeSpanSelector } from '#/redux/chargingHistoryByCarId/slice';
import { statisticsByTimeSpanSelector, statisticsRequest } from '#/redux/statistics/slice';
import type { StatisticsRow } from '#/redux/statistics/types';

/** Unknown unless there is something on both sides: what costs nothing has no average. */
const perKWh = (amount?: number, kWh?: number) =>
  amount && kWh ? roundTo(2, amount / kWh) : undefined;

/**
 * Without a row every figure is undefined, which callers can tell from zero. Carbon is averaged
 * over the energy: 1640 g for 10 kWh make 164 g/kWh, and without energy there is no division.
 */
const readRow = (row?: StatisticsRow) => ({
  totalEnergyDeliveredKwh: row?.energy_used_kwh,
  totalCost: row?.cost,
  totalAlternativeCost: row?.alt_cost,
  averageCarbonGramsPerKwh:
    row?.carbon_grams && row.energy_used_kwh ? row.carbon_grams / row.energy_used_kwh : undefined,
});

/** Asks for the figures of the shown span when they are missing; the screen does it for its cards. */
export function useLoadTotalStatistics() {
  const dispatch = useDispatch();
  const { isDemoMode } = useDemoMode();
  const isMissing = !useSelector(statisticsByTimeSpanSelector);
  const carId = useSelector(getSelectedCarById);
  const timeSpan = useSelector(chargingHistoryTimeSpanSelector);

  const load = useCallback(() => {
    // The guard sits in load itself because callers also get this function to ask again.
    if (!carId || isDemoMode) return;
    const { fromDate: start, toDate: end } = getDateRange(timeSpan, moment());
    dispatch(statisticsRequest({ carId, start, end, includeAlternative: true, timeSpan }));
  }, [dispatch, isDemoMode, carId, timeSpan]);
  // Runs again when the car or the span changes, since load is then a new function. A failed
  // request leaves isMissing as it was, so this effect does not repeat it in a loop; another try
  // needs a call of the returned load.
  useEffect(() => {
    if (isMissing) load();
  }, [isMissing, load]);
  return load;
}

/** The figures of the shown span. Money is in major units. */
export function useTotalStatistics() {
  const { isDemoMode } = useDemoMode();
  const row = useSelector(statisticsByTimeSpanSelector);
  const timeSpan = useSelector(chargingHistoryTimeSpanSelector);
  // The alternative cost is split off here because it serves only to work out the savings and is
  // not handed on with the other totals.
  const { totalAlternativeCost, ...totals } = isDemoMode
    ? getDemoTotalStatistics(timeSpan)
    : readRow(row);
  const { totalCost, totalEnergyDeliveredKwh } = totals;
  const totalCostSavings =
    totalAlternativeCost && totalCost ? totalAlternativeCost - totalCost : undefined;
  // An average the row brings along goes before one worked out here. With a cost of 2, an
  // alternative of 3 and 10 kWh, the savings are 1 and their average is 0.1.
  return {
    ...totals,
    totalCostSavings,
    averageCostPerKwh: row?.cost_per_kwh || perKWh(totalCost, totalEnergyDeliveredKwh),
    averageCostSavingsPerKwh: perKWh(totalCostSavings, totalEnergyDeliveredKwh),
    currency: row?.cost_currency,
  };
}
