/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { handleDeepLink } from '#/navigation/appLinks';
import { navigate, reset } from '#/navigation/navigationService';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { store } from '#/redux/store';
import { press } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, read, signIn, until, watchCalls } from '../../../jest/session';
import { untilRead } from '../../../jest/ways';

const ANNAS_CAR = 11;
const PATH = `/devices/${ANNAS_CAR}`;

const open = () => renderScreen('ChargeLimit', { vehicleId: ANNAS_CAR });

const move = async (steps: number) => {
  const slider = await screen.findByRole('adjustable');
  const nativeEvent = { actionName: steps > 0 ? 'increment' : 'decrement' };
  for (let step = 0; step < Math.abs(steps); step++) {
    await fireEvent(slider, 'accessibilityAction', { nativeEvent });
  }
};

/** An accordion shows its sections once they are measured, which only a phone does by itself. */
async function measureSections() {
  const isHidden = { includeHiddenElements: true };
  for (const section of await screen.findAllByTestId(/^hidden-accordion-content/, isHidden)) {
    await fireEvent(section, 'layout', { nativeEvent: { layout: { height: 100 } } });
  }
}

const getStoredLimit = async () => (await read<any>(`${PATH}/`)).max_charge_percent;

beforeEach(async () => {
  await control('reset');
  await signIn('anna');
});

test('a failed load can be tried again', async () => {
  await control('next', { path: PATH, status: 500 });
  await open();
  await press('button-load-retry');
  expect(await screen.findByText('90%')).toBeOnTheScreen();
  await untilRead(
    'Set your charge limit',
    'Maximum charge',
    'Stops charging at this limit (50-100%).',
    ...['90%', '50%', '100%', 'Save'],
  );
  await press('navbar-help-btn');
  await press(await screen.findByLabelText('Close'));
  await waitFor(() => expect(screen.queryByText('Charge limits')).toBeNull());
});

test('a failed save is told until the limit is moved, and sent again from its message', async () => {
  await open();
  await move(-2);
  await control('next', { path: PATH, status: 500 });
  await press(screen.getByTestId('save-charge-limit-button'));
  await untilRead('Oops! Unable to save charge limit. Tap to try again.');
  expect(await getStoredLimit()).toBe(90);
  await move(-1);
  expect(screen.queryByText(/Unable to save charge limit/)).toBeNull();
  await control('next', { path: PATH, status: 500 });
  await press(screen.getByTestId('save-charge-limit-button'));
  await press(await screen.findByText(/Unable to save charge limit/));
  await untilRead("We've saved your settings. It may take a while for your vehicle to update.");
  expect(await getStoredLimit()).toBe(87);
});

test('a limit that was saved although the answer is lost counts as saved', async () => {
  await open();
  await move(-2);
  await control('next', { path: PATH, method: 'PATCH', lost: true });
  const settled = watchCalls();
  await press(screen.getByTestId('save-charge-limit-button'));
  await settled();
  await waitFor(() => expect(screen.getByTestId('save-charge-limit-button')).toBeDisabled());
  expect(screen.queryByText(/Unable to save charge limit/)).toBeNull();
});

test.each([
  ["Don't save", 90],
  ['Save', 88],
])(
  'a link elsewhere closes what is open, and asks about a changed limit: "%s"',
  async (answer, limit) => {
    await renderScreen('TabStack', { screen: 'Dashboard' });
    await act(async () => navigate('ChargeLimit', { vehicleId: ANNAS_CAR }));
    await move(-2);
    await press('navbar-help-btn');
    expect(await screen.findByText('Charge limits')).toBeOnTheScreen();
    await measureSections();
    await untilRead(
      'Maximum charge limit',
      'Your car stops charging at this level whenever it charges, at home or on the go.',
      "Connecting to your vehicle's app",
      'The limit is the same in this app and in your car maker’s app.',
    );
    const follow = () => act(async () => handleDeepLink('https://app.test/applinks/stats'));
    await follow();
    expect(screen.queryByText('Charge limits')).toBeNull();
    await untilScene('ChargeLimit');
    await untilRead(
      'Save changes?',
      "Your edits haven't been saved. Would you like to save your new charge limit?",
      'Save',
      "Don't save",
    );
    // The page has such a button, too.
    await press(screen.getAllByText(answer).slice(-1)[0]);
    await untilScene('TabStack');
    expect(await getStoredLimit()).toBe(limit);
  },
);

test('the end of the session asks nobody', async () => {
  await open();
  await move(-2);
  await act(async () => reset({ name: 'landing' }));
  await untilScene('landing');
});

test('a full car isn’t called so any more once its limit is higher', async () => {
  await control(`car/${ANNAS_CAR}`, { charge_level_percentage: await getStoredLimit() });
  await openSession('anna');
  const getState = () => carStatusByIdSelector(store.getState())?.charging_state;
  await until(() => getState() === 'COMPLETE');
  await open();
  await move(5);
  await press(screen.getByTestId('save-charge-limit-button'));
  await until(() => getState() === 'SMART_SCHEDULED');
});
