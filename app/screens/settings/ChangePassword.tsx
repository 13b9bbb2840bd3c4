import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { FormInput } from '#/components/Molecules/Input/FormInput';
import { PasswordInput } from '#/components/Molecules/Input/PasswordInput';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { userEmailSelector } from '#/redux/userProfile/slice';
import { useExclusiveMutation } from '#/utils/queries';
import { MIN_PASSWORD_LENGTH } from '#/utils/validators';
import { changePassword, WeakPassword, WrongPassword } from './changePassword';

type Passwords = { current: string; next: string; repeated: string };

type Field = {
  name: keyof Passwords;
  label: TranslationKey;
  error: TranslationKey;
  /** What to say when only the server could judge it. */
  refusal?: TranslationKey;
  testID: string;
  next?: keyof Passwords;
};

const FIELDS: Field[] = [
  {
    name: 'current',
    label: 'changePasswordScreen.labelCurrentPassword',
    error: 'PASSWORD_INVALID_MESSAGE',
    refusal: 'smartenIt.passwordEntry.passwordInvalid',
    testID: 'current-password',
    next: 'next',
  },
  {
    name: 'next',
    label: 'changePasswordScreen.labelNewPassword',
    error: 'PASSWORD_INVALID_MESSAGE',
    refusal: 'errorMessage.notSecurePassword',
    testID: 'new-password',
    next: 'repeated',
  },
  {
    name: 'repeated',
    label: 'changePasswordScreen.labelConfirmNewPassword',
    error: 'PASSWORDS_DONT_MATCH',
    testID: 'confirm-new-password',
  },
];

/** Marks the field whose text only the server could judge. */
const REFUSED = 'refused';

const isLongEnough = (password: string) => password.length >= MIN_PASSWORD_LENGTH;

/** Takes a new password from whoever knows the old one. */
export function ChangePassword() {
  const navigation = useAppStackNavigation();
  const email = useSelector(userEmailSelector) ?? '';
  const { control, handleSubmit, formState, setError, setFocus } = useForm<Passwords>({
    defaultValues: { current: '', next: '', repeated: '' },
  });
  const change = useExclusiveMutation({
    mutationKey: ['password'],
    mutationFn: ({ current, next }: Passwords) => changePassword({ email, current, next }),
    onSuccess: () => {
      SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_PASSWORD_CHANGED);
      if (navigation.isFocused()) navigation.goBack();
    },
    onError: (error) => {
      if (error instanceof WrongPassword) setError('current', { type: REFUSED });
      else if (error instanceof WeakPassword) setError('next', { type: REFUSED });
      else SnackbarProvider.showFailure(error);
    },
  });
  const submit = handleSubmit((passwords) => {
    Keyboard.dismiss();
    change.mutate(passwords);
  });
  const rules: Record<keyof Passwords, (text: string, all: Passwords) => boolean> = {
    current: isLongEnough,
    next: isLongEnough,
    repeated: (text, { next }) => text === next,
  };
  return (
    <ScreenFrame>
      <NavBar hasBackButton />
      <KeyboardAvoidingScrollView scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
        <LargeHeaderText
          title={translate('changePasswordScreen.title')}
          body={translate('changePasswordScreen.subtitle')}
          containerProps={{ px: '8', mb: '8' }}
        />
        <Box gap="16" px="16">
          {FIELDS.map(({ name, label, error, refusal = error, testID, next }) => (
            <FormInput
              key={name}
              as={PasswordInput}
              control={control}
              name={name}
              rules={{ validate: rules[name], deps: name === 'next' ? ['repeated'] : undefined }}
              label={translate(label)}
              placeholder={translate(label)}
              hasError={Boolean(formState.errors[name])}
              errorText={translate(formState.errors[name]?.type === REFUSED ? refusal : error)}
              returnKeyType={next ? 'next' : 'done'}
              submitBehavior={next ? 'submit' : undefined}
              onSubmitEditing={() => (next ? setFocus(next) : submit())}
              testID={testID}
            />
          ))}
        </Box>
        <StickyBottomNav withShadow={false} shouldFillBottom>
          <Button
            variant="filled"
            action="primary"
            label={translate('changePasswordScreen.buttonTitle')}
            onPress={submit}
            testID="change-password-submit-btn"
          />
        </StickyBottomNav>
      </KeyboardAvoidingScrollView>
      <LoadingOverlay visible={change.isPending} />
    </ScreenFrame>
  );
}
