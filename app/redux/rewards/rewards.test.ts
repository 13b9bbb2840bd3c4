/** @jest-environment <rootDir>/jest/withBackend.js */
import { AxiosError } from 'axios';
import { demoStore } from '#/demo/demoStore';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { clientV1 } from '#/utils/rest/client';
import { control, holdAnswer, signIn, until, watchCalls } from '../../../jest/session';
import {
  claimRewardRequest,
  claimRewardUnmount,
  getRewardsBalance,
  getRewardsOffers,
  rewardsRedeemSelector,
  selectRewardDetailsSelector,
} from './slice';

jest.mock('#/config/constants', () => ({
  ...jest.requireActual('#/config/constants'),
  LOOK_PAUSE: 1,
}));

const rewards = () => store.getState().rewards;
const claimOf = (offerId: number) => rewardsRedeemSelector(store.getState(), offerId);
const findOffer = (name: string) =>
  rewards().offers.internal.find((offer) => offer.name === name) ?? fail(name);

function fail(name: string): never {
  throw new Error(`There is no offer "${name}"`);
}

async function load() {
  store.dispatch(getRewardsBalance());
  store.dispatch(getRewardsOffers());
  await until(() => !rewards().balance.fetching && !rewards().offers.fetching);
}

async function claim(name: string) {
  const { cost, id } = findOffer(name);
  store.dispatch(claimRewardRequest({ cost: cost ?? 0, offerId: id }));
  await until(() => !rewards().redeem.fetching);
  return claimOf(id);
}

beforeEach(async () => {
  store.dispatch(resetStore());
  await control('reset');
  await signIn('anna');
});

test('a claim costs its points here and at the server, and takes what can be had once', async () => {
  await load();
  expect(rewards().balance.points).toBe(42);
  const name = 'Coffee and cake for two';
  const { id } = findOffer(name);
  expect(await claim(name)).toMatchObject({ success: true, fetching: false });
  expect(rewards().balance.points).toBe(22);
  expect(claimOf(id + 1).success).toBe(false);
  await load();
  expect(rewards().balance.points).toBe(22);
  expect(selectRewardDetailsSelector(store.getState(), id)).toBeNull();
});

test.each([
  ['Plant a tree', 'has ended today'],
  ['Two tickets for the Electric Motor Show', 'has not begun'],
  ['£50 towards a second charger for your family’s other car, installed', 'is too dear'],
  ['Grid Helper bonus', 'needs a consent'],
])('"%s" can’t be claimed: it %s', async (name) => {
  await load();
  const { error, success } = await claim(name);
  expect(success).toBe(false);
  expect(error?.message).toContain('something went wrong');
  await load();
  expect(rewards().balance.points).toBe(42);
});

test('points and offers that load while a claim runs end as they are after it', async () => {
  await load();
  const { id } = findOffer('Coffee and cake for two');
  const late = holdAnswer('/rewards/offers/');
  store.dispatch(getRewardsOffers());
  await until(late.isHeld);
  const { isHeld, release } = holdAnswer('/rewards/account/redeem/', 'POST');
  const untilAnswered = watchCalls();
  store.dispatch(claimRewardRequest({ cost: 20, offerId: id }));
  await until(isHeld);
  store.dispatch(getRewardsBalance());
  await until(() => rewards().balance.points === 22);
  release();
  await until(() => claimOf(id).success);
  late.release();
  await untilAnswered();
  expect(rewards().balance.points).toBe(22);
  expect(selectRewardDetailsSelector(store.getState(), id)).toBeNull();
});

test('a claim whose screen was left says nothing on the next one', async () => {
  await load();
  const [first, second] = [findOffer('Coffee and cake for two'), findOffer('Grid Helper bonus')];
  store.dispatch(claimRewardRequest({ cost: 20, offerId: first.id }));
  store.dispatch(claimRewardUnmount());
  await until(() => rewards().balance.points === 22);
  expect(claimOf(second.id).success).toBe(false);
  store.dispatch(claimRewardRequest({ cost: 25, offerId: second.id }));
  expect(claimOf(second.id)).toMatchObject({ fetching: true, success: false });
  await until(() => !rewards().redeem.fetching);
});

test('a claim that still runs when another one is made ends on its own', async () => {
  await load();
  const [first, second] = [findOffer('Coffee and cake for two'), findOffer('Grid Helper bonus')];
  store.dispatch(claimRewardRequest({ cost: 20, offerId: first.id }));
  store.dispatch(claimRewardRequest({ cost: 25, offerId: second.id }));
  let secondAtEndOfFirst: ReturnType<typeof claimOf> | undefined;
  const unsubscribe = store.subscribe(() => {
    if (rewards().balance.points === 22) secondAtEndOfFirst ??= claimOf(second.id);
  });
  await until(() => claimOf(second.id).error !== null);
  unsubscribe();
  expect(secondAtEndOfFirst).toMatchObject({ fetching: true, success: false });
});

test('a claim that never arrived doesn’t pass for done once another one has cost points', async () => {
  await load();
  jest.spyOn(clientV1, 'request').mockRejectedValueOnce(new AxiosError('Network Error'));
  expect((await claim('Grid Helper bonus')).success).toBe(false);
  expect((await claim('Coffee and cake for two')).success).toBe(true);
  expect((await claim('Grid Helper bonus')).success).toBe(false);
});

test('any answer of success ends a claim', async () => {
  await load();
  const post = jest.spyOn(clientV1, 'request').mockResolvedValue({ data: {}, status: 201 });
  expect((await claim('Coffee and cake for two')).success).toBe(true);
  post.mockRestore();
});

test('each offer knows its kind, and a failure keeps what was there', async () => {
  await load();
  const { offers } = rewards();
  const kinds = [offers.internal, offers.internalWebview, offers.partner, offers.paypal];
  expect(kinds.map(([{ offer_type }]) => offer_type)).toEqual([
    'internal',
    'internalWebview',
    'partner',
    'paypal',
  ]);
  await control('next', { path: '/rewards/account', empty: true });
  await control('next', { path: '/rewards/offers', status: 500 });
  await load();
  expect(rewards().balance).toMatchObject({
    points: 42,
    success: false,
    error: { message: 'Could not process your request' },
  });
  expect(rewards().offers).toMatchObject({ internal: offers.internal, success: false });
});

test('an answer without one of the lists keeps the others', async () => {
  const { data } = await clientV1.get('/rewards/offers/');
  delete data['paypal-offers'];
  data['partner-offers'] = null;
  const get = jest.spyOn(clientV1, 'request').mockResolvedValue({ data });
  await load();
  get.mockRestore();
  expect(rewards().offers).toMatchObject({ isLoaded: true, paypal: [], partner: [] });
  expect(rewards().offers.internal.length).toBeGreaterThan(0);
});

test('the demo has three points, no offers, and asks nobody', async () => {
  const request = jest.spyOn(clientV1, 'request').mockClear();
  demoStore.getState().setIsDemoMode(true);
  await load();
  demoStore.getState().setIsDemoMode(false);
  expect(rewards()).toMatchObject({ balance: { points: 3 }, offers: { internal: [] } });
  expect(request).not.toHaveBeenCalled();
});
