import type { EvseFirmwareInformation } from '#/redux/evses/types';
import { estimateProgress, getFirmwareUIState } from './firmwareState';

const version = { id: '1', publicVersion: 'v1', version: '1' };

test.each([
  [undefined, { updateAvailable: false }, 'UP_TO_DATE'],
  [undefined, { updateAvailable: true }, 'UPDATE_AVAILABLE'],
  ['IDLE', { updateAvailable: true }, 'UPDATE_IN_PROGRESS'],
  ['SCHEDULED', { updateAvailable: true }, 'UPDATE_IN_PROGRESS'],
  ['RETRYING', { updateAvailable: true }, 'UPDATE_IN_PROGRESS'],
  // What a newer server may say.
  [
    'DOWNLOADING',
    { updateAvailable: true, cannotUpdateReason: 'IS_IN_PROGRESS' },
    'UPDATE_IN_PROGRESS',
  ],
  ['ROLLED_BACK', { updateAvailable: true, canUpdateNow: true }, 'UPDATE_AVAILABLE'],
  ['SUCCESS', { updateAvailable: false }, 'UPDATE_SUCCESSFUL'],
  ['SUCCESS', { updateAvailable: true }, 'UPDATE_SUCCESSFUL'],
  ['SUCCESS', { updateAvailable: true, canUpdateNow: true }, 'UPDATE_AVAILABLE'],
  ['FAILURE', { updateAvailable: true, canUpdateNow: true }, 'UPDATE_FAILED'],
])('after a run that is %s, firmware with %j shows as %s', (status, facts, expected) => {
  const information = {
    currentFirmware: version,
    latestFirmware: version,
    canUpdateNow: false,
    updateStatus: status && { id: '1', started: '', status },
    ...facts,
  } as EvseFirmwareInformation;
  expect(getFirmwareUIState(information)).toBe(expected);
});

test.each([
  ['10:00:00', 0],
  ['10:01:00', 13],
  ['10:05:00', 50],
  ['10:30:00', 89],
  ['09:59:00', 0],
])('at %s an update that began at 10:00 shows %i percent', (time, expected) => {
  const day = '2024-03-04T';
  expect(estimateProgress(`${day}10:00:00Z`, Date.parse(`${day}${time}Z`))).toBe(expected);
});
