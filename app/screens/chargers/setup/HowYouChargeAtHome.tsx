import { useDispatch } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getEVSEMakesRequest } from '#/redux/evses/slice';
import { SkipChargerButton } from './SkipChargerButton';
import { useChargerStep } from './useChargerStep';

const TEST_IDS = {
  HOME_CHARGER: 'button-chargerAtHome-homeCharger',
  SKIP: 'button-chargerAtHome-skip',
  TITLE: 'text-chargerAtHome-title',
} as const;

/** Where a charger is added. */
export function HowYouChargeAtHome() {
  const navigation = useAppStackNavigation();
  const dispatch = useDispatch();
  const { isCarLinked } = useChargerStep();
  return (
    <OnboardingStepContainer
      iconName="Plug"
      title={translate(
        isCarLinked
          ? 'howYouChargeAtHomeScreen.titleOptional'
          : 'howYouChargeAtHomeScreen.titleRequired',
      )}
      description={translate(
        isCarLinked
          ? 'howYouChargeAtHomeScreen.descriptionOptional'
          : 'howYouChargeAtHomeScreen.descriptionRequired',
      )}
      testIDTitle={TEST_IDS.TITLE}
    >
      <OnboardingStepFooter>
        <Button
          variant="filled"
          action="primary"
          label={translate('howYouChargeAtHomeScreen.homeChargerButton')}
          onPress={() => {
            navigation.push(AppStackRouteNames.ChargerList);
            dispatch(getEVSEMakesRequest());
          }}
          testID={TEST_IDS.HOME_CHARGER}
        />
        <SkipChargerButton testID={TEST_IDS.SKIP} />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
