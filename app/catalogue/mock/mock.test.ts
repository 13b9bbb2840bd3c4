import { rootReducer } from '#/redux/rootReducer';
import { mockChargingHistory } from './chargingHistory';
import { mockRootState } from './rootState';
import { getMockSubscriptionPeriod } from './subscriptions';

test('a period keeps its defaults but for what is laid over it', () => {
  const period = getMockSubscriptionPeriod();
  expect(period).toMatchObject({ period: 'February 2023', tier_id: 1 });
  expect(getMockSubscriptionPeriod({ tier_id: 0 })).toEqual({ ...period, tier_id: 0 });
});

test.each([
  ['day', 48, '10:00', '9:30'],
  ['month', 31, '13/11/19', '13/12/19'],
  ['year', 12, '01/19', '12/19'],
] as const)('the chart of a %s has %d periods', (span, count, first, last) => {
  const rows = mockRootState.chargingHistoryByCarId.chartData?.[`1464_${span}`] ?? [];
  expect([rows.length, rows[0][0], rows.at(-1)?.[0]]).toEqual([count, first, last]);
  expect(rows).toEqual(mockChargingHistory[span].slice(2));
});

test('the store takes the sample as its own', () => {
  const smart = mockRootState.chargingHistoryByCarId.chartData?.['1464_day'].map((row) => row[1]);
  expect(smart?.reduce<number>((sum, energy) => sum + Number(energy), 0)).toBeCloseTo(75.48);
  expect(mockRootState.userProfile.countries).toHaveLength(249);
  expect(rootReducer(mockRootState, { type: 'ANY' })).toBe(mockRootState);
});
