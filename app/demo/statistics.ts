import { TIME_UNIT } from '#/config/enumerations';

const HALF_HOUR = 30 * 60_000;
const DAY = 24 * 60 * 60_000;
const times = (count: number, value: number) => Array<number>(count).fill(value);

const usage = (energy_used_kwh: number) => ({
  carbon_grams: 0,
  cost: 0,
  cost_currency: null,
  cost_per_kwh: 0,
  end: '',
  start: '',
  energy_used_kwh,
});

/** What was charged from this moment on, by the kind of session. */
export const mockEnergyUsages = (
  start: string | number,
  smart: number,
  boost = 0,
  unmanagedHome = 0,
) => ({
  start: new Date(start),
  smart: usage(smart),
  boost: usage(boost),
  unmanagedHome: usage(unmanagedHome),
  unmanagedOTG: usage(0),
});

// A sunny midday, then the night tariff. From ten in the morning, in half hours.
const DAY_SMART = [
  ...[0, 0.5, 1, 1.4, 1.9, 2.2, 2.4, 2.6, 2.5, 2.3, 2.1, 1.9, 1.7, 1.48],
  ...times(11, 0),
  2.5,
  ...times(13, 3.5),
  ...[0, 0, 1],
  ...times(6, 0),
];
export const demoDayStatisticsBySessionType = DAY_SMART.map((smart, index) =>
  mockEnergyUsages(Date.parse('2023-01-01T10:00:00Z') + index * HALF_HOUR, smart),
);

const [WEEKDAY, TURN, LATER] = [11.006, 5.712, 8.16];
const MONTH_SMART = {
  '2023-01-13': [
    ...[38.5, WEEKDAY, WEEKDAY, 0, WEEKDAY, WEEKDAY, WEEKDAY, 0, WEEKDAY],
    ...[WEEKDAY, 0, WEEKDAY, WEEKDAY, 0, WEEKDAY, 0, TURN, TURN],
  ],
  '2023-02-01': [TURN, TURN, LATER, 0, LATER, LATER, 0, LATER, LATER, 0, LATER, LATER, 75],
};
/** Boosted, and charged at home without a plan. */
const MONTH_OTHERS: Record<string, [number, number]> = {
  '2023-01-18': [4, 3],
  '2023-01-19': [0, 3],
  '2023-01-23': [0, 4],
  '2023-02-08': [5, 0],
};
export const demoMonthStatisticsBySessionType = Object.entries(MONTH_SMART).flatMap(
  ([first, days]) =>
    days.map((smart, index) => {
      const start = new Date(Date.parse(first) + index * DAY).toISOString();
      return mockEnergyUsages(start, smart, ...(MONTH_OTHERS[start.slice(0, 10)] ?? []));
    }),
);

const YEAR_SMART = [
  ...[231.58, 221.58, 241.58, 211.58, 191.58, 171.58],
  ...[151.58, 131.58, 181.58, 251.58, 291.58, 331.58],
];
export const demoYearStatisticsBySessionType = YEAR_SMART.map((smart, month) =>
  mockEnergyUsages(Date.UTC(2023, month), smart, ...(month === 1 ? [9, 10] : [])),
);

const SERIES = {
  [TIME_UNIT.day]: demoDayStatisticsBySessionType,
  [TIME_UNIT.month]: demoMonthStatisticsBySessionType,
  [TIME_UNIT.year]: demoYearStatisticsBySessionType,
};

/** Costs are in major units. */
const TOTALS = {
  [TIME_UNIT.day]: {
    averageCarbonGramsPerKwh: 164,
    totalAlternativeCost: 10.1,
    totalCost: 6.57,
    totalEnergyDeliveredKwh: 75,
  },
  [TIME_UNIT.month]: {
    averageCarbonGramsPerKwh: 198,
    totalAlternativeCost: 30.1,
    totalCost: 18.54,
    totalEnergyDeliveredKwh: 395,
  },
  [TIME_UNIT.year]: {
    averageCarbonGramsPerKwh: 205,
    totalAlternativeCost: 270.1,
    totalCost: 204,
    totalEnergyDeliveredKwh: 2798,
  },
};

const roundels = (energy: number) => ({
  ci_index: 1,
  energy_unit_cost_comparison: 14.4,
  savings_co2_g: 4,
  off_peak_energy_delivered: energy,
  on_peak_energy_delivered: energy,
  home_off_peak_energy_delivered: energy,
  home_on_peak_energy_delivered: energy,
});
const LONGER = {
  vary_tariff_per_kwh_in_pence: 7.35,
  savings_per_kwh: 7.05,
  savings_percent: 48.96,
};
const ROUNDELS = {
  [TIME_UNIT.day]: {
    ...roundels(2),
    vary_tariff_per_kwh_in_pence: 8.76,
    total_co2: 19220.4,
    savings: 4.23,
    savings_per_kwh: 5.64,
    savings_percent: 39.17,
  },
  [TIME_UNIT.month]: { ...roundels(10), ...LONGER, total_co2: 47475, savings: 17.26 },
  [TIME_UNIT.year]: { ...roundels(100), ...LONGER, total_co2: 569695, savings: 196 },
};

export const getDemoStatisticsByIntervalAndSessionType = (span: TIME_UNIT) => SERIES[span];
export const getDemoTotalStatistics = (span: TIME_UNIT) => TOTALS[span];
export const getDemoRoundelsData = (span: TIME_UNIT) => ({ ...ROUNDELS[span] });
