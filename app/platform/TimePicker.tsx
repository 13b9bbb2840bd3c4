import DateTimePicker from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';
import { getDate } from '#/i18n/sessionFormats';
import { uses24HourClock } from './locales';
import type { TimePickerProps } from './TimePicker.types';

/** On Android the picker is a dialog of its own, which opens as soon as this is shown. */
export const OPENS_DIALOG = Platform.OS === 'android';

export function TimePicker({ value, onChange, onDismiss }: TimePickerProps) {
  const is24Hour = uses24HourClock();
  return (
    <DateTimePicker
      mode="time"
      display="spinner"
      minuteInterval={30}
      value={getDate(value.hours, value.minutes)}
      onValueChange={(_, date) => onChange({ hours: date.getHours(), minutes: date.getMinutes() })}
      onDismiss={onDismiss}
      {...(Platform.OS === 'android' && { is24Hour })}
      {...(Platform.OS === 'ios' && !is24Hour && { locale: 'en' })}
    />
  );
}
