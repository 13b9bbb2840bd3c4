import type { ComponentType } from 'react';
import {
  type Control,
  type FieldValues,
  type Path,
  type RegisterOptions,
  useController,
} from 'react-hook-form';
import { Input, type InputProps } from './Input';

type FormInputProps<Values extends FieldValues> = Omit<InputProps, 'onChange' | 'ref'> & {
  control: Control<Values>;
  name: Path<Values>;
  rules?: Omit<
    RegisterOptions<Values, Path<Values>>,
    'valueAsNumber' | 'valueAsDate' | 'setValueAs' | 'disabled'
  >;
  inputRef?: InputProps['ref'];
  /** Shows the form's own message of the field. */
  isFormErrorUsed?: boolean;
  /** A special kind of input, such as the one for passwords. */
  as?: ComponentType<InputProps>;
  /** Told before the form hears of the new text. */
  onChange?: () => void;
};

/** An `Input` that belongs to a form. */
export function FormInput<Values extends FieldValues>({
  as: Field = Input,
  control,
  name,
  rules,
  inputRef,
  isFormErrorUsed = false,
  onBlur,
  onChange,
  ...props
}: FormInputProps<Values>) {
  const { field, fieldState } = useController({ control, name, rules });
  return (
    <Field
      ref={inputRef ?? field.ref}
      errorText={isFormErrorUsed ? fieldState.error?.message : undefined}
      value={field.value}
      returnKeyType="next"
      onChangeText={(text) => {
        onChange?.();
        field.onChange(text);
      }}
      onBlur={(event) => {
        onBlur?.(event);
        field.onBlur();
      }}
      {...props}
    />
  );
}
