import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ErrorMessage } from '#/components/Molecules/ErrorMessage/ErrorMessage';
import { FormInput } from '#/components/Molecules/Input/FormInput';
import { PasswordInput } from '#/components/Molecules/Input/PasswordInput';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { getAppName } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { isOauthFetching } from '#/redux/oauth/slice';
import { EMAIL_PATTERN, MIN_PASSWORD_LENGTH } from '#/utils/validators';
import { SunpowerButton } from './SunpowerButton';
import { useLoginWithPassword } from './useLoginWithPassword';

const TEST_IDS = {
  EMAIL_INPUT_BASE: 'input-login-email',
  PASSWORD_INPUT_BASE: 'input-login-password',
  FORGOTTEN_PASSWORD_BUTTON: 'button-forgotten-password',
  LOG_IN_SUBMIT_BUTTON: 'button-login-submit',
  SIGN_UP_BUTTON: 'button-login-signUp',
} as const;

export function Login() {
  const navigation = useAppStackNavigation();
  const isSessionLoading = useSelector(isOauthFetching);
  const { login, isBusy, isRefused, forget } = useLoginWithPassword();
  const { control, handleSubmit, formState, resetField, setFocus } = useForm({
    defaultValues: { username: '', password: '' },
  });

  // The form stays below the screens of the session, the password doesn't.
  useFocusEffect(useCallback(() => () => resetField('password'), [resetField]));

  const submit = handleSubmit((credentials) => {
    Keyboard.dismiss();
    if (!isBusy) login(credentials);
  });
  const openForgotPassword = () => navigation.push(AppStackRouteNames.ForgotPassword);
  const openSignUp = () => navigation.push(AppStackRouteNames.Register);

  return (
    <ScreenFrame testID="screen-login">
      <NavBar hasBackButton />
      <KeyboardAvoidingScrollView scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
        <LargeHeaderText
          title={translate('loginScreen.headerTitle')}
          body={translate('loginScreen.headerSubtitle', { clientName: getAppName() })}
          containerProps={{ px: '8', mb: '8' }}
        />
        <Box gap="16" px="16">
          <FormInput
            control={control}
            name="username"
            onChange={forget}
            rules={{ required: true, pattern: EMAIL_PATTERN }}
            label={translate('loginScreen.emailPlaceholder')}
            placeholder={translate('loginScreen.emailPlaceholder')}
            isRequired
            hasError={Boolean(formState.errors.username)}
            errorText={translate('EMAIL_INVALID_MESSAGE')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            submitBehavior="submit"
            onSubmitEditing={() => setFocus('password')}
            testID={TEST_IDS.EMAIL_INPUT_BASE}
          />
          <FormInput
            as={PasswordInput}
            control={control}
            name="password"
            onChange={forget}
            rules={{ required: true, minLength: MIN_PASSWORD_LENGTH }}
            label={translate('loginScreen.passwordPlaceholder')}
            placeholder={translate('loginScreen.passwordPlaceholder')}
            isRequired
            hasError={Boolean(formState.errors.password)}
            errorText={translate('PASSWORD_INVALID_MESSAGE')}
            returnKeyType="done"
            onSubmitEditing={() => submit()}
            testID={TEST_IDS.PASSWORD_INPUT_BASE}
          />
          <ErrorMessage message={isRefused ? translate('loginScreen.error') : undefined} />
          <Box alignItems="flex-end">
            <Button
              variant="text"
              action="primary"
              label={translate('loginScreen.forgotPassword')}
              onPress={openForgotPassword}
              testID={TEST_IDS.FORGOTTEN_PASSWORD_BUTTON}
            />
          </Box>
        </Box>
        <StickyBottomNav withShadow={false} shouldFillBottom>
          <Button
            variant="filled"
            action="primary"
            label={translate('loginScreen.submitButtonTitle')}
            loading={isBusy}
            onPress={submit}
            testID={TEST_IDS.LOG_IN_SUBMIT_BUTTON}
          />
          <SunpowerButton />
          <Box direction="row" alignItems="center" justifyContent="center">
            <Text variant="body.regular" onPress={openSignUp} testID={TEST_IDS.SIGN_UP_BUTTON}>
              {`${translate('loginScreen.submitButtonSubtitle1')}\u00A0`}
            </Text>
            <Button
              variant="text"
              action="primary"
              label={translate('loginScreen.submitButtonSubtitle2')}
              onPress={openSignUp}
            />
          </Box>
        </StickyBottomNav>
      </KeyboardAvoidingScrollView>
      <LoadingOverlay visible={isSessionLoading && !isBusy} />
    </ScreenFrame>
  );
}
