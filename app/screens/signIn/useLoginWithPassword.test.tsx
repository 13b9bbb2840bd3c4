/** @jest-environment <rootDir>/jest/withBackend.js */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { store } from '#/redux/store';
import { queryClient } from '#/utils/queryClient';
import { netInfoStore } from '#/utils/stores/netInfoStore';
import { control } from '../../../jest/session';
import { useLoginWithPassword } from './useLoginWithPassword';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.fn(),
}));

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

async function login(name: string) {
  const { result } = await renderHook(useLoginWithPassword, { wrapper });
  await act(async () =>
    result.current.login({ username: `${name}@example.test`, password: 'Charge-me-8' }),
  );
}

test('the last sign-in counts, however late an earlier one is answered', async () => {
  const show = jest.spyOn(SnackbarProvider, 'show');
  netInfoStore.setState({ isInternetReachable: true });
  await control('next', { path: '/o/token', delay_ms: 500 });
  await login('anna');
  await pause(100);
  await login('ben');
  await pause(1000);
  const { email, profile } = store.getState().userProfile;
  expect([email, profile.first_name]).toEqual(['ben@example.test', 'Ben']);
  expect(show).not.toHaveBeenCalled();
  queryClient.clear();
});
