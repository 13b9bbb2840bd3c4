import type { TimeOfDay } from '#/i18n/sessionFormats';

export type TimePickerProps = {
  value: TimeOfDay;
  onChange: (time: TimeOfDay) => void;
  /** The phone's dialog was closed without a choice. */
  onDismiss?: () => void;
};
