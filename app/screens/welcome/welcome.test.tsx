/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen } from '@testing-library/react-native';
import { askForTracking } from '#/platform/tracking';
import { press, pressText } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, watchCalls } from '../../../jest/session';

jest.mock('#/platform/tracking', () => ({
  canAskForTracking: async () => true,
  askForTracking: jest.fn(async () => {}),
}));

test.each([
  ['No, thanks', 0],
  ['Allow', 1],
])(
  'a newcomer who stays goes on to the address, also with "%s" to tracking',
  async (answer, asked) => {
    await control('reset');
    const settled = watchCalls();
    await openSession('cleo');
    await settled();
    await renderScreen('Welcome', { finishedSteps: { CAR_SETUP: 'done' } });
    expect(screen.root).toHaveTextContent(
      /Hello Cleo Marsh.+Home addressVehicle make and modelHome charging setupEnergy provider and rate/,
    );
    expect(screen.getByLabelText('Done')).toBeOnTheScreen();
    await press('button-welcome-back');
    await screen.findByText(/^Going back will log you out\./);
    await pressText('No, keep going');
    expect(screen.queryByText('No, keep going')).toBeNull();
    await pressText('Continue');
    await pressText(answer);
    await untilScene('AddressCaptureOnboarding');
    expect(askForTracking).toHaveBeenCalledTimes(asked);
  },
);
