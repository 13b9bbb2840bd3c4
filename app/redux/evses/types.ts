import type {
  CannotUpdateReason,
  EVSESecurityLogKnownTypes,
  UpdateStatusType,
} from '#/config/enumerations';

export type EvseLockMode = 'UNLOCKED' | 'SMART' | 'LOCKED';

export type EvseRecord = {
  uuid: string;
  make: string;
  model: string;
  serial_number: string;
  lifecycle_state: 'PENDING' | 'ENROLLED';
  is_online: boolean;
  modified_at_externally: string | null;
  lock_mode: EvseLockMode;
  icon: string | null;
  icon_alt: string | null;
  is_partner: boolean;
  partner_icon: string | null;
  partner_colour: string | null;
  partner_title: string | null;
  partner_description: string | null;
  partner_url: string | null;
  card_large: string | null;
};

export type EvseMake = { id: number; make: string; icon: string; is_partner: boolean };

export type FirmwareVersion = { id: string; publicVersion: string; version: string };
export type FirmwareUpdateStatus = { id: string; started: string; status: UpdateStatusType };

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
  type: EVSESecurityLogKnownTypes;
  timestamp: string;
  sampled_at: string;
};
