/*
 * Checks when new firmware is announced and which tamper log counts as new. The times are set back
 * from one fixed moment, so the results don't depend on when the tests run.
 */
import type { EvseFirmwareInformation, EvseSecurityLog } from '#/redux/evses/types';
import type { FirmwareNotification } from '#/redux/userProfile/types';
import { findNewTamperLog, isFirmwareNoticeDue } from './rules';

const NOW = Date.parse('2026-05-10T12:00:00Z');
const hoursAgo = (hours: number) => new Date(NOW - hours * 60 * 60 * 1000).toISOString();

const version = (id: string) => ({ id, publicVersion: id, version: id });
const information: EvseFirmwareInformation = {
  currentFirmware: version('1'),
  latestFirmware: version('2'),
  updateAvailable: true,
  canUpdateNow: true,
};
/**
 * By default the latest release was announced once, a day ago, and is due again, so a single
 * change is enough to hold it back.
 */
const shown = (changes: Partial<FirmwareNotification> = {}): FirmwareNotification => ({
  id: '2',
  indicatorSeen: false,
  snackbarSeen: false,
  snackbarLastShownAt: hoursAgo(24),
  snackbarShownCount: 1,
  ...changes,
});

// The limit itself counts as due: 24 hours after the last announcement passes, 23 hours doesn't.
test.each([
  ['never announced', undefined, {}, true],
  ['an older release was looked at', shown({ id: '1', snackbarSeen: true }), {}, true],
  ['announced a day ago', shown(), {}, true],
  ['announced within the day', shown({ snackbarLastShownAt: hoursAgo(23) }), {}, false],
  ['announced twice', shown({ snackbarShownCount: 2 }), {}, false],
  ['looked at', shown({ snackbarSeen: true }), {}, false],
  ['up to date', undefined, { updateAvailable: false }, false],
  ['busy', undefined, { canUpdateNow: false }, false],
])('new firmware, %s', (_, notice, changes, isDue) => {
  expect(isFirmwareNoticeDue({ ...information, ...changes }, notice, NOW)).toBe(isDue);
});

const log = (type: string, hours: number): EvseSecurityLog => ({
  type,
  timestamp: hoursAgo(hours),
  sampled_at: hoursAgo(hours),
});
const tamper = (hours: number) => log('TamperDetectionActivated', hours);

// The last column names the expected log by its age. In the first row the log from five hours ago
// wins because it stands first in the list; in the third, equal times count as already announced.
test.each([
  ['the first one counts', [log('FirmwareUpdated', 1), tamper(5), tamper(2)], undefined, 5],
  ['a later one is new', [tamper(5)], hoursAgo(6), 5],
  ['the same one isn’t', [tamper(5)], hoursAgo(5), undefined],
  ['nobody touched it', [log('FirmwareUpdated', 1)], undefined, undefined],
])('tampering: %s', (_, logs, last, hours) => {
  expect(findNewTamperLog(logs, last)?.sampled_at).toBe(hours && hoursAgo(hours));
});
