// The fields that both forms of a new account share.
import { useState } from 'react';
import { type Control, type UseFormSetFocus, useController, useFormState } from 'react-hook-form';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { CheckboxInput } from '#/components/Molecules/CheckboxInput/CheckboxInput';
import { FormInput } from '#/components/Molecules/Input/FormInput';
import { Note } from '#/components/Molecules/Note/Note';
import { APP_CONFIG, getShouldShowMarketingCheckbox } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { getDeviceCountryCode } from '#/platform/locales';
import { EMAIL_PATTERN } from '#/utils/validators';

export const TEST_IDS = {
  BACK_BUTTON: 'button-register-back',
  NAME_INPUT_BASE: 'input-register-username',
  EMAIL_INPUT_BASE: 'input-register-email',
  PASSWORD_INPUT_BASE: 'input-register-password',
  INVITE_CODE_INPUT_BASE: 'register-invite-code',
  TERMS_CHECKBOX: 'switch-register-privacy',
  MARKETING_CHECKBOX: 'switch-register-promotions',
  SUBMIT_BUTTON: 'button-register-continue',
} as const;

export type AccountValues = {
  name: string;
  email: string;
  password: string;
  inviteCode: string;
  terms: boolean;
  marketing: boolean;
};

type FieldsProps = { control: Control<AccountValues> };

export const IS_US_USER = getDeviceCountryCode() === 'US';

const isTipHidden = () => APP_CONFIG.HIDE_SIGNUP_EMAIL_TOOLTIP ?? IS_US_USER;

type IdentityProps = FieldsProps & {
  setFocus: UseFormSetFocus<AccountValues>;
  /** What is known already can't be changed here. */
  isNameLocked: boolean;
  isEmailLocked: boolean;
  /** The field after the e-mail. */
  next?: keyof AccountValues;
};

const locked = (isLocked: boolean) =>
  isLocked && {
    // What nobody can correct isn't judged.
    rules: undefined,
    editable: false,
    isReadOnly: true,
    trailingComponent: <Icon set="solid" name="LockKeyhole" size="xs" />,
  };

export function IdentityFields(props: IdentityProps) {
  const { control, setFocus, isNameLocked, isEmailLocked, next } = props;
  const { errors } = useFormState({ control });
  const [isEmailFocused, setIsEmailFocused] = useState(false);
  return (
    <>
      <FormInput
        control={control}
        name="name"
        rules={{ required: true, pattern: /\S/ }}
        label={translate('createAccount.namePlaceholder')}
        placeholder={translate('createAccount.namePlaceholder')}
        isRequired
        hasError={Boolean(errors.name)}
        errorText={translate('EMPTY_NAME_MESSAGE')}
        autoCapitalize="words"
        autoComplete="name"
        submitBehavior="submit"
        onSubmitEditing={() => setFocus('email')}
        testID={TEST_IDS.NAME_INPUT_BASE}
        {...locked(isNameLocked)}
      />
      {isEmailFocused && !isTipHidden() && (
        <Note variant="success" message={translate('createAccount.emailTip')} />
      )}
      <FormInput
        control={control}
        name="email"
        rules={{ required: true, pattern: EMAIL_PATTERN }}
        label={translate('createAccount.emailPlaceholder')}
        placeholder={translate('createAccount.emailPlaceholder')}
        isRequired
        hasError={Boolean(errors.email)}
        errorText={translate('EMAIL_INVALID_MESSAGE')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        submitBehavior="submit"
        onFocus={() => setIsEmailFocused(true)}
        onBlur={() => setIsEmailFocused(false)}
        onSubmitEditing={() => next && setFocus(next)}
        testID={TEST_IDS.EMAIL_INPUT_BASE}
        {...locked(isEmailLocked)}
      />
    </>
  );
}

type MarketingCheckboxProps = { state: boolean; onPress: () => void };

export const MarketingCheckbox = ({ state, onPress }: MarketingCheckboxProps) =>
  getShouldShowMarketingCheckbox() && (
    <CheckboxInput
      checked={state}
      onPress={onPress}
      htmlBody={translate('createAccount.subscription.body')}
      testIDBoxButton={TEST_IDS.MARKETING_CHECKBOX}
    />
  );

export function ConsentFields({
  control,
  openLink,
}: FieldsProps & { openLink: (target: string) => void }) {
  const terms = useController({ control, name: 'terms', rules: { required: true } });
  const marketing = useController({ control, name: 'marketing' });
  const isRefused = Boolean(terms.fieldState.error);
  return (
    <>
      <CheckboxInput
        checked={terms.field.value}
        onPress={() => terms.field.onChange(!terms.field.value)}
        htmlBody={translate('createAccount.termsAndPrivacy.body')}
        invalidInputText={
          isRefused ? translate('createAccount.termsAndPrivacy.invalidInput') : undefined
        }
        openLink={openLink}
        testIDBoxButton={TEST_IDS.TERMS_CHECKBOX}
      />
      <MarketingCheckbox
        state={marketing.field.value}
        onPress={() => marketing.field.onChange(!marketing.field.value)}
      />
    </>
  );
}
