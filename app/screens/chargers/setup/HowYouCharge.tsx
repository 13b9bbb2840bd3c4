import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { Input } from '#/components/Molecules/Input/Input';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { patchUserProfileRequest } from '#/redux/userProfile/slice';
import { SkipChargerButton } from './SkipChargerButton';
import { useChargerStep } from './useChargerStep';

const TEST_IDS = {
  BACK: 'button-howYouCharge-back',
  CONTINUE: 'button-howYouCharge-continue',
  INPUT: 'input-howYouCharge',
  SKIP: 'button-howYouCharge-skip',
  TITLE: 'text-howYouCharge-title',
} as const;

/** For those whose charger isn't in the list. */
export function HowYouCharge() {
  const navigation = useAppStackNavigation();
  const dispatch = useDispatch();
  const { isCarLinked, canSkip, finishStep } = useChargerStep();
  const [charger, setCharger] = useState('');
  const [wasPressed, setWasPressed] = useState(false);
  const isMissing = charger === '' && (wasPressed || !isCarLinked);
  const title = translate(
    isCarLinked ? 'howYouChargeScreen.titleOptional' : 'howYouChargeScreen.titleRequired',
  );

  const save = () => {
    setWasPressed(true);
    if (charger === '') return;
    dispatch(patchUserProfileRequest({ profile: { requested_charger_name: charger } }));
    if (canSkip) finishStep();
    else
      navigation.push(AppStackRouteNames.ChargerNotSupported, { email: APP_CONFIG.EMAIL_SUPPORT });
  };

  return (
    <OnboardingStepContainer
      iconName="Plug"
      title={title}
      description={translate('howYouChargeScreen.description')}
      testIDTitle={TEST_IDS.TITLE}
      testIDButtonBack={TEST_IDS.BACK}
    >
      <Input
        hideLabel
        label={title}
        placeholder={translate('howYouChargeScreen.placeholder')}
        value={charger}
        onChangeText={setCharger}
        selectTextOnFocus
        hasError={isMissing}
        errorText={translate('howYouChargeScreen.inputNotProvided')}
        testID={TEST_IDS.INPUT}
      />
      <OnboardingStepFooter>
        <Button
          variant="filled"
          action="primary"
          label={translate('Continue')}
          onPress={save}
          testID={TEST_IDS.CONTINUE}
        />
        <SkipChargerButton testID={TEST_IDS.SKIP} />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
