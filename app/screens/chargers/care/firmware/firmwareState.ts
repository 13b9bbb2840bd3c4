import { isFirmwareUpdating } from '#/redux/evses/slice';
import type { EvseFirmwareInformation } from '#/redux/evses/types';

export type FirmwareUIState =
  'UP_TO_DATE' | 'UPDATE_AVAILABLE' | 'UPDATE_IN_PROGRESS' | 'UPDATE_SUCCESSFUL' | 'UPDATE_FAILED';

/** What the user is told of the firmware. The last update counts until there is a newer release. */
export function getFirmwareUIState(information: EvseFirmwareInformation): FirmwareUIState {
  const { canUpdateNow, updateAvailable, updateStatus } = information;
  if (isFirmwareUpdating(information)) return 'UPDATE_IN_PROGRESS';
  if (updateStatus?.status === 'FAILURE') return 'UPDATE_FAILED';
  const isDone = updateStatus?.status === 'SUCCESS';
  if (updateAvailable && (canUpdateNow || !isDone)) return 'UPDATE_AVAILABLE';
  return isDone ? 'UPDATE_SUCCESSFUL' : 'UP_TO_DATE';
}

const MINUTE = 60_000;

/** An estimate that rises steeply and then flattens: nobody tells how far an update is. */
export function estimateProgress(started: string, now: number) {
  const minutes = Math.max(0, now - Date.parse(started)) / MINUTE;
  return Math.round((Math.atan(minutes / 5) / (Math.PI / 2)) * 100);
}
