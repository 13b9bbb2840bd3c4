import { OptionPicker } from '#/components/Molecules/OptionPicker/OptionPicker';
import { formatTimeFromState } from '#/i18n/sessionFormats';
import { translate } from '#/i18n/translator';
import type { TimePickerProps } from './TimePicker.types';

export const OPENS_DIALOG = false;

const HALF_HOURS = Array.from({ length: 48 }, (_, index) => index * 30);

export function TimePicker({ value, onChange }: TimePickerProps) {
  const minutes = value.hours * 60 + value.minutes;
  const options = [...new Set([...HALF_HOURS, minutes])].sort((a, b) => a - b);
  const read = (total: number) => ({ hours: Math.floor(total / 60), minutes: total % 60 });
  return (
    <OptionPicker
      accessibilityLabel={translate('smartTab.timePickerButtonTitle')}
      options={options.map((total) => ({ label: formatTimeFromState(read(total)), value: total }))}
      value={minutes}
      onChange={(total) => onChange(read(total))}
      testID="time-picker"
    />
  );
}
