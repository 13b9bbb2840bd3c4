import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Input } from '#/components/Molecules/Input/Input';
import { InputClearIcon, InputIcon } from '#/components/Molecules/Input/InputIcon';
import { getCountryName } from './CountrySelectionList';

type CountryInputProps = {
  label: string;
  code?: string;
  editable?: boolean;
  errorText?: string;
  /** Opens the list. */
  onPress: () => void;
  /** Without it there is always a country. */
  onClear?: () => void;
};

/** Shows a country; a press asks for another one. */
export function CountryInput({
  label,
  code,
  editable = true,
  errorText,
  onPress,
  onClear,
}: CountryInputProps) {
  const country = code ? getCountryName(code) : '';
  const isClearable = editable && onClear !== undefined && country !== '';
  return (
    <View>
      <Input
        label={label}
        isRequired
        isReadOnly={!editable}
        editable={false}
        focusable={false}
        // Screen readers find the button alone, which says the same.
        aria-hidden
        value={country}
        hasError={Boolean(errorText)}
        errorText={errorText}
        leadingComponent={<InputIcon set="regular" name="MagnifyingGlass" size="xs" />}
        trailingComponent={
          editable ? (
            isClearable && <InputClearIcon onClearPress={onClear} />
          ) : (
            <Icon set="solid" name="LockKeyhole" size="xs" />
          )
        }
        testID="register-country"
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${label} ${country}`}
        accessibilityHint={errorText}
        disabled={!editable}
        onPress={onPress}
        style={[StyleSheet.absoluteFill, isClearable && styles.besideClear]}
        testID="register-country-open"
      />
    </View>
  );
}

const styles = StyleSheet.create({ besideClear: { right: 48 } });
