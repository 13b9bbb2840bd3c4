/** @jest-environment <rootDir>/jest/withBackend.js */
import { API_CONFIG } from '#/config/apiConfig';
import { store } from '#/redux/store';
import { UTILITY_SERVICES } from '../../../backend/utilityServices';
import { control, signIn, until } from '../../../jest/session';
import { resetStore } from '../rootReducer';
import {
  getSubscriptionHistoryRequest,
  getSubscriptionTiersRequest,
  getSubscriptionUsageRequest,
  pushSelectedSubscriptionTierRequest,
  subscriptionActiveTierIDSelector,
  subscriptionFetchingSelector,
  subscriptionSelectedTierIDSelector,
} from './slice';

const state = () => store.getState();
const plans = () => state().subscriptions;
const settled = () => until(() => !subscriptionFetchingSelector(state()));

async function load() {
  store.dispatch(getSubscriptionTiersRequest());
  store.dispatch(getSubscriptionUsageRequest());
  store.dispatch(getSubscriptionHistoryRequest());
  await settled();
}

/** Chooses a plan and tells how it has ended: with the day on which it begins, or with its failure. */
const choose = (selectedTierId: number) =>
  new Promise((resolve) => {
    store.dispatch(
      pushSelectedSubscriptionTierRequest({
        selectedTierId,
        onSuccess: ({ startDate, tier }) => resolve([tier.id, startDate]),
        onError: () => resolve('failed'),
      }),
    );
  });

beforeEach(async () => {
  Object.assign(API_CONFIG, UTILITY_SERVICES);
  await control('reset');
  store.dispatch(resetStore());
});

test('a plan that is chosen now begins with the next month', async () => {
  await signIn('fay');
  await load();
  expect(subscriptionActiveTierIDSelector(state())).toBe(1);
  expect(subscriptionSelectedTierIDSelector(state())).toBe(2);
  const startDate = plans().history.payload?.subscription_start_date ?? '';

  expect(await choose(0)).toEqual([0, startDate]);
  await load();
  expect(subscriptionSelectedTierIDSelector(state())).toBe(0);
  expect(subscriptionActiveTierIDSelector(state())).toBe(1);

  await control('clock', { advance_seconds: (Date.parse(startDate) - Date.now()) / 1000 + 3600 });
  await signIn('fay');
  await load();
  expect(subscriptionActiveTierIDSelector(state())).toBe(0);
  expect(plans().history.payload?.periods[0].tier_title).toBe('Everyday');
});

test('who has no plan yet has none, and learns when the first one begins', async () => {
  await signIn('dara');
  await load();
  expect(plans()).toMatchObject({
    usage: { payload: null, success: true },
    selected: { payload: null, success: true },
    history: { payload: { periods: [], subscription_start_date: null } },
  });
  const [, startDate] = (await choose(2)) as [number, string];
  await settled();
  expect(plans().history.payload?.subscription_start_date).toBe(startDate);
});

test('a choice that can’t be made tells its caller, and what was known stays', async () => {
  await signIn('fay');
  expect(await choose(0)).toBe('failed');
  await load();
  expect(await choose(7)).toBe('failed');
  await control('next', { path: '/hallix/subscription/tiers', empty: true });
  expect(await choose(0)).toBe('failed');
  expect(plans().selected).toMatchObject({ payload: 2, success: false });

  await control('next', { path: '/hallix/subscription/tiers', status: 500 });
  await load();
  expect(plans().tiers).toMatchObject({ error: { status: 500 }, payload: { length: 3 } });
});

test('a choice whose answer was lost shows as the user’s plan all the same', async () => {
  await signIn('dara');
  await load();
  await control('next', { path: '/hallix/subscription/tiers', method: 'POST', lost: true });
  expect(await choose(2)).toBe('failed');
  await settled();
  expect(subscriptionSelectedTierIDSelector(state())).toBe(2);
  expect(plans().history.payload?.subscription_start_date).toEqual(expect.any(String));
});
