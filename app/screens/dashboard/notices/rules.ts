import {
  FIRMWARE_SNACKBAR_SHOW_INTERVAL,
  FIRMWARE_SNACKBAR_SHOW_MAX_TIMES,
} from '#/config/constants';
import type { EvseFirmwareInformation, EvseSecurityLog } from '#/redux/evses/types';
import type { FirmwareNotification } from '#/redux/userProfile/types';

/** How often the user has been told of this very firmware. */
export const getShownCount = (id: string, notice?: FirmwareNotification) =>
  notice?.id === id ? (notice.snackbarShownCount ?? 0) : 0;

/** New firmware is announced twice, a day apart, or until the user has looked at it. */
export function isFirmwareNoticeDue(
  { canUpdateNow, updateAvailable, latestFirmware }: EvseFirmwareInformation,
  notice?: FirmwareNotification,
  now = Date.now(),
) {
  const id = latestFirmware?.id;
  if (!canUpdateNow || !updateAvailable || !id) return false;
  if (notice?.id !== id) return true;
  const lastShown = notice.snackbarLastShownAt ? Date.parse(notice.snackbarLastShownAt) : 0;
  return (
    !notice.snackbarSeen &&
    now - lastShown >= FIRMWARE_SNACKBAR_SHOW_INTERVAL &&
    getShownCount(id, notice) < FIRMWARE_SNACKBAR_SHOW_MAX_TIMES
  );
}

/** The first sign of tampering in the list, if it is newer than the last one that was announced. */
export function findNewTamperLog(logs: EvseSecurityLog[], lastAnnounced?: string) {
  // Without any time nobody could tell later that it was announced.
  const log = logs
    .map((each) => ({ ...each, sampled_at: each.sampled_at || each.timestamp }))
    .find(({ sampled_at, type }) => type === 'TamperDetectionActivated' && sampled_at);
  const isKnown = log && lastAnnounced && Date.parse(log.sampled_at) <= Date.parse(lastAnnounced);
  return isKnown ? undefined : log;
}
