/*
 * Draws a bordered row with a magnifying glass and a text field, and keeps one piece of state:
 * whether the field has focus. Focus and blur set that flag, which picks the border colour and
 * goes down to InputField. The text isn't kept here; a caller learns of it through onChangeText.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { InputField, type InputProps } from '#/components/Molecules/Input/Input';
import { LegacyColors } from '#/theme/legacyColors';

/**
 * value isn't among the picked props, so a caller can listen to the text but not control it
 * through this type.
 */
type SearchInputProps = Pick<
  InputProps,
  'autoFocus' | 'onChangeText' | 'placeholder' | 'ref' | 'testID'
> & { containerStyle?: StyleProp<ViewStyle> };

export const placeholderTextColor = LegacyColors.GREY;

/** The field of the older searches. */
export function SearchInput({
  containerStyle,
  placeholder,
  testID = 'search-input-field',
  ...props
}: SearchInputProps) {
  // Set by the field's own events. onFocus and onBlur are left out of the props type, so no
  // caller's handler is overwritten by the two below.
  const [isFocused, setIsFocused] = useState(false);
  const borderColor = isFocused ? LegacyColors.BRAND_PRIMARY : LegacyColors.GREY200;
  return (
    <View style={[styles.frame, { borderColor }, containerStyle]}>
      <Icon set="regular" name="MagnifyingGlass" />
      <InputField
        {...props}
        isFocused={isFocused}
        style={styles.field}
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        clearButtonMode="while-editing"
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 45,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    backgroundColor: LegacyColors.LIGHT_BACKGROUND,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    fontSize: 17,
    ...({ textOverflow: 'ellipsis' } as object),
  },
});
