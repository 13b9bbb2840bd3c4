import { APP_CONFIG } from '#/config/appConfig';
import { type PricingTier, SessionTypeConstants, type TIME_UNIT } from '#/config/enumerations';
import {
  getDemoRoundelsData,
  getDemoStatisticsByIntervalAndSessionType,
  getDemoTotalStatistics,
} from '#/demo/statistics';
import { isKnown } from '#/i18n/currency';
import { moment } from '#/i18n/dates';
import type { RoundelSummary, StatisticsRow } from '../types';

type Energy = { energy_used_kwh?: number | null };
/** Of one kind of session; in some editions the peak hours are told apart from the others. */
type Usage = Energy & Partial<Record<PricingTier, Energy>>;

/** One column of the chart: what each kind of session has charged from this moment on. */
export type StatisticsByDate = { start: string } & Partial<Record<SessionTypeConstants, Usage>>;

/** Puts each row into the column of its start. Rows of unknown kinds are left out. */
function collect(rows: StatisticsRow[], toUsage: (row: StatisticsRow, old?: Usage) => Usage) {
  const columns = new Map<string, StatisticsByDate>();
  for (const row of rows) {
    const kind = row.session_type !== undefined && SessionTypeConstants[row.session_type];
    if (!kind || !row.start) continue;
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

const perKWh = (amount?: number | null, kWh?: number | null) =>
  isKnown(amount) && kWh ? amount / kWh : undefined;

type Sums = { energy?: number | null; cost?: number | null; plainCost?: number | null };

/** What follows from the sums of a span. Nothing is known of what has an unknown part. */
function getTotals({ energy, cost, plainCost }: Sums) {
  const saved = isKnown(cost) && isKnown(plainCost) ? plainCost - cost : undefined;
  return {
    energy,
    cost,
    saved,
    costPerKWh: perKWh(cost, energy),
    savedPerKWh: perKWh(saved, energy),
  };
}

/** Of a span without any row there was no charge. */
const NOTHING: Partial<StatisticsRow> = { energy_used_kwh: 0 };

/** The figures of a span, as the server has them. Money is in major units. */
export function readTotals([row = NOTHING]: Partial<StatisticsRow>[]) {
  const { energy_used_kwh: energy, alt_cost: plainCost } = row;
  // Energy is never free at its plain price: nobody knew what it cost, as before the first tariff.
  const isUnpriced = Boolean(energy) && plainCost === 0;
  const totals = getTotals(isUnpriced ? { energy } : { energy, cost: row.cost, plainCost });
  return {
    ...totals,
    costPerKWh: row.cost_per_kwh || totals.costPerKWh,
    carbonPerKWh: perKWh(row.carbon_grams, energy),
    currency: row.cost_currency,
  };
}

/** What the statistics show of a car and a span. */
export type Figures = {
  totals: ReturnType<typeof readTotals>;
  columns: StatisticsByDate[];
  /** Missing when it couldn't be loaded: the sums tell more than it does. */
  summary?: Partial<RoundelSummary>;
};

export function getDemoFigures(span: TIME_UNIT): Figures {
  const sums = getDemoTotalStatistics(span);
  return {
    totals: {
      ...getTotals({
        energy: sums.totalEnergyDeliveredKwh,
        cost: sums.totalCost,
        plainCost: sums.totalAlternativeCost,
      }),
      carbonPerKWh: sums.averageCarbonGramsPerKwh,
      currency: APP_CONFIG.CURRENCY,
    },
    columns: getDemoStatisticsByIntervalAndSessionType(span).map((column) => ({
      ...column,
      start: column.start.toISOString(),
    })),
    summary: getDemoRoundelsData(span) as Partial<RoundelSummary>,
  };
}

/** Whether there is anything to show: the summary may know of a charge that the sums lack. */
export function hasCharged({ totals, summary }: Figures) {
  const { total_co2 = 0, total_vary_tariff = 0, savings = 0 } = summary ?? {};
  return totals.energy !== 0 || Math.max(total_co2, total_vary_tariff, savings) > 0;
}
