import { useSelector } from 'react-redux';
import { useDemoMode } from '#/demo/useDemoMode';
import { carsByIdSelector } from '#/redux/carsById/slice';
import { chargingHistoryTimeSpanSelector } from '#/redux/chargingHistoryByCarId/slice';
import {
  roundelsByCarIdFetchingSelector,
  roundelsByCarIdSelector,
} from '#/redux/roundelsByCarId/slice';
import { totalsProgressSelector } from '#/redux/statistics/slice';
import { useLoadTotalStatistics, useTotalStatistics } from './useTotalStatistics';

/** Whether the summary has anything to show, also when the totals have nothing. */
export function useStatsSummaryDataAvailable() {
  const summary = useSelector(roundelsByCarIdSelector);
  return Boolean(
    summary && Math.max(summary.total_co2, summary.total_vary_tariff, summary.savings) > 0,
  );
}

/** How the statistics of the shown car and span stand. */
export function useStatsHistory() {
  const { isDemoMode } = useDemoMode();
  const { cars, error, fetching, selectedCarById: carId } = useSelector(carsByIdSelector);
  const timeSpan = useSelector(chargingHistoryTimeSpanSelector);
  const totals = useSelector(totalsProgressSelector);
  const isLoadingSummary = useSelector(roundelsByCarIdFetchingSelector);
  const loadTotals = useLoadTotalStatistics();
  const { totalEnergyDeliveredKwh } = useTotalStatistics();
  const hasSummary = useStatsSummaryDataAvailable();

  const carProgress = cars ? 'loaded' : error && !fetching ? 'failed' : 'loading';
  /** Without a car there are no totals to wait for. */
  const progress = isDemoMode ? 'loaded' : carId ? totals : carProgress;
  return {
    carId,
    timeSpan,
    isDemoMode,
    fetchingSummaryData: !isDemoMode && (isLoadingSummary || progress === 'loading'),
    hasFailed: progress === 'failed',
    placeholderVisible:
      !isDemoMode && progress === 'loaded' && !totalEnergyDeliveredKwh && !hasSummary,
    // A span without any row is one without any charge.
    totalEnergyDeliveredKwh: totalEnergyDeliveredKwh ?? (progress === 'loaded' ? 0 : undefined),
    loadTotals,
  };
}
