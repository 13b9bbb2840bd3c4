/** @jest-environment <rootDir>/jest/withBackend.js */
import { demoStore } from '#/demo/demoStore';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { control, signIn, until, watchCalls } from '../../../jest/session';
import { getUserTimezoneName, updateUserTimezone } from '../userProfile/slice';
import { getTimezoneLabel, timezonesByIdRequest } from './slice';

const zones = () => store.getState().timezonesById;

async function load() {
  store.dispatch(timezonesByIdRequest());
  await until(() => !zones().fetching);
}

beforeEach(async () => {
  store.dispatch(resetStore());
  await signIn('anna');
});

test('keeps the list with the largest offset first, and each zone under its id', async () => {
  await load();
  const offsets = zones().timezones?.map(({ offset }) => Number(offset)) ?? [];
  expect(offsets.length).toBeGreaterThan(5);
  expect(offsets).toEqual([...offsets].sort((a, b) => b - a));
  expect(zones()[2].name).toBe('Europe/London');
});

test('a refused load keeps the list and says what went wrong', async () => {
  await load();
  await control('next', { path: '/dc/timezones', status: 500 });
  await load();
  expect(zones().timezones).toBeDefined();
  expect(zones()).toMatchObject({
    success: false,
    error: {
      action: 'TIMEZONES_FAILURE',
      status: 500,
      userMessage: expect.stringMatching(/Error ID: \w{9}$/),
    },
  });
});

test('an answer without a body is a failure', async () => {
  await control('next', { path: '/dc/timezones', empty: true });
  await load();
  expect(zones().error).toEqual({ message: 'Error getting car timezones data.' });
});

test('a zone that was saved although the answer is lost is the one that shows', async () => {
  await load();
  const zone = zones().timezones?.find(({ name }) => name === 'Europe/Berlin');
  await control('next', { path: '/users/userprofile', method: 'PATCH', lost: true });
  const untilAnswered = watchCalls();
  store.dispatch(updateUserTimezone({ timezoneId: zone?.id ?? 0 }));
  await untilAnswered();
  expect(getUserTimezoneName(store.getState())).toBe('Europe/Berlin');
});

test('the demo asks no server', async () => {
  demoStore.getState().setIsDemoMode(true);
  await load();
  demoStore.getState().setIsDemoMode(false);
  expect(zones().timezones?.map(({ id }) => id)).toEqual([435, 466, 484, 2, 6, 4, 3]);
});

test.each([
  [{ id: 2, name: 'Europe/London', offset: '+0100' }, '(+0100) - Europe/London'],
  [{ id: 2, name: 'Europe/London', offset: '' }, 'Europe/London'],
  [undefined, ''],
])('the label of %j', (zone, label) => {
  expect(getTimezoneLabel(zone)).toBe(label);
});
