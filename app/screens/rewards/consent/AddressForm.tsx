import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Input } from '#/components/Molecules/Input/Input';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppRoute } from '#/navigation/hooks';
import { clearError } from '#/redux/privacyConsent/slice';
import type { ConsentAddress } from '#/redux/privacyConsent/types';
import { type AddressField, getInputFields, isAddressValid } from '#/utils/validators';
import { ConsentError } from './ConsentError';

const textOf = (part: 'label' | 'placeholder' | 'invalid', field: AddressField) =>
  translate(`addressForm.${part}${field}` as TranslationKey);

/** The address of the user's meter, as the kind of consent asks for it. */
export function AddressForm() {
  const dispatch = useDispatch();
  const { address: known, country, onSubmitPress } = useAppRoute<'AddressForm'>().params;
  const { fields, required } = getInputFields(country);
  const [address, setAddress] = useState<ConsentAddress>(known ?? {});
  const [invalid, setInvalid] = useState<AddressField[]>([]);
  const inputs = useRef<Partial<Record<AddressField, TextInputInstance | null>>>({});

  const change = (field: AddressField, text: string) => {
    setAddress((all) => ({ ...all, [field]: text }));
    setInvalid((all) => all.filter((each) => each !== field));
    dispatch(clearError());
  };
  const submit = () => {
    const entered: ConsentAddress = Object.fromEntries(
      Object.entries(address).map(([field, text]) => [field, text?.trim()]),
    );
    const [isValid, wrong] = isAddressValid(entered, required);
    setInvalid(wrong);
    if (isValid) onSubmitPress(entered);
    // It may lie below the fold.
    const first = fields.find((field) => wrong.includes(field));
    if (first) inputs.current[first]?.focus();
  };

  return (
    <ScreenFrame>
      <NavBar hasBackButton />
      <ConsentError />
      <KeyboardAvoidingScrollView>
        <LargeHeaderText
          title={translate('addressForm.title')}
          body={translate('addressForm.subtitle')}
          containerProps={{ px: '8', mb: '8' }}
        />
        <Box px="16" pb="24" gap="16">
          {fields.map((field, index) => {
            const next = fields[index + 1];
            return (
              <Input
                key={field}
                ref={(input) => {
                  inputs.current[field] = input;
                }}
                label={textOf('label', field)}
                placeholder={textOf('placeholder', field)}
                value={address[field] ?? ''}
                onChangeText={(text) => change(field, text)}
                hasError={invalid.includes(field)}
                errorText={invalid.includes(field) ? textOf('invalid', field) : undefined}
                autoFocus={index === 0}
                returnKeyType={next ? 'next' : 'done'}
                submitBehavior={next ? 'submit' : 'blurAndSubmit'}
                onSubmitEditing={() => next && inputs.current[next]?.focus()}
                testID={`input-address-${field}`}
              />
            );
          })}
        </Box>
      </KeyboardAvoidingScrollView>
      <StickyBottomNav>
        <Button
          variant="filled"
          action="primary"
          label={translate('addressForm.button')}
          onPress={submit}
          testID="button-address-submit"
        />
      </StickyBottomNav>
    </ScreenFrame>
  );
}
