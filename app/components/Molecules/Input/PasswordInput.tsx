/*
 * Wraps Input with an eye icon that toggles secureTextEntry; its own settings follow the caller's
 * props, so a trailingComponent or secureTextEntry passed in is overridden.
 */
import { useState } from 'react';
import { translate } from '#/i18n/translator';
import { Input, type InputProps } from './Input';
import { InputIcon } from './InputIcon';

/** A field whose text is hidden until the eye is pressed. */
export function PasswordInput(props: InputProps) {
  // Starts hidden at each mount. The parent can neither read nor set it.
  const [isShown, setIsShown] = useState(false);
  return (
    <Input
      {...props}
      autoCapitalize="none"
      autoComplete="off"
      secureTextEntry={!isShown}
      trailingComponent={
        <InputIcon
          set="solid"
          name={isShown ? 'Eye' : 'EyeSlash'}
          color="icon.inputField.default.fill"
          label={translate('ShowPassword')}
          isOn={isShown}
          onPress={() => setIsShown(!isShown)}
          testID="input-password-show"
        />
      }
    />
  );
}
