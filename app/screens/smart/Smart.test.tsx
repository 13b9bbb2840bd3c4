/** @jest-environment <rootDir>/jest/withBackend.js */
import { act } from '@testing-library/react-native';
import { handleDeepLink } from '#/navigation/appLinks';
import { navigate, navigationRef } from '#/navigation/navigationService';
import { store } from '#/redux/store';
import { patchUserProfileSuccess } from '#/redux/userProfile/slice';
import type { UserProfile } from '#/redux/userProfile/types';
import { queryClient } from '#/utils/queryClient';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control } from '../../../jest/session';

const LINK = 'https://orvane.test/applinks/smart/tariff';

test('a link to the tariff opens it, but not over the tab to which its user has gone meanwhile', async () => {
  await openSession('anna');
  const { profile } = store.getState().userProfile;
  // The start couldn't load the profile, which names the tariff.
  await control('next', { path: '/users/userprofile', status: 500, times: 20 });
  store.dispatch(patchUserProfileSuccess({ profile: {} as UserProfile }));
  queryClient.clear();
  await renderScreen('TabStack');
  await act(async () => handleDeepLink(LINK));
  await untilScene('Smart');
  await act(async () => navigate('TabStack', { screen: 'Stats' }));
  await act(async () =>
    store.dispatch(patchUserProfileSuccess({ profile: profile as UserProfile })),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe('Stats');

  await act(async () => handleDeepLink(LINK));
  await untilScene('TariffDetails');
});
