/** @jest-environment <rootDir>/jest/withBackend.js */
import { store } from '#/redux/store';
import { get } from '#/utils/rest/client';
import { control, holdAnswer, signIn, until, watchCalls } from '../../../jest/session';
import { oauthLogout } from '../oauth/slice';
import { isSaving } from '../saving';
import { getUserProfileRequest, tariffCardDismissedSelector, updateAppDataRequest } from './slice';
import type { UserProfile } from './types';

const held = () => store.getState().userProfile.profile.mobile_app_settings;
const stored = async () =>
  (await get<UserProfile>({ endpoint: '/users/userprofile/' })).data.mobile_app_settings;

beforeEach(async () => {
  await control('reset');
  await control('user/anna', { mobile_app_settings: { selectedCarId: 11 } });
  await signIn('anna');
});

test('what the user dismisses is gone at once, and is back where that can’t be stored', async () => {
  await control('next', { path: '/users/userprofile', method: 'PATCH', status: 500 });
  store.dispatch(updateAppDataRequest({ mobileAppSettings: { tariffCardDismissed: true } }));
  expect(tariffCardDismissedSelector(store.getState())).toBe(true);
  await until(() => !isSaving(updateAppDataRequest)(store.getState()));
  expect(tariffCardDismissedSelector(store.getState())).toBeUndefined();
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

test('a dialog that was seen on another phone stays seen', async () => {
  const settings = { modalsSeenOnce: ['REWARDS_INFO_POPUP', 'OLD'] };
  await control('user/anna', { mobile_app_settings: settings });
  store.dispatch(getUserProfileRequest());
  await until(() => held()?.modalsSeenOnce?.length === 2);
  settings.modalsSeenOnce.push('SEEN_ELSEWHERE');
  await control('user/anna', { mobile_app_settings: settings });
  const modalsSeenOnce = ['OLD', 'SEEN_HERE'];
  store.dispatch(updateAppDataRequest({ mobileAppSettings: { modalsSeenOnce } }));
  await until(() => !isSaving(updateAppDataRequest)(store.getState()));
  expect(await stored()).toEqual({ modalsSeenOnce: ['OLD', 'SEEN_ELSEWHERE', 'SEEN_HERE'] });
});

test('a logout drops the updates that wait: none reaches the next user', async () => {
  await control('user/ben', { mobile_app_settings: { selectedCarId: 21 } });
  // What a dropped update has asked for is answered in Ben's session.
  const { isHeld, release } = holdAnswer('/users/userprofile/');
  const untilAnswered = watchCalls();
  store.dispatch(updateAppDataRequest({ mobileAppSettings: { tariffCardDismissed: true } }));
  store.dispatch(updateAppDataRequest({ mobileAppSettings: { selectedCarId: 99 } }));
  await until(isHeld);
  store.dispatch(oauthLogout());
  await signIn('ben');
  release();
  await untilAnswered();
  expect(await stored()).toEqual({ selectedCarId: 21 });

  store.dispatch(updateAppDataRequest({ mobileAppSettings: { tariffCardDismissed: true } }));
  await until(() => Boolean(held()?.tariffCardDismissed));
  expect(await stored()).toEqual({ selectedCarId: 21, tariffCardDismissed: true });
});
