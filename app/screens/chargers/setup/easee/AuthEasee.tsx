import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { ErrorMessage } from '#/components/Molecules/ErrorMessage/ErrorMessage';
import { InfoSegment } from '#/components/Molecules/InfoItem/InfoSegment';
import { FormInput } from '#/components/Molecules/Input/FormInput';
import { PasswordInput } from '#/components/Molecules/Input/PasswordInput';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { EaseeLogo } from './EaseeLogo';
import { EaseeAuthenticationError, getEaseeAccessToken } from './easeeApi';

/** The owner signs in at Easee. Nothing of the login is kept, so no query or mutation carries it. */
export function AuthEasee() {
  const navigation = useAppStackNavigation();
  const { control, handleSubmit, formState, setError, clearErrors, setFocus } = useForm({
    defaultValues: { username: '', password: '' },
  });
  const { errors, isSubmitting } = formState;

  const submit = handleSubmit(async ({ username, password }) => {
    Keyboard.dismiss();
    try {
      const accessToken = await getEaseeAccessToken(username.trim(), password);
      if (navigation.isFocused()) {
        navigation.push(AppStackRouteNames.SelectEaseeCharger, { accessToken });
      }
    } catch (error) {
      if (error instanceof EaseeAuthenticationError) {
        setError('username', { type: 'required' });
        setError('password', { type: 'required' });
      } else {
        setError('root', { message: translate('easee.pairing.apiError') });
      }
    }
  });
  // Nobody knows which of the two is wrong.
  const field = { control, rules: { required: true }, hideLabel: true, onChange: clearErrors };

  return (
    <OnboardingStepContainer>
      <Box gap="16">
        <EaseeLogo />
        <Text variant="title.sm" accessibilityRole="header">
          {translate('easee.pairing.title')}
        </Text>
        <Box gap="8">
          <SubHeading>{translate('easee.pairing.username')}</SubHeading>
          <FormInput
            {...field}
            name="username"
            label={translate('easee.pairing.username')}
            hasError={Boolean(errors.username)}
            errorText={translate('easee.pairing.usernameInvalid')}
            autoCapitalize="none"
            submitBehavior="submit"
            onSubmitEditing={() => setFocus('password')}
            testID="username"
          />
        </Box>
        <Box gap="8">
          <SubHeading>{translate('easee.pairing.password')}</SubHeading>
          <FormInput
            {...field}
            as={PasswordInput}
            name="password"
            label={translate('easee.pairing.password')}
            hasError={Boolean(errors.password)}
            errorText={translate('easee.pairing.passwordInvalid')}
            returnKeyType="done"
            onSubmitEditing={() => submit()}
            testID="password"
          />
        </Box>
        <ErrorMessage message={errors.root?.message} />
        <InfoSegment text={translate('easee.pairing.disclaimer')} />
      </Box>
      <OnboardingStepFooter>
        <Button
          variant="filled"
          action="primary"
          label={translate(
            errors.username || errors.password ? 'easee.pairing.tryAgain' : 'easee.pairing.next',
          )}
          loading={isSubmitting}
          onPress={submit}
          testID="button-easee-next"
        />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
