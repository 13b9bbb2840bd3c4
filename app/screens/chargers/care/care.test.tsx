/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { UpdateStatusType } from '#/config/enumerations';
import { push } from '#/navigation/navigationService';
import { getEVSE, getEVSEFirmwareSuccess } from '#/redux/evses/slice';
import type { EvseFirmwareInformation } from '#/redux/evses/types';
import { store } from '#/redux/store';
import { clientV1 } from '#/utils/rest/client';
import { press, pressText } from '../../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../../jest/render';
import { control, holdAnswer, until, watchCalls } from '../../../../jest/session';
import { isOn } from '../../../../jest/systems';
import { untilOpened, untilRead } from '../../../../jest/ways';
import { getLastContact } from './lastContact';

const HIDDEN = { includeHiddenElements: true };

beforeEach(() => control('reset'));

async function openDetails(charger: object = {}) {
  await control('charger/evse-1', charger);
  await openSession('anna');
  const allAnswered = watchCalls();
  await renderScreen('ChargerDetails', { fromScene: 'Dashboard' });
  await screen.findByTestId('firmware-item');
  await allAnswered();
}

test('a charger that still waits for its approval says so, also while it is online', async () => {
  await openDetails({ lifecycle_state: 'PENDING', is_online: true });
  expect(screen.getByTestId('row-charger-status')).toHaveTextContent('StatusWaiting');
});

test('an update that is refused tells the reason, and the next one begins anew', async () => {
  await openDetails();
  await control('car/11', { charging_state: 'BOOST_NOW' });
  await press('firmware-item');
  await press('button-firmware-update');
  await untilRead(
    'Oops! Charging in progress',
    'Seems like your charger is currently being used to charge your car',
    'Once you have stopped charging please try again.',
    'Try again',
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
  await untilRead(
    'Firmware update is available',
    'Version v1.0.6',
    'This update is recommended for all users',
    'Updates take 10-30 minutes',
    'Update',
  );
  await press('button-firmware-update');
  expect(await screen.findByText('Preparing...')).toBeOnTheScreen();
  expect(screen.getByTestId('firmware-item')).toHaveTextContent(/^Firmware\d%Preparing/);
  expect(screen.queryByTestId('update-modal')).toBeNull();
});

test('a failed update is tried again', async () => {
  await openSession('ben');
  await control('charger/evse-2', { is_online: true });
  await renderScreen('ChargerDetails', {});
  await untilRead('Firmware', 'Update failed');
  await screen.findByText('We could not complete your firmware update');
  await press('firmware-item');
  await untilRead(
    'Oops! Failed while updating',
    'We could not complete your firmware update. You can try again.',
    'Try again',
  );
  await press('firmware-blocked-modal-cta');
  expect(await screen.findByText('Preparing...')).toBeOnTheScreen();
});

const version = (publicVersion: string) => ({ id: publicVersion, publicVersion, version: '' });

/** The charger answers with this about its firmware. */
const tellFirmware = (facts: Partial<EvseFirmwareInformation>) =>
  act(async () => {
    const information = {
      currentFirmware: version('v1.0.5'),
      latestFirmware: version('v1.0.6'),
      updateAvailable: true,
      canUpdateNow: false,
      ...facts,
    };
    store.dispatch(getEVSEFirmwareSuccess({ information }));
  });

const run = (status: UpdateStatusType) => ({
  updateStatus: { id: '1', started: new Date().toISOString(), status },
});

test.each<[string[], Partial<EvseFirmwareInformation>]>([
  [
    ["You're already up to date", 'Seems like your charger firmware is already up to date.'],
    { cannotUpdateReason: 'ALREADY_UPDATED' },
  ],
  [
    [
      'Oops! Something went wrong',
      'Your charger does not support firmware updates from this app. Please check with your manufacturer.',
      'Please update it in your charger maker’s app.',
    ],
    { cannotUpdateReason: 'CANT_MANAGE_FIRMWARE' },
  ],
  [
    [
      'Oops! Your charger is offline',
      'Seems like your charger is currently offline.',
      'Check your charger is connected to the internet and try again.',
      'Try again',
    ],
    { cannotUpdateReason: 'EVSE_OFFLINE' },
  ],
  [
    [
      'Oops! Something went wrong',
      'We could not start your firmware update.',
      'Check your charger is online and not charging, or try again later.',
      'Try again',
    ],
    {},
  ],
  [
    [
      'Oops! Failed while updating',
      'We could not complete your firmware update. Try again later or contact your manufacturer.',
    ],
    run('FAILURE'),
  ],
])('firmware that can’t be updated now says why: %j', async (texts, facts) => {
  await openDetails();
  await tellFirmware(facts);
  await press('firmware-item');
  await untilRead(...texts);
  expect(screen.queryAllByText('Try again')).toHaveLength(texts.includes('Try again') ? 1 : 0);
});

test('an update of an unknown version can be started, too', async () => {
  await openDetails();
  await tellFirmware({ canUpdateNow: true, latestFirmware: undefined });
  await press('firmware-item');
  expect(await screen.findByTestId('button-firmware-update')).toBeOnTheScreen();
});

test('the firmware’s row tells how an update goes, and then which version there is', async () => {
  await openDetails();
  const row = () => screen.getByTestId('firmware-item');
  await tellFirmware(run('IN_PROGRESS'));
  expect(row()).toHaveTextContent(/^Firmware\d%Installing\.\.\.$/);
  await untilRead(
    'Updating has started! During this time, you can leave the app, but be sure to keep the charger online and unplugged.',
  );
  await tellFirmware(run('SUCCESS'));
  expect(row()).toHaveTextContent('Firmware100%Installed');
  await untilRead('Your firmware is up to date!');
  await tellFirmware({ currentFirmware: version('v1.0.7'), updateAvailable: false });
  expect(row()).toHaveTextContent('Firmwarev1.0.7Up to date');
});

test.each([
  ['an offline charger', { is_online: false }, 'Offline', 'Serial number', true],
  ['an Enel X charger', { is_online: false, make: 'ENEL X' }, 'Offline', 'ID', false],
  ['a charger that is online', {}, 'Online', 'Serial number', false],
])('%s has help for its connection: %j', async (_, charger, status, number, hasHelp) => {
  await openDetails(charger);
  const { make = 'EO' } = charger as { make?: string };
  for (const text of [
    `^Status${status}`,
    'Last contacted(Yesterday )?\\d+:\\d\\d [AP]M',
    `Manufacturer${make}`,
    'ModelMini Pro 3',
    `${number}EO123456`,
    'FirmwareUpdate available',
    'Charger Logs',
    'Your charger partner$',
  ]) {
    expect(screen.getByTestId('charger-container')).toHaveTextContent(new RegExp(text));
  }
  await fireEvent.press(screen.getByText('Status'));
  const help = 'Your charger has lost connection';
  if (!hasHelp) {
    expect(screen.queryByText(help)).toBeNull();
    await press('row-charger-logs');
    await untilRead('The physical tamper detection sensor was triggered', 'Booted');
    await press('navbar-back');
    await untilScene('ChargerDetails');
    return;
  }
  await untilRead(
    help,
    'Turn your charger off, wait 30 seconds and turn it on again. If that doesn’t help, please contact your installer or the manufacturer.',
    'Troubleshooting',
  );
  expect(screen.getByText(/^Last contacted: (Yesterday )?\d+:\d\d [AP]M$/)).toBeOnTheScreen();
  await pressText('Troubleshooting');
  await untilOpened(/\/help\/offline/);
  await waitFor(() => expect(screen.queryByText(help, HIDDEN)).toBeNull());
});

test.each([
  ['Dashboard', 'ChargerLogs'],
  [undefined, 'Settings'],
] as const)('the charger’s page that %s has opened goes back to %s', async (fromScene, place) => {
  await openSession('anna');
  await renderScreen('ChargerLogs');
  await act(async () => push('ChargerDetails', { fromScene }));
  await press('navbar-back');
  await untilScene(place);
});

test.each([
  [
    404,
    ['No logs found', 'Your charger may not support logs yet, or we have not received any so far.'],
  ],
  [500, ["We couldn't get your security logs right now."]],
])('security logs that are answered with %i show %j', async (status, texts) => {
  await openSession('anna');
  await control('next', { path: '/EVSEs/security_logs', status });
  await renderScreen('ChargerLogs');
  await untilRead(...texts);
  expect(screen.queryAllByText('Try again')).toHaveLength(status === 500 ? 1 : 0);
});

const LOGS = {
  FirmwareUpdated: ['Firmware updated', 'The charger’s firmware was updated.'],
  TamperDetectionActivated: [
    'Tamper detection',
    'The physical tamper detection sensor was triggered',
  ],
  StartupOfTheDevice: ['Booted', 'The charger was started.'],
  ResetOrReboot: ['Rebooted', 'The charger was reset or restarted.'],
  SettingSystemTime: ['System time changed', 'The charger’s clock was set.'],
  SecurityLogWasCleared: ['Security log cleared', 'The charger’s security log was cleared.'],
  ReconfigurationOfSecurityParameters: [
    'Security configuration change',
    'Security settings of the charger, such as keys or the security profile, were changed.',
  ],
  FailedToAuthenticateAtCentralSystem: [
    'Authentication failed',
    'The charger’s login was refused by the central system.',
  ],
  MemoryExhaustion: ['Memory is getting full', 'The charger’s memory is getting full.'],
};

test('a security log tells when it was, by the clock at home', async () => {
  const allAnswered = watchCalls();
  await openSession('anna');
  await allAnswered();
  const data = Object.keys(LOGS).map((type) => ({ type, timestamp: '2024-07-05T13:08:00Z' }));
  jest.spyOn(clientV1, 'request').mockResolvedValueOnce({ data });
  await renderScreen('ChargerLogs');
  await untilRead('Charger Logs', 'Firmware updated');
  for (const [title, text] of Object.values(LOGS)) {
    await untilRead(title, 'Fri, Jul 5, 2024 2:08 PM', text);
  }
});

test('the lock shows what the charger has, also after a refused change', async () => {
  await openSession('gil');
  await renderScreen('ChargerLock');
  const lock = await screen.findByTestId('switch-charger-lock');
  await untilRead(
    'Lock your charger',
    'To prevent unauthorized use, the charger lock disables your charger.',
    'Charger lock',
    'Smart lock',
    'Unlocks to allow smart and boost charging',
    'Vacation lock',
    'Disables all charging',
    'If your charger loses internet connection, it can’t lock. There may be a delay before your charger responds to Lock or Unlock messages.',
  );
  await press('button-about-lock');
  await screen.findByText('About lock settings');
  await untilRead(
    'Smart lock',
    'Unlocks automatically to allow you to smart or boost charge.',
    'Remember: Your charger will still be able to dispense power, but only during smart charging or when you tap boost 🔌',
    'Vacation lock',
    'Disables all charging.',
    "Remember: You won't be able to charge at all if vacation lock is on 🔐",
  );
  await press('close-icon');
  await waitFor(() => expect(screen.queryByText('About lock settings')).toBeNull());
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

test('who opens the lock of an offline charger learns that it may be open', async () => {
  await control('charger/evse-5', { is_online: false });
  await openSession('gil');
  await renderScreen('ChargerLock');
  await untilRead('Your charger has lost connection. It may unlock during this period.');
});

test.each([
  [3, /^Last [A-Z][a-z]+day \d+:\d\d [AP]M$/],
  [30, /^[A-Z][a-z]{2}, [A-Z][a-z]{2} \d+(, \d{4})? \d+:\d\d [AP]M$/],
])('a charger that was last heard of %i days ago tells the day', (days, expected) => {
  const time = new Date(Date.now() - days * 24 * 3_600_000).toISOString();
  expect(getLastContact(time, 'Europe/London')).toMatch(expected);
});
