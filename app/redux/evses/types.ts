import type { CannotUpdateReason, UpdateStatusType } from '#/config/enumerations';
import type { PartnerPresentation } from '../partner';

export const ChargerLockMode = {
  UNLOCKED: 'UNLOCKED',
  /** Unlocks by itself for smart charging and for a boost. */
  SMART: 'SMART',
  /** No charging at all, as during a holiday. */
  LOCKED: 'LOCKED',
} as const;
export type ChargerLockMode = (typeof ChargerLockMode)[keyof typeof ChargerLockMode];

export type EvseRecord = PartnerPresentation & {
  uuid: string;
  make: string;
  model: string;
  serial_number: string;
  lifecycle_state: 'PENDING' | 'ENROLLED';
  is_online: boolean;
  modified_at_externally: string | null;
  lock_mode: ChargerLockMode;
  icon: string | null;
  icon_alt: string | null;
};

export type EvseMake = PartnerPresentation & {
  id: number;
  make: string;
  icon: string;
  icon_alt: string | null;
  card_small: string | null;
};

export type FirmwareVersion = { id: string; publicVersion: string; version: string };
export type FirmwareUpdateStatus = { id: string; started: string; status: UpdateStatusType };
/** What a start or a retry brings: the new run, or why there is none. */
export type FirmwareUpdateAnswer =
  (FirmwareUpdateStatus & { reason?: null }) | { reason: CannotUpdateReason; description: string };

export type EvseFirmwareInformation = {
  currentFirmware: FirmwareVersion;
  latestFirmware: FirmwareVersion;
  updateAvailable: boolean;
  canUpdateNow: boolean;
  canRetry?: boolean;
  cannotUpdateReason?: CannotUpdateReason;
  /** Missing until an update was started. */
  updateStatus?: FirmwareUpdateStatus;
};

export type EvseSecurityLog = {
  /** One of the known types, or any other. */
  type: string;
  timestamp: string;
  sampled_at: string;
};
