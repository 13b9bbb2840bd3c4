import { rootReducer } from '#/redux/rootReducer';
import { mockRootState } from './rootState';
import { getMockSubscriptionPeriod } from './subscriptions';

test('a period keeps its defaults but for what is laid over it', () => {
  const period = getMockSubscriptionPeriod();
  expect(period).toMatchObject({ period: 'February 2023', tier_id: 1 });
  expect(getMockSubscriptionPeriod({ tier_id: 0 })).toEqual({ ...period, tier_id: 0 });
});

test('the store takes the sample as its own', () => {
  expect(mockRootState.userProfile.countries).toHaveLength(249);
  expect(rootReducer(mockRootState, { type: 'ANY' })).toBe(mockRootState);
});
