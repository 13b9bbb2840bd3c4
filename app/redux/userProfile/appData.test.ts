/** @jest-environment <rootDir>/jest/withBackend.js */
import { store } from '#/redux/store';
import { get } from '#/utils/rest/client';
import { control, signIn, until } from '../../../jest/session';
import { oauthLogout } from '../oauth/slice';
import { updateAppDataRequest } from './slice';
import type { UserProfile } from './types';

const held = () => store.getState().userProfile.profile.mobile_app_settings;
const stored = async () =>
  (await get<UserProfile>({ endpoint: '/users/userprofile/' })).data.mobile_app_settings;

beforeEach(async () => {
  await control('reset');
  await control('user/anna', { mobile_app_settings: { selectedCarId: 11 } });
  await signIn('anna');
});

test('updates that come at once lose nothing of each other', async () => {
  store.dispatch(updateAppDataRequest({ mobileAppSettings: { tariffCardDismissed: true } }));
  store.dispatch(
    updateAppDataRequest({ mobileAppSettings: { hasPressedTrickleChargeToggleBefore: true } }),
  );
  await until(() => Boolean(held()?.hasPressedTrickleChargeToggleBefore));
  expect(await stored()).toMatchObject({
    selectedCarId: 11,
    tariffCardDismissed: true,
    hasPressedTrickleChargeToggleBefore: true,
  });
});

test('a logout drops the updates that wait', async () => {
  await control('next', { path: '/users/userprofile', delay_ms: 200 });
  store.dispatch(updateAppDataRequest({ mobileAppSettings: { tariffCardDismissed: true } }));
  store.dispatch(updateAppDataRequest({ mobileAppSettings: { selectedCarId: 99 } }));
  store.dispatch(oauthLogout());
  await new Promise((resolve) => setTimeout(resolve, 500));
  await signIn('anna');
  expect(await stored()).toEqual({ selectedCarId: 11 });
});
