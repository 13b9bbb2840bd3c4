/*
 * Tests when useUpdates looks for an update, offers it and installs it. The update module and the
 * alert are mocked, so a test sets what a look finds and reads the offer from the alert's last
 * call: title, message, buttons and a function that tells of its closing. Mounting the hook makes
 * the first look, and reopenApp plays a return to the app after a given time.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppProviders } from '#/AppProviders';
import { showAlert } from '#/platform/alert';
import { findUpdate, installUpdate } from '#/platform/updates';
import { logError } from '#/utils/crashReporting';
import { netInfoStore } from '#/utils/stores/netInfoStore';
import { reopenApp } from '../../../jest/appState';
import { MINUTE } from '../../../jest/clock';
import { useUpdates } from './useUpdates';

jest.mock('#/config/build', () => ({
  ...jest.requireActual('#/config/build'),
  getIsInDevMode: () => false,
}));
jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));
// Replaces the whole module without requireActual, so any further export that the rendered code
// comes to use has to be added here.
jest.mock('#/platform/updates', () => ({
  findUpdate: jest.fn(),
  installUpdate: jest.fn(async () => {}),
  getRunningUpdateLabel: () => undefined,
  useDownload: () => ({ isDownloading: false, progress: null }),
}));
jest.mock('#/utils/crashReporting', () => ({
  ...jest.requireActual('#/utils/crashReporting'),
  logError: jest.fn(),
}));

const find = jest.mocked(findUpdate);
const alert = jest.mocked(showAlert);

/** Presses the first button of the last offer: the one that puts an optional update off. */
const pressFirst = () => act(async () => alert.mock.lastCall?.[2][0].onPress?.());

// This clears the recorded calls but not the set results: what find was told to return lasts into
// the next test, so each test sets its own.
beforeEach(() => jest.clearAllMocks());
// An offer that stays open would be the only one.
afterEach(() => alert.mock.lastCall?.[3]?.());

test('an offer whose place another dialog has taken is made again at the next return', async () => {
  find.mockResolvedValue({ id: 'replaced', isMandatory: false });
  await renderHook(useUpdates, { wrapper: AppProviders });
  // Closes the offer without pressing a button, as when another dialog takes its place. The update
  // was not put off, so even a short absence brings the offer back.
  alert.mock.lastCall?.[3]?.();
  await reopenApp(5);
  expect(alert).toHaveBeenCalledTimes(2);
});

test('an update that was put off is offered again only after the next one appears', async () => {
  find.mockResolvedValue({ id: 'first', isMandatory: false });
  await renderHook(useUpdates, { wrapper: AppProviders });
  expect(alert).toHaveBeenCalledTimes(1);
  await pressFirst();
  // The same id is found after a long absence, but it was put off, so the count stays at 1. The
  // new id 'second' then raises it to 2.
  await reopenApp(5 * MINUTE);
  expect(alert).toHaveBeenCalledTimes(1);
  find.mockResolvedValue({ id: 'second', isMandatory: false });
  await reopenApp(5 * MINUTE);
  expect(alert).toHaveBeenCalledTimes(2);
  await pressFirst();
  // The id that was just put off comes back as mandatory, and that alone is enough for a third
  // offer.
  find.mockResolvedValue({ id: 'second', isMandatory: true });
  await reopenApp(5 * MINUTE);
  expect(alert).toHaveBeenCalledTimes(3);
});

test.each([
  [true, 'An update is available that must be installed.', ['Continue']],
  [false, 'An update is available. Would you like to install it?', ['Ignore', 'Install']],
])('an update that is mandatory: %s can be installed', async (isMandatory, question, labels) => {
  find.mockResolvedValue({ id: 'wanted', isMandatory });
  await renderHook(useUpdates, { wrapper: AppProviders });
  const [title, message, buttons] = alert.mock.lastCall ?? [];
  expect([title, message]).toEqual(['Update available', question]);
  expect(buttons?.map(({ text }) => text)).toEqual(labels);
  // The last button is the one that installs in both cases: 'Continue' when it stands alone,
  // 'Install' when it follows 'Ignore'.
  await act(async () => buttons?.at(-1)?.onPress?.());
  expect(installUpdate).toHaveBeenCalledTimes(1);
});

test('a return after seconds looks for none', async () => {
  find.mockResolvedValue(undefined);
  await renderHook(useUpdates, { wrapper: AppProviders });
  await reopenApp(5);
  // The one call is from mounting. That look succeeded, though it found nothing, so a return after
  // so short a time makes no other.
  expect(find).toHaveBeenCalledTimes(1);
});

test.each([
  ['without a network is no fault', false, 0],
  ['with a network is reported', true, 1],
])('a look for updates that fails %s', async (_, isInternetReachable, reports) => {
  // Has to be set before the hook is rendered, since the first look fails during mounting.
  netInfoStore.setState({ isInternetReachable });
  find.mockRejectedValue(new Error('The update server could not be reached.'));
  await renderHook(useUpdates, { wrapper: AppProviders });
  await reopenApp(5);
  // A failed look is repeated even after a short absence, so there are two failures, one at
  // mounting and one at the return: 2 × 1 = 2 reports with a network, 2 × 0 = 0 without.
  expect(logError).toHaveBeenCalledTimes(2 * reports);
});
