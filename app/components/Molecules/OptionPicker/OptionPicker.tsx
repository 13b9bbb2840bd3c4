import { Picker } from '@react-native-picker/picker';
import { type Ref, useRef } from 'react';
import { type NativeSyntheticEvent, Platform, type StyleProp, type TextStyle } from 'react-native';
import { useTheme } from '#/theme/AppThemeProvider';

export type Option<Value> = { label: string; value: Value };

type OptionPickerProps<Value> = {
  options: readonly Option<Value>[];
  value?: Value;
  onChange: (value: Value) => void;
  accessibilityLabel: string;
  /** Opens the phone's dialog: `focus()`. */
  ref?: Ref<Picker<number>>;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

type Turn = NativeSyntheticEvent<{ newIndex: number }>;

/**
 * An iPhone's wheel draws itself anew when it is given a place, and the next touch may then end the
 * app (react-native-picker#676). So it isn't told of its own turns: for the library it stays where it
 * opened. A value that it wasn't turned to gets a new wheel.
 */
function useWheel(place: number) {
  const wheel = useRef({ key: 0, start: place, place });
  if (Platform.OS !== 'ios') return { selectedValue: place };
  if (wheel.current.place !== place)
    wheel.current = { key: wheel.current.key + 1, start: place, place };
  const { key, start } = wheel.current;
  const onChange = ({ nativeEvent }: Turn) => {
    wheel.current.place = nativeEvent.newIndex;
    nativeEvent.newIndex = start;
  };
  return { key, selectedValue: start, onChange };
}

/** The phone's own picker: a wheel, a dialog, or a list in the browser. */
export function OptionPicker<Value extends string | number>({
  options,
  value,
  onChange,
  ref,
  style,
  ...props
}: OptionPickerProps<Value>) {
  const { colors } = useTheme();
  const inBrowser = {
    padding: 12,
    fontSize: 17,
    borderRadius: 8,
    color: colors['text.inputField.field.default.filled'],
    borderColor: colors['inputField.field.default.border'],
    backgroundColor: colors['inputField.field.default.fill'],
  };
  // The browser's picker gives each value back as text, so the place in the list is the value.
  const place = options.findIndex((option) => option.value === value);
  const { key, ...wheel } = useWheel(Math.max(place, 0));
  return (
    <Picker
      key={key}
      {...wheel}
      // The index isn't to be trusted: the wheel's own turns are hidden there.
      onValueChange={(chosen) => {
        const option = options[chosen];
        if (option) onChange(option.value);
      }}
      ref={ref}
      style={[Platform.OS === 'web' && inBrowser, style]}
      {...props}
    >
      {options.map(({ label }, index) => (
        <Picker.Item key={label} label={label} value={index} />
      ))}
    </Picker>
  );
}
