/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen } from '@testing-library/react-native';
import { apiService } from '#/utils/rest/apiService';
import { clientV1 } from '#/utils/rest/client';
import { press } from '../../../jest/press';
import { openSession, renderScreen } from '../../../jest/render';
import { control } from '../../../jest/session';

jest.mock('#edition', () => jest.requireActual('./pellan'));

test('nobody is told to lose rewards that there are none of', async () => {
  await control('reset');
  await openSession('anna');
  await renderScreen('CloseAccount');
  expect(await screen.findByText('See your charging history')).toBeOnTheScreen();
  expect(screen.queryByText(/rewards/)).toBeNull();
  await screen.unmount();

  await renderScreen('Smart');
  await press('turn-off-smart-charging');
  expect(await screen.findByText('Automated charge management')).toBeOnTheScreen();
  expect(screen.queryByText(/rewards|green/i)).toBeNull();
});

test('a street is searched for in America first', async () => {
  const ask = jest.spyOn(clientV1, 'request');
  await apiService.searchLocationAutocomplete('12 Main St');
  expect(JSON.stringify(ask.mock.calls)).toContain('?at=39.7%2C-97.6&q=12%20Main%20St');
});
