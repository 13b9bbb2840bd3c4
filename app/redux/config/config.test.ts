/** @jest-environment <rootDir>/jest/withBackend.js */
import { store } from '#/redux/store';
import { control, signIn, until } from '../../../jest/session';
import { leaveProgramRequest, postJoinProgramTierRequest } from './slice';

const callbacks = () => ({ onSuccess: jest.fn(), onError: jest.fn() });

test('a change of the program that is answered with nothing has failed', async () => {
  await signIn('anna');
  await control('next', { path: '/program-tiers/3/join', empty: true });
  const join = callbacks();
  store.dispatch(postJoinProgramTierRequest({ id: 3, ...join }));
  await until(() => join.onError.mock.calls.length > 0);
  await control('next', { path: '/user-program-details/user/leave', empty: true });
  const leave = callbacks();
  store.dispatch(leaveProgramRequest(leave));
  await until(() => leave.onError.mock.calls.length > 0);
  expect([join.onSuccess, leave.onSuccess].flatMap(({ mock }) => mock.calls)).toEqual([]);
});
