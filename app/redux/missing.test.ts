/** @jest-environment <rootDir>/jest/withBackend.js */
import { store } from '#/redux/store';
import { control, signIn, until } from '../../jest/session';
import { getAppConfigRequest } from './config/slice';
import { getMissingRequests } from './missing';
import { loginSuccess } from './oauth/slice';
import { getUserProfileRequest } from './userProfile/slice';

const state = () => store.getState();

test('what failed at the start loads again, and nothing else does', async () => {
  await signIn('anna');
  expect(getMissingRequests(state())).toEqual([]);
  for (const path of ['/users/userprofile', '/app-config/user', '/EVSEs']) {
    await control('next', { path, status: 500 });
  }
  // The user's chargers load with the sign-in.
  for (const start of [getUserProfileRequest, getAppConfigRequest, loginSuccess]) {
    store.dispatch(start());
  }
  await until(() => getMissingRequests(state()).length === 3);
  for (const request of getMissingRequests(state())) store.dispatch(request);
  await until(() => state().userProfile.profile.id !== undefined);
  await until(() => state().evses.evses.length > 0);
  await until(() => state().config.remoteAppConfig.success);
  expect(getMissingRequests(state())).toEqual([]);
});
