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
import { APP_CONFIG, getAreInvitesEnabled, getIsCoreApp } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { MIN_PASSWORD_LENGTH } from '#/utils/validators';
import { usePrefilledDataSnackbar } from '../onboarding/usePrefilledDataSnackbar';
import { isSunpowerOffered, SunpowerButton } from '../signIn/SunpowerButton';
import { CountrySelectionButton } from './CountrySelectionButton';
import { ConsentFields, IdentityFields, TEST_IDS } from './fields';
import { useRegistration } from './useRegistration';

/** Makes an account. What a partner has told of the user stands there already. */
export function Register() {
  const { form, submit, isBusy, errorMessage, inviteError, clearError, prefilledData, openLink } =
    useRegistration();
  const { control, formState, setFocus } = form;
  const { email, firstName, legalCountry, skipPassword = false } = prefilledData;
  const locked = skipPassword ? prefilledData : {};
  const hasInviteCode = getAreInvitesEnabled(APP_CONFIG, AppStackRouteNames.Register);
  usePrefilledDataSnackbar(
    Boolean(email || firstName || legalCountry),
    translate('createAccount.prefilledData'),
    skipPassword,
  );

  return (
    <ScreenFrame testID="screen-register">
      <NavBar hasBackButton testIDBackButton={TEST_IDS.BACK_BUTTON} />
      <Box flex={1}>
        <ErrorMessage message={errorMessage} onClose={clearError} mx="16" mb="8" />
        <KeyboardAvoidingScrollView
          keyboardViewProps={{ keyboardVerticalOffset: 70 }}
          scrollViewProps={{
            contentContainerStyle: { flexGrow: 1 },
            showsVerticalScrollIndicator: false,
          }}
        >
          <LargeHeaderText
            title={translate('createAccount.title')}
            containerProps={{ px: '8', mb: '8' }}
          />
          <Box gap="16" px="16">
            <IdentityFields
              control={control}
              setFocus={setFocus}
              isNameLocked={Boolean(locked.firstName)}
              isEmailLocked={Boolean(locked.email)}
              next={skipPassword ? undefined : 'password'}
            />
            {!skipPassword && (
              <FormInput
                as={PasswordInput}
                control={control}
                name="password"
                rules={{ required: true, minLength: MIN_PASSWORD_LENGTH }}
                label={translate('createAccount.passwordLabel')}
                placeholder={translate('createAccount.passwordPlaceholder')}
                isRequired
                hasError={Boolean(formState.errors.password)}
                errorText={translate('PASSWORD_INVALID_MESSAGE')}
                autoComplete="new-password"
                returnKeyType="done"
                testID={TEST_IDS.PASSWORD_INPUT_BASE}
              />
            )}
            {getIsCoreApp() && <CountrySelectionButton editable={!locked.legalCountry} />}
            {hasInviteCode && (
              <FormInput
                control={control}
                name="inviteCode"
                label={translate('createAccount.inviteCodePlaceholder')}
                placeholder={translate('createAccount.inviteCodePlaceholder')}
                isOptional
                hasError={Boolean(inviteError)}
                errorText={inviteError}
                autoCapitalize="none"
                autoComplete="off"
                returnKeyType="done"
                testID={TEST_IDS.INVITE_CODE_INPUT_BASE}
              />
            )}
          </Box>
          <Box gap="16" px="16" py="24">
            <ConsentFields control={control} openLink={openLink} />
          </Box>
          <StickyBottomNav shouldFillBottom>
            <Button
              variant="filled"
              action="primary"
              label={translate('createAccount.submitButtonTitle')}
              onPress={submit}
              testID={TEST_IDS.SUBMIT_BUTTON}
            />
            {!skipPassword && isSunpowerOffered() && (
              <Text variant="body.semibold" textAlign="center">
                {translate('OR')}
              </Text>
            )}
            {!skipPassword && <SunpowerButton />}
          </StickyBottomNav>
        </KeyboardAvoidingScrollView>
      </Box>
      <LoadingOverlay visible={isBusy} />
    </ScreenFrame>
  );
}
