/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen } from '@testing-library/react-native';
import { press } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { untilRead } from '../../../jest/ways';

test('the full report shows the intervals of a session and what they add up to', async () => {
  await openSession('fay');
  await renderScreen('IncentivesReport', { chargingSessionId: 'session-61-198' });
  await screen.findByText('TOTAL');
  for (const text of [
    /^Incentives reportINTERVAL \(TIME\)EARNED \(\$\)ENERGY\(kWh\)RATE \(\$\/kWh\)/,
    /11:00 - 11:30 PMUS\$0.092.28US\$0.04/,
    /TOTALUS\$2.1638.17$/,
  ]) {
    expect(screen.getByTestId('screen-incentives-report')).toHaveTextContent(text);
  }
  await press(screen.getByLabelText('Help'));
  await untilScene('IncentivesHelp');
  await untilRead(
    ...['Help', 'How we calculate incentives'],
    'Your incentive follows the real-time price of power while your car charges.',
  );
});
