/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen } from '@testing-library/react-native';
import { getAppConfigSuccess } from '#/redux/config/slice';
import type { RemoteAppConfig } from '#/redux/config/types';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { press } from '../../../jest/press';
import { openSession, renderScreen } from '../../../jest/render';
import { control } from '../../../jest/session';

jest.mock('#edition', () => jest.requireActual('./drusk'));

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
