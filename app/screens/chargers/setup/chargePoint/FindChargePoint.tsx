import { Button } from '#/components/Atoms/Button/Button';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { ChargerMakes } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';

const TEST_IDS = {
  BACK: 'button-findChargePoint-back',
  CONTINUE: 'button-findChargePoint-continue',
  TITLE: 'text-findChargePoint-title',
} as const;

/** Awaits the owner who has given us access on ChargePoint's page. */
export function FindChargePoint() {
  const navigation = useAppStackNavigation();
  return (
    <OnboardingStepContainer
      iconName="Plug"
      title={translate('findChargePoint.title')}
      description={translate('findChargePoint.description')}
      testIDTitle={TEST_IDS.TITLE}
      testIDButtonBack={TEST_IDS.BACK}
    >
      <OnboardingStepFooter>
        <Button
          variant="filled"
          action="primary"
          label={translate('findChargePoint.button')}
          onPress={() =>
            navigation.push(AppStackRouteNames.ConfirmChargerSerialNumber, {
              selectedEVSE: ChargerMakes.ChargePoint,
            })
          }
          testID={TEST_IDS.CONTINUE}
        />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
