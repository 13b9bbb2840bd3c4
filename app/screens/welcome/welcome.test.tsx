/** @jest-environment <rootDir>/jest/withBackend.js */
import { screen } from '@testing-library/react-native';
import { askForTracking } from '#/platform/tracking';
import { press, pressText } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, watchCalls } from '../../../jest/session';
import { untilRead } from '../../../jest/ways';

// Jest hoists this call above the imports, so the `askForTracking` imported at the top is already
// the mock.
jest.mock('#/platform/tracking', () => ({
  // Always true, so the explaining modal is not skipped on the platform's account.
  canAskForTracking: async () => true,
  askForTracking: jest.fn(async () => {}),
}));

// Each row pairs the button to press with the number of system questions expected.
test.each([
  ['No, thanks', 0],
  ['Allow', 1],
])(
  'a newcomer who stays goes on to the address, also with "%s" to tracking',
  async (answer, asked) => {
    await control('reset');
    // The watch starts before the session opens, so calls made while opening are covered when it
    // is awaited.
    const settled = watchCalls();
    await openSession('cleo');
    await settled();
    await renderScreen('Welcome', { finishedSteps: { CAR_SETUP: 'done' } });
    await untilRead(
      'Hello Cleo MarshWelcome to OrvaneTo smart charge, add details about your',
      'Home addressVehicle make and modelHome charging setupEnergy provider and rateContinue',
    );
    // `getByLabelText` fails on none and on several matches, so exactly one step must be marked as
    // done.
    expect(screen.getByLabelText('Done')).toBeOnTheScreen();
    await press('button-welcome-back');
    await untilRead(
      'Are you sure?Going back will log you out. ',
      'Your information is saved, so you can pick up where you left off. ',
      'Yes, log outNo, keep going',
    );
    await pressText('No, keep going');
    // `queryByText` returns null where `getByText` would throw, which is what a check for absence
    // needs.
    expect(screen.queryByText('No, keep going')).toBeNull();
    await pressText('Continue');
    await untilRead(
      'Personalize your experienceWe would like to improve your experience by understanding ',
      'how you discovered Orvane. We don’t use this data for any other purpose.AllowNo, thanks',
    );
    await pressText(answer);
    await untilScene('AddressCaptureOnboarding');
    expect(screen.queryByText(answer)).toBeNull();
    // With the refusal first, 0 and then 1 hold even if the mock keeps its calls between rows.
    expect(askForTracking).toHaveBeenCalledTimes(asked);
  },
);

test('a newcomer who goes back is logged out', async () => {
  await control('reset');
  await openSession('cleo');
  await renderScreen('Welcome', {});
  await press('button-welcome-back');
  await pressText('Yes, log out');
  await untilScene('landing');
});
