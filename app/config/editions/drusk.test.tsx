/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen, waitFor } from '@testing-library/react-native';
import { navigationRef, push } from '#/navigation/navigationService';
import { getAppConfigSuccess } from '#/redux/config/slice';
import type { RemoteAppConfig } from '#/redux/config/types';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { press, pressText } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control } from '../../../jest/session';

jest.mock('#edition', () => jest.requireActual('./drusk'));
jest.mock('#/platform/locales', () => ({
  ...jest.requireActual('#/platform/locales'),
  getDeviceCountryCode: () => 'DE',
}));

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
});

test('members whose tabs lack the settings find them on the dashboard', async () => {
  await openSession('anna');
  await renderScreen('TabStack', { screen: 'Dashboard' });
  await screen.findByTestId('screen-dashboard');
  expect(screen.queryByTestId('button-settings')).toBeNull();
  const data = { tab_config: ['DASHBOARD', 'REWARDS'] as RemoteAppConfig['tab_config'] };
  await act(async () => void store.dispatch(getAppConfigSuccess({ data })));
  await press('button-settings');
  expect(await screen.findByTestId('button-logout')).toBeOnTheScreen();
});

test('a phone from elsewhere shows the terms of the edition’s own country', async () => {
  await renderScreen('Register');
  await pressText('Terms and Conditions.');
  await untilScene('Webview');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    source: expect.stringContaining('legal/terms?'),
  });
});

test('newcomers are promised nothing that this edition can’t do', async () => {
  await renderScreen('landing');
  expect(screen.getAllByText('Easily track your usage').length).toBeGreaterThan(0);
  expect(screen.queryByText('Set it and forget it')).toBeNull();
  expect(screen.queryByText('Ready when you need it')).toBeNull();

  await act(async () => push('Welcome', {}));
  expect(await screen.findByText('Welcome to Drusk')).toBeOnTheScreen();
  expect(screen.queryByText(/smart charge/i)).toBeNull();
});

test('nobody is told to charge smartly for points', async () => {
  await control('user/anna', { mobile_app_settings: { modalsSeenOnce: [] } });
  await openSession('anna');
  await renderScreen('TabStack', { screen: 'Rewards' });
  await press('button-rewards-balance');
  await waitFor(() => expect(store.getState().rewards.balance.fetching).toBe(false));
  expect(screen.queryByText('Get rewards for smart charging')).toBeNull();
});
