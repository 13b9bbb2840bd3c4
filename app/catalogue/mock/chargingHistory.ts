import type { TIME_UNIT } from '#/config/enumerations';
import { moment } from '#/i18n/dates';
import type { ChargingHistoryTable } from '#/redux/chargingHistoryByCarId/slice';

type Energy = { smart?: number; boost?: number; other?: number };

/** Titles, units, then one row for each period. */
const makeTable = (periods: [label: string, energy: Energy][]): ChargingHistoryTable => [
  ['date-time', 'Smart charging', 'Boost charging', 'Other charging', 'Price', 'Carbon intensity'],
  ['%H:%M', 'kWh', 'kWh', 'kWh', 'p/kWh', 'g/kWh'],
  ...periods.map(([label, { smart = 0, boost = 0, other = 0 }]) => [
    label,
    smart,
    boost,
    other,
    7.35,
    0,
  ]),
];

const makePeriods = (
  first: string,
  count: number,
  [step, unit]: [number, 'minutes' | 'days' | 'months'],
  format: string,
  getEnergy: (index: number) => Energy,
) =>
  Array.from({ length: count }, (_, index): [string, Energy] => [
    moment
      .utc(first)
      .add(index * step, unit)
      .format(format),
    getEnergy(index),
  ]);

/** From eight in the evening the car takes 7 kW for ten and a half hours, and then what is left. */
const getEnergyOfHalfHour = (index: number): Energy =>
  index < 20 || index > 41 ? {} : { smart: index === 41 ? 1.98 : 3.5 };

const getEnergyOfDay = (index: number): Energy => {
  if (index % 7 === 5) return { boost: 6.4 };
  return index % 3 === 0 ? { smart: 21.5 } : {};
};

const getEnergyOfMonth = (index: number): Energy => ({
  smart: 160 + 8 * Math.abs(index - 6),
  boost: 12,
  other: index % 4 === 0 ? 18 : 0,
});

/** A car's energy over a day, a month and a year, as the server sends it. */
export const mockChargingHistory: Record<TIME_UNIT, ChargingHistoryTable> = {
  day: makeTable(makePeriods('2019-12-12T10:00', 48, [30, 'minutes'], 'H:mm', getEnergyOfHalfHour)),
  month: makeTable(makePeriods('2019-11-13', 31, [1, 'days'], 'DD/MM/YY', getEnergyOfDay)),
  year: makeTable(makePeriods('2019-01-01', 12, [1, 'months'], 'MM/YY', getEnergyOfMonth)),
};
