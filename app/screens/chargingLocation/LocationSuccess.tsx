import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { OnboardingStep } from '#/config/enumerations';
import { getAnimation } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { BRAND_COLOUR } from '#/theme/brandColour';
import { FinishStepButton } from '../onboarding/FinishStepButton';

const TINT = [{ keypath: 'Background', color: BRAND_COLOUR }];

const Footer = () => (
  <FinishStepButton
    step={OnboardingStep.LocationSetup}
    label={translate('locationSuccessScreen.submitButton')}
    testID="button-locationSuccess-continue"
  />
);

/** The home charger has its place: what that is good for. */
export function LocationSuccess() {
  const source = getAnimation('locationSuccess');
  return (
    <OnboardingContainer
      animation={source && { source, loop: false, colorFilters: TINT }}
      title={translate('locationSuccessScreen.title')}
      description={translate('locationSuccessScreen.description')}
      FooterComponent={Footer}
      testIDButtonBack="button-locationSuccess-back"
      testIDTitle="text-locationSuccess-title"
      testIDDescription="text-locationSuccess-description"
    />
  );
}
