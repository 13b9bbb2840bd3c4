import { Picker } from '@react-native-picker/picker';
import type { Ref } from 'react';
import { Platform, type StyleProp, type TextStyle } from 'react-native';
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
  return (
    <Picker
      // The browser's picker gives each value back as text, so the place in the list is the value.
      selectedValue={options.findIndex((option) => option.value === value)}
      onValueChange={(_, index) => {
        const option = options[index];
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
