import DateTimePicker from '@react-native-community/datetimepicker';
import { useRef } from 'react';
import { Platform } from 'react-native';
import { getDate } from '#/i18n/sessionFormats';
import { uses24HourClock } from './locales';
import type { TimePickerProps } from './TimePicker.types';

/** On Android the picker is a dialog of its own, which opens as soon as this is shown. */
export const OPENS_DIALOG = Platform.OS === 'android';

export function TimePicker({ value, onChange, onDismiss }: TimePickerProps) {
  const is24Hour = uses24HourClock();
  const latest = useRef({ onChange, onDismiss });
  latest.current = { onChange, onDismiss };
  // Android's dialog turns back to the value whenever it is given other functions.
  const handlers = useRef({
    onValueChange: (_: unknown, date: Date) =>
      latest.current.onChange({ hours: date.getHours(), minutes: date.getMinutes() }),
    onDismiss: () => latest.current.onDismiss?.(),
  }).current;
  return (
    <DateTimePicker
      mode="time"
      display="spinner"
      minuteInterval={30}
      value={getDate(value.hours, value.minutes)}
      {...handlers}
      {...(Platform.OS === 'android' && { is24Hour })}
      {...(Platform.OS === 'ios' && !is24Hour && { locale: 'en' })}
    />
  );
}
