import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '#/analytics/Analytics';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { escapeMarkup } from '#/components/Molecules/HTMLView/parseMarkup';
import { Input } from '#/components/Molecules/Input/Input';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { Note } from '#/components/Molecules/Note/Note';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import {
  getPasswordReset,
  isOauthFetching,
  oauthClearErrors,
  passwordResetRequest,
  passwordResetUnmount,
} from '#/redux/oauth/slice';
import { getErrorMessage, validateEmail } from '#/utils/validators';

const TEST_IDS = {
  FORGOT_PASSWORD_BACK_BUTTON: 'button-forgotPassword-back',
  FORGOT_PASSWORD_INPUT_BASE: 'input-forgot-password',
  FORGOT_PASSWORD_SUBMIT: 'button-forgotPassword-submit',
} as const;

export function ForgotPassword() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const isFetching = useSelector(isOauthFetching);
  const { error, success } = useSelector(getPasswordReset);
  const [email, setEmail] = useState('');
  const [isChecked, setIsChecked] = useState(false);
  const isEmailValid = validateEmail(email);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the answer to this screen's request
  useEffect(() => {
    if (!success) return;
    SnackbarProvider.show({
      type: 'SUCCESS',
      message: translate('snackbarMessages.successPasswordReset', { email: escapeMarkup(email) }),
    });
    navigation.pop();
  }, [success]);

  useEffect(
    () => () => {
      dispatch(passwordResetUnmount());
    },
    [dispatch],
  );

  const submit = () => {
    Keyboard.dismiss();
    setIsChecked(true);
    if (!isEmailValid || isFetching) return;
    const address = email.toLowerCase();
    Analytics.logDriverPasswordResetRequested(address);
    dispatch(passwordResetRequest({ email: address }));
  };
  const clearError = () => {
    dispatch(oauthClearErrors());
    dispatch(passwordResetUnmount());
  };

  return (
    <ScreenFrame>
      <NavBar hasBackButton testIDBackButton={TEST_IDS.FORGOT_PASSWORD_BACK_BUTTON} />
      <KeyboardAvoidingScrollView scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
        <LargeHeaderText
          title={translate('forgotPasswordScreen.title')}
          body={translate('forgotPasswordScreen.subtitle')}
          containerProps={{ px: '8', mb: '8' }}
        />
        <Box px="16">
          <Input
            label={translate('forgotPasswordScreen.placeholder')}
            placeholder={translate('forgotPasswordScreen.placeholder')}
            isRequired
            value={email}
            onChangeText={(text) => {
              setEmail(text.trimEnd());
              if (error) clearError();
            }}
            hasError={isChecked && !isEmailValid}
            errorText={translate('EMAIL_INVALID_MESSAGE')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            onSubmitEditing={submit}
            testID={TEST_IDS.FORGOT_PASSWORD_INPUT_BASE}
          />
        </Box>
        <StickyBottomNav withShadow={false} shouldFillBottom>
          {error && (
            <Note
              variant="caution"
              leadingIcon={{ set: 'solid', name: 'CircleExclamation' }}
              message={getErrorMessage(error)}
              onPress={clearError}
            />
          )}
          <Button
            variant="filled"
            action="primary"
            label={translate('forgotPasswordScreen.buttonTitle')}
            onPress={submit}
            testID={TEST_IDS.FORGOT_PASSWORD_SUBMIT}
          />
        </StickyBottomNav>
      </KeyboardAvoidingScrollView>
      <LoadingOverlay visible={isFetching} />
    </ScreenFrame>
  );
}
