import { useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { APP_CONFIG } from '#/config/appConfig';
import { getAnimation } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { replace } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import { isOnboardingInProgress } from '#/redux/onboarding/slice';
import { openEmailClient } from '#/utils/mail';
import { openLink } from '#/utils/openLink';
import { useLeaveCarSetup } from './useLeaveCarSetup';

function ConnectionErrorFooter() {
  const { email } = useAppRoute<'CarApiConnectionError'>().params;
  const { goBack } = useAppStackNavigation();
  return (
    <>
      <Button
        variant="filled"
        action="primary"
        label={translate('carApiConnectionError.buttonTryAgain')}
        onPress={goBack}
      />
      <Button
        variant="text"
        action="primary"
        label={translate('carApiConnectionError.buttonSupport')}
        onPress={() =>
          openEmailClient({
            to: email,
            subject: translate('carApiConnectionError.emailSubject'),
            body: translate('carApiConnectionError.emailBody'),
          })
        }
      />
    </>
  );
}

/** The maker's account was signed in to, but it couldn't be linked. */
export function CarApiConnectionError() {
  const isOnboarding = useSelector(isOnboardingInProgress);
  const { goBack } = useAppStackNavigation();
  const leave = () => (isOnboarding ? replace(AppStackRouteNames.Welcome, {}) : goBack());
  useScreenBack(leave);
  return (
    <OnboardingContainer
      onBackPress={leave}
      illustrationProps={{
        name: 'CarSetupCaution',
        background: 'appBackground.fill',
        width: 182,
        height: 103,
      }}
      headerContentStyle={{ paddingTop: 48 }}
      title={translate('carApiConnectionError.title')}
      description={translate('carApiConnectionError.description')}
      FooterComponent={ConnectionErrorFooter}
      testIDButtonBack="button-CarApiConnectionError-back"
      testIDTitle="text-CarApiConnectionError-title"
      testIDDescription="text-CarApiConnectionError-description"
    />
  );
}

function IntegrationErrorFooter() {
  const leave = useLeaveCarSetup();
  const { INTEGRATION_CAR_URL: page } = APP_CONFIG;
  return (
    <>
      <Button
        variant="filled"
        action="primary"
        label={translate('carApiIntegrationError.buttonTitle')}
        onPress={leave}
        testID="button-buttonSupport"
      />
      {page && (
        <Button
          variant="text"
          action="primary"
          label={translate('carApiIntegrationError.buttonSupport')}
          onPress={() => openLink(page)}
          testID="button-buttonMoreInfo"
        />
      )}
    </>
  );
}

/** The server doesn't take this car. */
export function CarApiIntegrationError() {
  const source = getAnimation('carSetupFailure');
  return (
    <OnboardingContainer
      animation={source && { source }}
      title={translate('carApiIntegrationError.title')}
      description={translate('carApiIntegrationError.description')}
      FooterComponent={IntegrationErrorFooter}
    />
  );
}
