import type { SubscriptionHistoryRecord, SubscriptionTier } from '#/redux/subscriptions/types';
import { getPreviousMonthsSectionsFrom } from './history/sections';
import {
  getAllowance,
  getCompetitiveSupplyPrice,
  getPresentableSubscriptionTier,
  getTierPrice,
} from './plans';

const tier = (changes: Partial<SubscriptionTier>) =>
  ({ id: 0, price_currency: 'GBP', ...changes }) as SubscriptionTier;
const zero = tier({ id: 0 });
const one = tier({ id: 1 });

test.each([
  ['the current plan', 0, 1, { isActive: true, tier: zero }],
  ['the chosen plan without a current one', undefined, 0, { isActive: false, tier: zero }],
  ['the chosen plan, the current one is gone', 7, 1, { isActive: false, tier: one }],
  ['nothing', undefined, undefined, undefined],
])('presents %s', (_, active, selected, expected) => {
  expect(getPresentableSubscriptionTier([zero, one], active, selected)).toEqual(expected);
});

test.each([
  [null, undefined],
  ['20', '£20.00'],
  ['1234.5678', '£1,234.57'],
  ['on request', 'GBP on request'],
])('the price %p is shown as %p', (price, expected) => {
  expect(getTierPrice(tier({ price }))).toBe(expected);
});

test.each([
  [null, undefined],
  ['0', undefined],
  ['none', undefined],
  ['7.68', '£7.68'],
])('a competitive supply price of %p is shown as %p', (competitive_supply_price, expected) => {
  expect(getCompetitiveSupplyPrice(tier({ competitive_supply_price }))).toBe(expected);
});

test.each([
  [500, 125, { remaining: 375, progress: 0.25, isUsedUp: false }],
  [500, 620, { remaining: 0, progress: 1, isUsedUp: true }],
  [0, 0, { remaining: 0, progress: 0, isUsedUp: false }],
])('of %d kWh, %d are used', (total, used, expected) => {
  expect(getAllowance(total, used)).toEqual(expected);
});

const month = (tier_title: string, period: string, energy_allowance_used_kwh = 10) => ({
  tier_title,
  period,
  energy_allowance_used_kwh,
});
const history = (changes: Partial<SubscriptionHistoryRecord>): SubscriptionHistoryRecord => ({
  periods: [],
  enrollment_incentive_period: 'May',
  enrollment_incentive_value: '50.75',
  enrollment_incentive_value_currency: 'GBP',
  ...changes,
});
const rowsOf = (record: SubscriptionHistoryRecord) =>
  getPreviousMonthsSectionsFrom(record).map(({ title, period, data }) => [
    title,
    period,
    data.map((row) => row.data),
  ]);

test('months in a row on one plan stand together, with what was paid for joining', () => {
  const unknown = { ...month('A', 'June'), energy_allowance_used_kwh: undefined as never };
  const periods = [month('A', 'August'), month('A', 'July'), month('B', 'May'), unknown];
  expect(rowsOf(history({ periods }))).toEqual([
    ['A', 'July', ['10\u00a0kWh', '10\u00a0kWh']],
    ['B', 'May', ['10\u00a0kWh', '£50.00']],
    ['A', 'June', ['–']],
  ]);
});

test.each([
  { enrollment_incentive_value: 'soon' },
  { enrollment_incentive_value: '' },
  { enrollment_incentive_value_currency: '' },
  { enrollment_incentive_period: 'April' },
])('%j pays nothing', (changes) => {
  expect(rowsOf(history({ periods: [month('A', 'May')], ...changes }))).toEqual([
    ['A', 'May', ['10\u00a0kWh']],
  ]);
});
