/** @jest-environment <rootDir>/jest/withBackend.js */
import { waitFor } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { patchUserProfileRequest } from '#/redux/userProfile/slice';
import {
  getUser,
  UserDetailFilters,
  type UserQueryResult,
  userKeys,
} from '#/redux/userProfile/userQuery';
import { queryClient } from '#/utils/queryClient';
import { abortRequests, clientV1 } from '#/utils/rest/client';
import { renderHookInApp } from '../../../jest/render';
import { control, signIn } from '../../../jest/session';
import { usePatchUser, useUserQuery } from './queries';

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
  await signIn('anna');
});

test('a user without a full name is called by the names there are', async () => {
  await control('user/anna', { name: '', last_name: null });
  expect(await getUser()).toMatchObject({ name: 'Anna ', email: 'anna@example.test' });
});

test('a change of the profile reaches the store, and so does its refusal', async () => {
  const callbacks = { onSuccess: jest.fn(), onError: jest.fn() };
  const { result } = await renderHookInApp(() => usePatchUser(callbacks));
  result.current.mutate({ gdpr_consent: true });
  await waitFor(() => expect(callbacks.onSuccess).toHaveBeenCalledTimes(1));
  expect(store.getState().userProfile.profile.gdpr_consent).toBe(true);

  await control('next', { path: '/users/userprofile', status: 400 });
  result.current.mutate({ gdpr_consent: false });
  await waitFor(() => expect(callbacks.onError).toHaveBeenCalledTimes(1));
  expect(store.getState().userProfile).toMatchObject({
    error: { response: { data: { code: 'FAULT' } } },
    profile: { gdpr_consent: true },
  });
});

test('the user query knows each change at once, whichever way it was made', async () => {
  const hooks = () => ({ user: useUserQuery().data, patchUser: usePatchUser().mutate });
  const { result } = await renderHookInApp(hooks);
  await waitFor(() => expect(result.current.user).toBeDefined());
  result.current.patchUser({ tariff_id: 'tariff-flat' });
  await waitFor(() => expect(result.current.user?.tariff_data?.id).toBe('tariff-flat'));
  store.dispatch(patchUserProfileRequest({ profile: { gdpr_consent: true } }));
  await waitFor(() => expect(result.current.user?.gdpr_consent).toBe(true));
  expect(result.current.user?.email).toBe('anna@example.test');

  // Some accounts have none.
  const key = userKeys.detail(UserDetailFilters.UserProfile);
  queryClient.setQueryData<UserQueryResult>(key, (user) => user && { ...user, email: '' });
  store.dispatch(patchUserProfileRequest({ profile: { gdpr_consent: false } }));
  await waitFor(() =>
    expect(result.current.user).toMatchObject({ email: '', gdpr_consent: false }),
  );
});

test('a change that never got an answer leaves the store as it was', async () => {
  const onError = jest.fn();
  const { result } = await renderHookInApp(() => usePatchUser({ onError }));
  const lost = new AxiosError('Network Error');
  jest.spyOn(clientV1, 'request').mockRejectedValueOnce(lost);
  result.current.mutate({ gdpr_consent: true });
  await waitFor(() => expect(onError).toHaveBeenCalledWith(lost));
  expect(store.getState().userProfile.error).toBeNull();
});

test('a logout ends a change without a word', async () => {
  const onError = jest.fn();
  const { result } = await renderHookInApp(() => usePatchUser({ onError }));
  await control('next', { path: '/users/userprofile', delay_ms: 60_000 });
  result.current.mutate({ gdpr_consent: true });
  await waitFor(() => expect(result.current.isPending).toBe(true));
  abortRequests();
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(onError).not.toHaveBeenCalled();
  expect(store.getState().userProfile.error).toBeNull();
});
