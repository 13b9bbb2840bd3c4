import { useEffect } from 'react';
import { type RegisterOptions, useController } from 'react-hook-form';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Input } from '#/components/Molecules/Input/Input';
import { InputClearIcon, InputIcon } from '#/components/Molecules/Input/InputIcon';
import { translate } from '#/i18n/translator';
import { getCountryName, showCountrySearch } from './CountrySelectionList';

type CountrySelectionFieldProps = {
  name: string;
  rules?: Pick<RegisterOptions, 'required' | 'validate' | 'deps'>;
  onClear?: () => void;
  /** Called after a country has been chosen. */
  onSubmit?: () => void;
  editable?: boolean;
};

let openLatest: (() => void) | undefined;

/** The country of the surrounding form: pressed, it opens the list of countries. */
export function CountrySelectionField({
  name,
  rules,
  onClear,
  onSubmit,
  editable = true,
}: CountrySelectionFieldProps) {
  const { field, fieldState } = useController({ name, rules });
  const open = () => {
    if (!editable) return;
    showCountrySearch({
      onSelectCountry: (code) => {
        field.onChange(code);
        if (onSubmit) setTimeout(onSubmit);
      },
    });
  };
  useEffect(() => {
    openLatest = open;
  });
  const label = translate('addressCaptureForm.countryCode');
  const country = field.value ? getCountryName(field.value) : '';
  const isClearable = editable && country !== '';
  return (
    <View>
      <Input
        label={label}
        isRequired
        isReadOnly={!editable}
        editable={false}
        focusable={false}
        value={country}
        hasError={Boolean(fieldState.error)}
        errorText={fieldState.error?.message}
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
        disabled={!editable}
        onPress={open}
        style={[StyleSheet.absoluteFill, isClearable && styles.besideClear]}
        testID="register-country-open"
      />
    </View>
  );
}

const styles = StyleSheet.create({ besideClear: { right: 48 } });

/** Opens the list of the country field that was drawn last. */
CountrySelectionField.show = () => openLatest?.();
