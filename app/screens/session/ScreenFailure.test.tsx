/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen } from '@testing-library/react-native';
import { pop } from '#/navigation/navigationService';
import { press } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { untilRead } from '../../../jest/ways';

let mockIsBroken = true;
jest.mock('../dashboard/Dashboard', () => ({
  Dashboard: () => {
    if (mockIsBroken) throw new Error('This part is broken.');
    return null;
  },
}));

beforeEach(async () => {
  mockIsBroken = true;
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await openSession('anna');
  await renderScreen('TabStack');
  expect(await screen.findByTestId('screen-failure')).toBeOnTheScreen();
});

test('a tab that fails to draw leaves the others, the settings and the log-out within reach', async () => {
  await untilRead('Something went wrong. Please try again later.Try againSettingsLog out');
  expect(screen.getByTestId('tab-Smart')).toBeOnTheScreen();
  await press('button-failure-settings');
  await untilScene('Settings');
  await act(async () => pop());
  await press('button-failure-logout');
  await untilScene('landing');
});

test('a tab that failed to draw is drawn again once that can work', async () => {
  mockIsBroken = false;
  await press('button-load-retry');
  expect(screen.queryByTestId('screen-failure')).toBeNull();
});
