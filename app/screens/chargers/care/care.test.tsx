/** @jest-environment <rootDir>/jest/withBackend.js */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getEVSE } from '#/redux/evses/slice';
import { store } from '#/redux/store';
import { clientV1 } from '#/utils/rest/client';
import { press, pressText } from '../../../../jest/press';
import { openSession, renderScreen } from '../../../../jest/render';
import { control, holdAnswer, until, watchCalls } from '../../../../jest/session';
import { isOn } from '../../../../jest/systems';
import { untilOpened, untilRead } from '../../../../jest/ways';

beforeEach(() => control('reset'));

async function openDetails(charger: object = {}) {
  await control('charger/evse-1', charger);
  await openSession('anna');
  const allAnswered = watchCalls();
  await renderScreen('ChargerDetails', { fromScene: 'Dashboard' });
  await screen.findByTestId('firmware-item');
  await allAnswered();
}

test('an update that is refused tells the reason, and the next one begins anew', async () => {
  await openDetails();
  await control('car/11', { charging_state: 'BOOST_NOW' });
  await press('firmware-item');
  await press('button-firmware-update');
  await untilRead(
    'Oops! Charging in progress',
    'Seems like your charger is currently being used to charge your car',
  );
  await control('car/11', { charging_state: 'COMPLETE' });
  const { isHeld, release } = holdAnswer('/EVSEs/evse-1/firmware/');
  await press('firmware-blocked-modal-cta');
  await until(isHeld);
  const tryAgain = () => screen.queryByTestId('firmware-blocked-modal-cta');
  expect(tryAgain()).toBeBusy();
  release();
  await waitFor(() => expect(tryAgain()).toBeNull());
  await press('firmware-item');
  await untilRead('Version v1.0.6', 'This update is recommended for all users');
  await press('button-firmware-update');
  expect(await screen.findByText('Preparing...')).toBeOnTheScreen();
  expect(screen.getByTestId('firmware-item')).toHaveTextContent(/^Firmware\d%Preparing/);
  expect(screen.queryByTestId('update-modal')).toBeNull();
});

test('a failed update is tried again', async () => {
  await openSession('ben');
  await control('charger/evse-2', { is_online: true });
  await renderScreen('ChargerDetails', {});
  await press('firmware-item');
  await untilRead('We could not complete your firmware update. You can try again.');
  await press('firmware-blocked-modal-cta');
  expect(await screen.findByText('Preparing...')).toBeOnTheScreen();
});

test.each([
  ['an offline charger', { is_online: false }, 'Offline', 'Serial number', true],
  ['an Enel X charger', { is_online: false, make: 'ENEL X' }, 'Offline', 'ID', false],
  ['a charger that is online', {}, 'Online', 'Serial number', false],
])('%s has help for its connection: %j', async (_, charger, status, number, hasHelp) => {
  await openDetails(charger);
  expect(screen.getByTestId('row-charger-status')).toHaveTextContent(`Status${status}`);
  const { make = 'EO' } = charger as { make?: string };
  await untilRead('Manufacturer', make, 'Model', 'Mini Pro 3', number, 'EO123456');
  await fireEvent.press(screen.getByText('Status'));
  const help = 'Your charger has lost connection';
  if (!hasHelp) {
    expect(screen.queryByText(help)).toBeNull();
    await press('row-charger-logs');
    await untilRead('The physical tamper detection sensor was triggered', 'Booted');
    return;
  }
  expect(await screen.findByText(help)).toBeOnTheScreen();
  expect(screen.getByText(/^Last contacted: (Yesterday )?\d+:\d\d [AP]M$/)).toBeOnTheScreen();
  await pressText('Troubleshooting');
  await untilOpened(/\/help\/offline/);
});

test.each([
  [404, 'No logs found'],
  [500, 'Try again'],
])('security logs that are answered with %i show "%s"', async (status, text) => {
  await openSession('anna');
  await control('next', { path: '/EVSEs/security_logs', status });
  await renderScreen('ChargerLogs');
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('a security log tells when it was, by the clock at home', async () => {
  const allAnswered = watchCalls();
  await openSession('anna');
  await allAnswered();
  const log = { type: 'FirmwareUpdated', timestamp: '2024-07-05T13:08:00Z' };
  jest.spyOn(clientV1, 'request').mockResolvedValueOnce({ data: [log] });
  await renderScreen('ChargerLogs');
  await untilRead(
    'Firmware updated',
    'Fri, Jul 5, 2024 2:08 PM',
    'The charger’s firmware was updated.',
  );
});

test('the lock shows what the charger has, also after a refused change', async () => {
  await openSession('gil');
  await renderScreen('ChargerLock');
  const lock = await screen.findByTestId('switch-charger-lock');
  await untilRead('Smart lock', 'Unlocks to allow smart and boost charging');
  await untilRead('Vacation lock', 'Disables all charging');
  await press('button-about-lock');
  expect(await screen.findByText('About lock settings')).toBeOnTheScreen();
  await press('close-icon');
  await control('next', { path: '/EVSEs/evse-5', method: 'PATCH', status: 500 });
  await fireEvent(lock, 'valueChange', true);
  await waitFor(() => expect(store.getState().evses.error).not.toBeNull());
  expect(isOn(lock)).toBe(false);
  await fireEvent(lock, 'valueChange', true);
  await waitFor(() => expect(getEVSE(store.getState())?.lock_mode).toBe('SMART'));
  expect(await screen.findByText('Settings saved.')).toBeOnTheScreen();
  expect(isOn(lock)).toBe(true);
  await press('radio-LOCKED');
  await waitFor(() => expect(getEVSE(store.getState())?.lock_mode).toBe('LOCKED'));
  await fireEvent(lock, 'valueChange', false);
  await waitFor(() => expect(getEVSE(store.getState())?.lock_mode).toBe('UNLOCKED'));
});
