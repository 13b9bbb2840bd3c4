// A charger that comes online a minute after it was added, and whose firmware can be updated.
import type { CannotUpdateReason, UpdateStatusType } from '#/config/enumerations';
import type { EvseFirmwareInformation, EvseRecord } from '#/redux/evses/types';
import { HOUR, iso, MINUTE } from '../clock.ts';

export type SimulatedCharger = {
  record: EvseRecord;
  importedAt?: number;
  firmware: string;
  update?: {
    id: string;
    startedAt: number;
    /** Without one it runs its course. */
    status?: UpdateStatusType;
  };
};

const LATEST_FIRMWARE = '1.0.6';
const UPDATE_STARTS_AFTER = 5_000;
const UPDATE_ENDS_AFTER = 30_000;

export function chargerRecord({ record, importedAt }: SimulatedCharger, now: number): EvseRecord {
  const isNew = importedAt !== undefined && now < importedAt + MINUTE;
  const is_online = record.is_online && !isNew;
  return {
    ...record,
    is_online,
    lifecycle_state: isNew ? 'PENDING' : record.lifecycle_state,
    modified_at_externally: isNew ? null : iso(now - (is_online ? MINUTE : 5 * HOUR)),
  };
}

function updateStatus({ update }: SimulatedCharger, now: number): UpdateStatusType | undefined {
  if (!update) return undefined;
  if (update.status) return update.status;
  const running = now - update.startedAt;
  if (running < UPDATE_STARTS_AFTER) return 'IDLE';
  return running < UPDATE_ENDS_AFTER ? 'IN_PROGRESS' : 'SUCCESS';
}

const version = (number: string) => ({ id: number, publicVersion: `v${number}`, version: number });

export function firmwareOf(
  charger: SimulatedCharger,
  now: number,
  isCharging: boolean,
): EvseFirmwareInformation {
  const { update } = charger;
  const status = updateStatus(charger, now);
  const current = status === 'SUCCESS' ? LATEST_FIRMWARE : charger.firmware;
  const obstacles: [CannotUpdateReason, boolean][] = [
    ['IS_IN_PROGRESS', status === 'IDLE' || status === 'IN_PROGRESS'],
    ['ALREADY_UPDATED', current === LATEST_FIRMWARE],
    ['EVSE_OFFLINE', !chargerRecord(charger, now).is_online],
    ['EVSE_IS_CHARGING', isCharging],
  ];
  const [cannotUpdateReason] = obstacles.find(([, holds]) => holds) ?? [];
  return {
    currentFirmware: version(current),
    latestFirmware: version(LATEST_FIRMWARE),
    updateAvailable: current !== LATEST_FIRMWARE,
    canUpdateNow: !cannotUpdateReason,
    canRetry: status === 'FAILURE',
    cannotUpdateReason,
    updateStatus: update && status && { id: update.id, started: iso(update.startedAt), status },
  };
}
