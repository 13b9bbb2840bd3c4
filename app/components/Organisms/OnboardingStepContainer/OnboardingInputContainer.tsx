import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, Keyboard, type KeyboardTypeOptions } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { Input } from '#/components/Molecules/Input/Input';
import { translate } from '#/i18n/translator';
import { OnboardingStepContainer } from './OnboardingStepContainer';
import { OnboardingStepFooter } from './OnboardingStepFooter';

type OnboardingInputContainerProps = {
  onContinuePress: (text: string) => void;
  /** What is wrong with this text. */
  invalidInputText: (text: string) => string;
  isInputValid?: (text: string) => boolean;
  title?: string;
  description?: string;
  icon?: IconName<'regular'>;
  inputPlaceholder?: string;
  keyboardType?: KeyboardTypeOptions;
  note?: string;
  noteWithIcon?: ReactNode;
  continueButtonText?: string;
  optionalImage?: ImageSourcePropType;
  fetching?: boolean;
  /** Says what has failed with this text. */
  renderFailure?: (text: string) => ReactNode;
  onBackPress?: () => void;
  testID?: string;
};

/** A step that asks for one value. It is judged at the first press, then at every change. */
export function OnboardingInputContainer({
  onContinuePress,
  invalidInputText,
  isInputValid = () => true,
  keyboardType = 'email-address',
  note,
  noteWithIcon,
  testID = '',
  ...props
}: OnboardingInputContainerProps) {
  const [typed, setTyped] = useState('');
  // Labels and bills print numbers in groups, and keyboards leave a blank after what they suggest.
  const text = typed.replace(/\s/g, '');
  const [isValidated, setIsValidated] = useState(false);
  const isValid = text !== '' && isInputValid(text);
  const hasError = isValidated && !isValid;
  const goOn = () => {
    setIsValidated(true);
    if (!isValid || props.fetching) return;
    // What goes wrong is told below the field.
    Keyboard.dismiss();
    onContinuePress(text);
  };
  return (
    <OnboardingStepContainer
      title={props.title}
      description={props.description}
      iconName={props.icon}
      fetching={props.fetching}
      onBackPress={props.onBackPress}
      testIDButtonBack={`button-${testID}-back`}
      testIDTitle={`text-${testID}-title`}
      testIDDescription={`text-${testID}-description`}
    >
      <Input
        label={props.title}
        hideLabel
        placeholder={props.inputPlaceholder}
        value={typed}
        onChangeText={setTyped}
        hasError={hasError}
        errorText={hasError ? invalidInputText(text) : undefined}
        keyboardType={keyboardType}
        // Serial numbers are printed in capitals.
        autoCapitalize={keyboardType === 'email-address' ? 'none' : 'characters'}
        selectTextOnFocus
        returnKeyType="done"
        onSubmitEditing={goOn}
        testID={`input-${testID}`}
      />
      {props.renderFailure?.(text)}
      {props.optionalImage && (
        <Image
          source={props.optionalImage}
          resizeMode="contain"
          style={{ width: '100%', height: 180, marginTop: 16 }}
          testID="optional-charger-image"
        />
      )}
      <OnboardingStepFooter>
        {note && !noteWithIcon ? (
          <Text
            variant="footnote.body"
            color="secondary.11"
            textAlign="center"
            testID={`text-${testID}-note`}
          >
            {note}
          </Text>
        ) : (
          !note && noteWithIcon && <Box>{noteWithIcon}</Box>
        )}
        <Button
          variant="filled"
          action="primary"
          label={props.continueButtonText ?? translate('Continue')}
          onPress={goOn}
          testID={`button-${testID}-continue`}
        />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
