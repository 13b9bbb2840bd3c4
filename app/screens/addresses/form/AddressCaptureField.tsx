import { useFormContext } from 'react-hook-form';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { FormInput } from '#/components/Molecules/Input/FormInput';
import { Translator, translate } from '#/i18n/translator';
import type { PostalCodeName } from '../postalCodes';
import type { AddressFormValues } from '../types';

/** For a field that can't be left empty. Blanks don't fill it. */
export function getRequiredRules() {
  const message = translate('addressCaptureForm.error.required');
  return { required: { value: true, message }, pattern: { value: /\S/, message } };
}

type Rules = Partial<ReturnType<typeof getRequiredRules>> & {
  validate?: (text: string, values: AddressFormValues) => true | string;
};

type AddressCaptureFieldProps = {
  name: keyof AddressFormValues;
  /** The last word of its text's key, when that isn't the name. */
  label?: keyof AddressFormValues | PostalCodeName | 'street' | 'houseNumber';
  rules?: Rules;
  editable: boolean;
  onSubmit?: () => void;
};

/** One line of the address form; what a partner has sent is locked, unless it must be corrected. */
export function AddressCaptureField({
  name,
  label = name,
  rules,
  editable,
  onSubmit,
}: AddressCaptureFieldProps) {
  const { control, formState } = useFormContext<AddressFormValues>();
  const key = `addressCaptureForm.${label}` as const;
  const text = translate(key);
  const hasError = Boolean(formState.errors[name]);
  const isLocked = !editable && !hasError && !formState.dirtyFields[name];
  return (
    <Box testID={`address-capture-field-${name}`}>
      <FormInput
        control={control}
        name={name}
        rules={rules}
        label={text}
        placeholder={Translator.translate(`${key}Placeholder`, { defaultValue: text })}
        isRequired={Boolean(rules?.required)}
        isReadOnly={isLocked}
        hasError={hasError}
        isFormErrorUsed
        submitBehavior="submit"
        onSubmitEditing={onSubmit}
        trailingComponent={isLocked && <Icon set="solid" name="LockKeyhole" size="xs" />}
        testID={`${name}-input-field`}
      />
    </Box>
  );
}
