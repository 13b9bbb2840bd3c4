import type { SessionSummary, SessionTimeSeriesSample, SessionUsageSummary } from '../types';
import { getCarbonFootprintConfigs } from './cards/CarbonFootprintCard';
import { getChargeSummaryRows } from './cards/ChargeSummaryTable';
import { formatDuration } from './cards/ChargingDurationChartCard';
import { getPointsCardConfig, getSavingsCardConfigs } from './cards/rewardsConfigs';
import {
  getChartData,
  getLayout,
  getLegendData,
  getScaleFactor,
  isOffline,
} from './chart/chartData';
import { completeSummary } from './useGetSessionSummary';

/** Figures keep to their units with blanks that don't break. */
const plain = (text: string) => text.replaceAll('\u00a0', ' ');

const usage = (changes: Partial<SessionUsageSummary> = {}) =>
  ({ total_cost_currency: 'GBP', kWh_cost_currency: 'GBP', ...changes }) as SessionUsageSummary;

test.each([
  ['SMART', { name: '', type: null }, 'home'],
  ['UNKNOWN', undefined, 'other'],
  ['UNKNOWN', { name: 'Home', type: null }, 'home'],
  ['UNMANAGED_OTG', { name: 'Tesla Supercharger', type: null }, 'supercharger'],
  ['UNMANAGED_OTG', { name: 'Deck 3', type: null }, 'other'],
  ['UNMANAGED_OTG', { name: 'Deck 3', type: 'ferry' }, 'ferry'],
])('a %s charge at %j counts as one of the type %s', (mode, location, type) => {
  const sent = { mode, location } as SessionSummary;
  expect(completeSummary(sent)).toMatchObject({ location: { type }, usage: { summary: {} } });
});

const MIXED = {
  total_energy_delivered: 15,
  grid_energy_delivered: 10,
  solar_energy_delivered: 5,
  total_cost: 2.5,
};

test.each([
  [
    'grid and sun',
    { ...MIXED, kWh_cost: 0.25 },
    'averageRate 25p/kWh, gridDelivered 10 kWh, solarDelivered 5 kWh, totalEnergyDelivered 15 kWh, effectiveCost £2.50',
  ],
  [
    'the sun alone',
    { solar_energy_delivered: 5, grid_energy_delivered: 0, total_cost: 0 },
    'rate 0p/kWh, solarOnlyDelivered 5 kWh, effectiveCost £0',
  ],
  [
    'the grid',
    { total_energy_delivered: 20, grid_energy_delivered: 20, kWh_cost: 0.1398, total_cost: 3 },
    'rate 14p/kWh, energyDelivered 20 kWh, totalCost £3',
  ],
  ['nobody knows what', {}, 'energyDelivered –, totalCost Unknown'],
])('the summary of energy from %s', (_, changes, rows) => {
  const shown = getChargeSummaryRows(usage(changes)).map((row) => row.join(' '));
  expect(plain(shown.join(', '))).toBe(rows);
});

test.each([
  ['SMART', { total_points: 1, grid_energy_delivered: 5 }, '1 point by smart charging'],
  ['SMART', { total_points: 3 }, '3 points by smart charging'],
  ['SMART', { total_points: 3, solar_energy_delivered: 5 }, '3 points by charging with solar only'],
  ['BOOST', { total_points_missed: 2 }, '2 points Learn more'],
  ['BOOST', { total_points: 3, total_points_missed: 0 }, undefined],
] as const)('the points of a session of the mode %s with %j', (sessionType, changes, shown) => {
  const config = getPointsCardConfig({ summary: usage(changes), sessionType });
  expect(config ? `${config.value} ${config.subtitle}` : undefined).toBe(shown);
  const unavailable = { summary: usage(changes), sessionType, smartChargingUnavailable: true };
  expect(getPointsCardConfig(unavailable)).toBeNull();
});

test.each([
  ['I', { total_cost_savings: 2.5 }, '£0 due to boost charging'],
  ['O', {}, '£0 due to not smart charging'],
  ['O', { total_cost_currency: 'EUR' }, '€0 due to not smart charging'],
  ['O', { total_cost_currency: null }, undefined],
  ['S', { total_cost_savings: 1.234, grid_energy_delivered: 9 }, '£1.23 due to smart charging'],
  [
    'S',
    { total_cost_savings: 1.5, solar_energy_delivered: 3 },
    '£1.50 by charging with solar only',
  ],
  ['S', { total_cost_savings: 0 }, undefined],
] as const)('the savings of a session of the mode %s with %j', (sessionMode, changes, shown) => {
  const config = getSavingsCardConfigs({ summary: usage(changes), sessionMode });
  expect(config ? `${config.value} ${config.subtitle}` : undefined).toBe(shown);
});

test('the carbon card counts in the units of the user', () => {
  const summary = usage({
    savings_co2: 1500,
    total_carbon: 12.3787,
    unit_carbon: 214.1676,
    carbon_classification: 'moderate',
  });
  expect(getCarbonFootprintConfigs(summary, 'metric')).toMatchObject({
    carbonSavingsValue: '2\u00a0kg CO₂',
    totalEmissionsValue: '12\u00a0kg CO₂',
    intensityValue: '214\u00a0g/kWh',
    carbonRating: { label: 'fair' },
  });
  expect(getCarbonFootprintConfigs(summary, 'imperial')).toMatchObject({
    totalEmissionsValue: '27\u00a0lb CO₂',
    intensityValue: '8\u00a0oz/kWh',
  });
  expect(getCarbonFootprintConfigs(usage({ savings_co2: 0 }))).toEqual({
    carbonSavingsValue: 'None',
    totalEmissionsValue: '–',
    intensityValue: '–',
    carbonRating: undefined,
  });
});

test.each([
  [null, '–'],
  [0, '0m'],
  [60, '1h 0m'],
  [125, '2h 5m'],
])('%s minutes read %s', (minutes, text) => expect(formatDuration(minutes)).toBe(text));

const sample = (changes: Partial<SessionTimeSeriesSample>): SessionTimeSeriesSample => ({
  start: '2026-05-15T20:00:00Z',
  charge_rate: 7250,
  tariff_price: 0.125,
  tariff_price_type: 'LOW',
  ...changes,
});
const chart = (...samples: Partial<SessionTimeSeriesSample>[]) =>
  getChartData({ data: samples.map(sample), units: { tariff_currency: 'GBP' } }, 'home');

test.each([
  ['a price band', {}, '12.5p/kWh'],
  ['a flat price', { tariff_price_type: 'FLAT' }, '7.3 kW'],
  ['a negative price', { tariff_price: -0.015 }, '-1.5p/kWh'],
  ['no price', { tariff_price: null }, '7.3 kW'],
  ['no reading', { charge_rate: null }, 'No data'],
  ['nothing said of its power', { charge_rate: undefined }, 'No data'],
] as const)('the tooltip of a slot with %s', (_, changes, title) => {
  expect(plain(chart(changes)[0].tooltipTitle)).toBe(title);
});

test('an answer that lacks its samples or its currency draws what it has', () => {
  expect(getChartData({}, 'home')).toEqual([]);
  expect(getChartData({ data: null, units: null }, 'home')).toEqual([]);
  expect(getLayout({ data: null })).toMatchObject({ firstStart: 0, isVariable: false });
  const [point] = getChartData({ data: [sample({})] }, 'home');
  expect(plain(point.tooltipTitle)).toBe('7.3 kW');
});

test('a car that waits shows as a stub, one that is silent not at all', () => {
  const points = chart({ charge_rate: 7200 }, { charge_rate: 0 }, { charge_rate: null });
  expect(points.map(({ yBar }) => yBar)).toEqual([7.2, 0.144, 0]);
  expect([isOffline(points, 0, 18), isOffline(points, 2, 1)]).toEqual([false, true]);
});

test('prices without power, or power without prices, have no common scale', () => {
  const dynamic = { tariff_price_type: 'VARIABLE' } as const;
  expect(getScaleFactor(chart(dynamic))).toBeCloseTo(7.25 / 12.5);
  expect(getScaleFactor(chart({ ...dynamic, charge_rate: null }))).toBeUndefined();
  expect(getScaleFactor(chart({ ...dynamic, tariff_price: null }))).toBeUndefined();
  expect(getLegendData(chart(dynamic)).map(({ name }) => name)).toEqual(['Power', 'Price']);
});

test('the chart begins where the charge does, and never beyond its end', () => {
  const layout = (count: number, series = {}) =>
    getLayout({
      data: Array.from({ length: count }, () => sample({})),
      units: { tariff_currency: 'GBP' },
      charge_start_index: 6,
      ...series,
    });
  expect(layout(40)).toMatchObject({ barsPerView: 18, firstStart: 6, lastStart: 22 });
  expect(layout(20)).toMatchObject({ firstStart: 2, lastStart: 2 });
  expect(layout(12)).toMatchObject({ firstStart: 0, lastStart: 0 });
  expect(layout(40, { period_seconds: 1800 })).toMatchObject({ barsPerView: 12 });
});
