/** @jest-environment <rootDir>/jest/withBackend.js */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { patchUserProfileRequest } from '#/redux/userProfile/slice';
import { getUser } from '#/redux/userProfile/userQuery';
import { queryClient } from '#/utils/queryClient';
import { abortRequests } from '#/utils/rest/client';
import { control, signIn } from '../../../jest/session';
import { usePatchUser, useUserQuery } from './queries';

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
  await signIn('anna');
});
afterEach(() => queryClient.clear());

test('a user without a full name is called by the names there are', async () => {
  await control('user/anna', { name: '', last_name: null });
  expect(await getUser()).toMatchObject({ name: 'Anna ', email: 'anna@example.test' });
});

test('a change of the profile reaches the store, and so does its refusal', async () => {
  const callbacks = { onSuccess: jest.fn(), onError: jest.fn() };
  const { result } = await renderHook(() => usePatchUser(callbacks), { wrapper });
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
  const { result } = await renderHook(hooks, { wrapper });
  await waitFor(() => expect(result.current.user).toBeDefined());
  result.current.patchUser({ tariff_id: 'tariff-flat' });
  await waitFor(() => expect(result.current.user?.tariff_data?.id).toBe('tariff-flat'));
  store.dispatch(patchUserProfileRequest({ profile: { gdpr_consent: true } }));
  await waitFor(() => expect(result.current.user?.gdpr_consent).toBe(true));
  expect(result.current.user?.email).toBe('anna@example.test');
});

test('a change that never got an answer leaves the store as it was', async () => {
  const onError = jest.fn();
  const { result } = await renderHook(() => usePatchUser({ onError }), { wrapper });
  await control('next', { path: '/users/userprofile', delay_ms: 200 });
  result.current.mutate({ gdpr_consent: true });
  await waitFor(() => expect(result.current.isPending).toBe(true));
  abortRequests();
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(onError).not.toHaveBeenCalled();
  expect(store.getState().userProfile.error).toBeNull();
});
