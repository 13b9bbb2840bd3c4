import DateTimePicker from '@react-native-community/datetimepicker';
import { useRef } from 'react';
import { Platform } from 'react-native';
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
      latest.current.onChange({ hours: date.getUTCHours(), minutes: date.getUTCMinutes() }),
    onDismiss: () => latest.current.onDismiss?.(),
  }).current;
  return (
    <DateTimePicker
      mode="time"
      // With two minutes to choose from, Android's wheels turn the hour back at "30" and on at "00".
      display={Platform.OS === 'android' ? 'default' : 'spinner'}
      minuteInterval={30}
      // A `Date` keeps to the zone in which the app was started, the phone's clock doesn't.
      timeZoneName="GMT"
      value={new Date(Date.UTC(2000, 0, 1, value.hours, value.minutes))}
      {...handlers}
      {...(Platform.OS === 'android' && { is24Hour })}
      {...(Platform.OS === 'ios' && !is24Hour && { locale: 'en' })}
    />
  );
}
