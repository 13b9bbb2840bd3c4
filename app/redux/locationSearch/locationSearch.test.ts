/** @jest-environment <rootDir>/jest/withBackend.js */
import { store } from '#/redux/store';
import { control, signIn, until, watchCalls } from '../../../jest/session';
import { searchLocationRequest, searchLocationUnmount } from './slice';

const search = (location: string) => store.dispatch(searchLocationRequest({ location }));
const getTitles = () =>
  store.getState().locationSearch.locations.map(({ address }) => address?.label);

beforeEach(async () => {
  store.dispatch(searchLocationUnmount());
  await signIn('cleo');
});

test('only the last of two searches counts', async () => {
  await control('next', { path: '/proxies', delay_ms: 100 });
  const untilAnswered = watchCalls();
  search('willow');
  search('221b baker');
  await untilAnswered();
  expect(getTitles()).toEqual(['221B Baker Street, London NW1 6XE']);
});

test('a closed search takes no late answer, and a failed one says so until the next', async () => {
  await control('next', { path: '/proxies', delay_ms: 100 });
  const untilAnswered = watchCalls();
  search('willow');
  store.dispatch(searchLocationUnmount());
  await untilAnswered();
  expect(getTitles()).toEqual([]);

  await control('next', { path: '/proxies', status: 500 });
  search('willow');
  await until(() => store.getState().locationSearch.error !== null);
  search('willow');
  await until(() => store.getState().locationSearch.success);
  expect(store.getState().locationSearch).toMatchObject({ error: null, fetching: false });
});
