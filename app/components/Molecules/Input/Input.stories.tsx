import type { Meta, StoryObj } from '@storybook/react-native';
import type { ReactNode } from 'react';
import { Image } from 'react-native';
import { Held } from '#/catalogue/Held';
import { doNothing } from '#/catalogue/samples';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { Touchable } from '#/components/Atoms/Touchable/Touchable';
import { images } from '#/config/pictures';
import { KeyboardAvoidingScrollView } from '../KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { Input, type InputProps } from './Input';
import { InputIcon } from './InputIcon';

export default { title: 'Molecules' } satisfies Meta;

const InputControl = ({ value = '', ...props }: InputProps) => (
  <Held start={value}>
    {(text, setText) => <Input {...props} value={text} onChangeText={setText} />}
  </Held>
);

const PasswordInputControl = (props: InputProps) => (
  <Held start={false}>
    {(isShown, setIsShown) => (
      <InputControl
        {...props}
        secureTextEntry={!isShown}
        trailingComponent={
          <InputIcon
            set="regular"
            name="Eye"
            label="Show the password"
            onPress={() => setIsShown(!isShown)}
          />
        }
      />
    )}
  </Held>
);

const Fields = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingScrollView>
    <Stack gap="16">{children}</Stack>
  </KeyboardAvoidingScrollView>
);

const NAME = { label: 'Your name', placeholder: 'Robin Example' };
const SPOKEN = { accessibilityLabel: 'Your name', accessibilityHint: 'Provide your name' };

export const InputBasics: StoryObj = {
  name: 'Input',
  render: () => (
    <Fields>
      <InputControl {...NAME} {...SPOKEN} />
      <InputControl
        {...SPOKEN}
        label="Your post code"
        hintText="The post code where your charger is based"
        placeholder="BA12 8LP"
      />
      <InputControl {...NAME} isRequired />
      <InputControl {...NAME} hasError errorText="This is wrong" value="Kim Sample" />
      <InputControl
        label="Email address"
        keyboardType="email-address"
        placeholder="robin@orvane.example"
      />
      <InputControl label="Account Number" isReadOnly keyboardType="numeric" value="12345678" />
    </Fields>
  ),
};

const CAR = { placeholder: 'The Silver Arrow' };

const countryPrefix = (
  <Touchable onPress={doNothing} accessibilityLabel="Country">
    <Stack axis="horizontal" alignItems="center" gap="4">
      <Image source={images.UKFlag} resizeMode="contain" style={{ width: 24, height: 24 }} />
      <Text variant="inputField.prefix">GB</Text>
      <Icon set="regular" name="ChevronDown" />
    </Stack>
  </Touchable>
);

export const InputWithComponents: StoryObj = {
  name: 'Input - Components',
  render: () => (
    <Fields>
      <PasswordInputControl label="Password" hintText="Choose a strong password" />
      <InputControl
        {...CAR}
        label="Your cars name"
        leadingComponent={<InputIcon set="regular" name="Car" />}
      />
      <InputControl
        {...CAR}
        label="Search"
        clearButtonMode="while-editing"
        leadingComponent={<InputIcon set="regular" name="MagnifyingGlass" />}
      />
      <InputControl
        label="Registration"
        clearButtonMode="while-editing"
        placeholder="LG68TXF"
        leadingComponent={countryPrefix}
      />
    </Fields>
  ),
};
