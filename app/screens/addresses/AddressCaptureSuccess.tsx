import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { replace } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import { FinishStepButton } from '../onboarding/FinishStepButton';

/** Back to the list of steps, where this one is done. */
const leave = () =>
  replace(AppStackRouteNames.Welcome, { finishedSteps: { LOCATION_SETUP: 'done' } });

const Footer = () => (
  <FinishStepButton step={OnboardingStep.LocationSetup} testID="address-capture-continue" />
);

/** The home address is known: what that is good for. */
export function AddressCaptureSuccess() {
  useScreenBack(leave);
  return (
    <OnboardingContainer
      onBackPress={leave}
      illustrationProps={{ name: 'Welcome', width: 200, height: 200, testID: 'welcome-image' }}
      title={translate('addressCaptureSuccess.title')}
      description={translate('addressCaptureSuccess.body')}
      FooterComponent={Footer}
    />
  );
}
