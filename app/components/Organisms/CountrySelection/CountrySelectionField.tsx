import { useEffect } from 'react';
import { type RegisterOptions, useController } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { translate } from '#/i18n/translator';
import { CountryInput } from './CountryInput';
import { showCountrySearch } from './CountrySelectionList';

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
    // The keyboard's own key leads here, too.
    if (!editable) return Keyboard.dismiss();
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
  return (
    <CountryInput
      label={translate('addressCaptureForm.countryCode')}
      code={field.value}
      editable={editable}
      errorText={fieldState.error?.message}
      onPress={open}
      onClear={onClear}
    />
  );
}

/** Opens the list of the country field that was drawn last. */
CountrySelectionField.show = () => openLatest?.();
