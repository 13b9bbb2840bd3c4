import { useCallback, useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  type PricingTier,
  SessionTypeConstants,
  type TIME_UNIT,
  timeSpanToInterval,
} from '#/config/enumerations';
import { getDemoStatisticsByIntervalAndSessionType } from '#/demo/statistics';
import { useDemoMode } from '#/demo/useDemoMode';
import { getDateRange } from '#/i18n/dateRanges';
import { moment } from '#/i18n/dates';
import { getSelectedCarById } from '#/redux/carsById/slice';
import { chargingHistoryTimeSpanSelector } from '#/redux/chargingHistoryByCarId/slice';
import { statisticsAtIntervalsSelector, statisticsRequest } from '#/redux/statistics/slice';
import type { StatisticsRow } from '#/redux/statistics/types';

type Energy = { energy_used_kwh?: number };
/** Of one kind of session; in some editions the peak hours are told apart from the others. */
type Usage = Energy & Partial<Record<PricingTier, Energy>>;

/** One column of the chart: what each kind of session has charged from this moment on. */
export type StatisticsByDate = { start: string } & Partial<Record<SessionTypeConstants, Usage>>;

/** Puts each row into the column of its start. Rows of unknown kinds are left out. */
function collect(rows: StatisticsRow[], toUsage: (row: StatisticsRow, old?: Usage) => Usage) {
  const columns = new Map<string, StatisticsByDate>();
  for (const row of rows) {
    const kind = row.session_type !== undefined && SessionTypeConstants[row.session_type];
    if (!kind) continue;
    const start = moment(row.start).toISOString();
    const column = columns.get(start) ?? { start };
    columns.set(start, { ...column, [kind]: toUsage(row, column[kind]) });
  }
  return [...columns.values()].sort((a, b) => a.start.localeCompare(b.start));
}

export const collectStatisticsByDate = (rows: StatisticsRow[]) => collect(rows, (row) => row);

export const collectStatisticsByDateAndTier = (rows: StatisticsRow[]) =>
  collect(rows, (row, old) =>
    row.pricing_tier ? { ...old, [row.pricing_tier]: row } : { ...old },
  );

const getDemoColumns = (span: TIME_UNIT): StatisticsByDate[] =>
  getDemoStatisticsByIntervalAndSessionType(span).map((column) => ({
    ...column,
    start: column.start.toISOString(),
  }));

/** The stored rows of the shown span, and a way to ask for them. */
export function useStatistics(breakdownByPricingTier = false) {
  const dispatch = useDispatch();
  const { isDemoMode } = useDemoMode();
  const rows = useSelector(statisticsAtIntervalsSelector);
  const carId = useSelector(getSelectedCarById);
  const timeSpan = useSelector(chargingHistoryTimeSpanSelector);

  const load = useCallback(() => {
    if (!carId || isDemoMode) return;
    const { fromDate, toDate } = getDateRange(timeSpan, moment());
    dispatch(
      statisticsRequest({
        carId,
        start: fromDate,
        end: toDate,
        interval: timeSpanToInterval[timeSpan],
        breakdownBySessionType: true,
        breakdownByPricingTier,
        timeSpan,
      }),
    );
  }, [dispatch, carId, isDemoMode, timeSpan, breakdownByPricingTier]);
  useEffect(load, [load]);

  const columns = useMemo(() => {
    if (isDemoMode) return getDemoColumns(timeSpan);
    return breakdownByPricingTier
      ? collectStatisticsByDateAndTier(rows)
      : collectStatisticsByDate(rows);
  }, [isDemoMode, timeSpan, rows, breakdownByPricingTier]);
  return { columns, load };
}
