/** @jest-environment <rootDir>/jest/withBackend.js */
import { act } from '@testing-library/react-native';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { store } from '#/redux/store';
import { renderHookInApp } from '../../../jest/render';
import { control, watchCalls } from '../../../jest/session';
import { useLoginWithPassword } from './useLoginWithPassword';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.fn(),
}));

async function login(name: string) {
  const { result } = await renderHookInApp(useLoginWithPassword);
  await act(async () =>
    result.current.login({ username: `${name}@example.test`, password: 'Charge-me-8' }),
  );
}

test('the last sign-in counts, however late an earlier one is answered', async () => {
  const settled = watchCalls();
  const show = jest.spyOn(SnackbarProvider, 'show');
  await control('next', { path: '/o/token', delay_ms: 500 });
  await login('anna');
  await login('ben');
  await settled();
  const { email, profile } = store.getState().userProfile;
  expect([email, profile.first_name]).toEqual(['ben@example.test', 'Ben']);
  expect(show).not.toHaveBeenCalled();
});
