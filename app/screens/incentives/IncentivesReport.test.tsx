/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen } from '@testing-library/react-native';
import { API_CONFIG_V2 } from '#/config/apiConfig';
import { renderScreen } from '../../../jest/render';
import { read, signIn } from '../../../jest/session';

test('the full report shows the intervals of a session and what they add up to', async () => {
  await signIn('fay');
  const [session] = await read<{ id: string }[]>(API_CONFIG_V2.getChargeHistoryEndpoint(61), 2);
  await renderScreen('IncentivesReport', { chargingSessionId: session.id });
  expect(await screen.findByText('TOTAL')).toBeOnTheScreen();
  expect(screen.getAllByText(/\d:\d\d - \d+:\d\d [AP]M/).length).toBeGreaterThan(1);
});
