// Firmware updates for developers: an edition can have the app answer for a charger that has none.
import { readConfig } from '#/config/appConfig';
import { getIsInDevMode } from '#/config/build';
import type { UpdateStatusType } from '#/config/enumerations';
import type { EvseFirmwareInformation, FirmwareUpdateAnswer } from './types';

export const isFirmwareSimulated = () =>
  getIsInDevMode() && Boolean(readConfig('FIRMWARE_UPDATE_DEMO'));

const started = new Date().toISOString();
const run = (status: UpdateStatusType) => ({ id: '1', started, status });

const AVAILABLE: EvseFirmwareInformation = {
  canUpdateNow: true,
  currentFirmware: { id: '1', publicVersion: 'v1.0.5', version: 'v1.0.5 (evsehded)' },
  latestFirmware: { id: '1', publicVersion: 'v1.0.6', version: 'v1.0.6 (dksjdekjd)' },
  updateAvailable: true,
};
const BLOCKED: EvseFirmwareInformation = {
  ...AVAILABLE,
  canUpdateNow: false,
  cannotUpdateReason: 'EVSE_OFFLINE',
};
const IN_PROGRESS: EvseFirmwareInformation = {
  ...AVAILABLE,
  canUpdateNow: false,
  cannotUpdateReason: 'IS_IN_PROGRESS',
  updateStatus: run('IN_PROGRESS'),
};
const UPDATED: EvseFirmwareInformation = {
  canUpdateNow: false,
  cannotUpdateReason: 'ALREADY_UPDATED',
  currentFirmware: AVAILABLE.latestFirmware,
  latestFirmware: AVAILABLE.latestFirmware,
  updateAvailable: false,
  updateStatus: run('SUCCESS'),
};
const FAILED: EvseFirmwareInformation = {
  ...AVAILABLE,
  canRetry: true,
  updateStatus: run('FAILURE'),
};

/** What the charger tells next. An update ends at the second look; one in two fails. */
export function getDemoFirmwareResponse(known: EvseFirmwareInformation | null) {
  switch (known?.updateStatus?.status) {
    case 'IDLE':
      return IN_PROGRESS;
    case 'IN_PROGRESS':
      return Math.random() < 0.5 ? FAILED : UPDATED;
    case 'SUCCESS':
      return BLOCKED;
    case 'FAILURE':
      return known?.canRetry ? AVAILABLE : FAILED;
    default:
      return AVAILABLE;
  }
}

export const getDemoStartUpdateResponse = (
  known: EvseFirmwareInformation | null,
): FirmwareUpdateAnswer =>
  known?.canUpdateNow ? run('IDLE') : { description: 'failed', reason: 'EVSE_IS_CHARGING' };
