/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen } from '@testing-library/react-native';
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
