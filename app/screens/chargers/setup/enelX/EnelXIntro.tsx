import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';

/** Why we ask for the charger's id. */
export function EnelXIntro() {
  const navigation = useAppStackNavigation();
  return (
    <OnboardingStepContainer iconName="Plug" title={translate('enelX.intro.title')}>
      <Text variant="body.regular">
        <Text variant="body.semibold">{translate('enelX.intro.boldText')}</Text>
        {` ${translate('enelX.intro.description')}`}
      </Text>
      <OnboardingStepFooter>
        <Button
          variant="filled"
          action="primary"
          label={translate('enelX.continueButtonText')}
          onPress={() => navigation.push(AppStackRouteNames.EnelXIdForm)}
          testID="charger-continue-button"
        />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
