import { useDispatch, useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListFact } from '#/components/Molecules/ListItem/ListFact';
import { Note } from '#/components/Molecules/Note/Note';
import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { nextOnboardingStep } from '#/redux/onboarding/slice';
import { userEmailSelector } from '#/redux/userProfile/slice';
import { utilityApiTariffSelector } from '#/redux/utilityApi/slice';
import { openConfirmEnergySetupSupportEmail } from '#/screens/account/supportEmail';
import { useReturnToSetup } from './useReturnToSetup';

function Footer() {
  const dispatch = useDispatch();
  const email = useSelector(userEmailSelector);
  const isFound = Boolean(useSelector(utilityApiTariffSelector));
  const finish = () => {
    if (!isFound) openConfirmEnergySetupSupportEmail(email ?? '');
    dispatch(nextOnboardingStep({ currentStep: OnboardingStep.TariffSetup }));
  };
  return (
    <>
      <Note message={translate('tariffSuccessScreen.note')} />
      <Button
        variant="filled"
        action="primary"
        label={translate('confirmEnergySetupScreen.submitButton')}
        onPress={finish}
        testID="button-confirmEnergySetup-continue"
      />
    </>
  );
}

/** Shows the tariff that the utility has told us. */
export function ConfirmEnergySetup() {
  const tariff = useSelector(utilityApiTariffSelector);
  const returnToSetup = useReturnToSetup();
  const page = tariff
    ? { headline: translate('confirmEnergySetupScreen.title'), title: tariff.price_plan_name }
    : {
        title: translate('confirmEnergySetupScreen.notFoundTitle'),
        description: translate('confirmEnergySetupScreen.notFoundDescription'),
      };
  return (
    <OnboardingContainer
      {...page}
      onBackPress={returnToSetup}
      testIDButtonBack="button-confirmEnergySetup-back"
      testIDHeadline="text-confirmEnergySetup-title"
      illustrationProps={{ name: 'Electricity', width: 175, height: 175 }}
      FooterComponent={Footer}
    >
      {tariff && (
        <CardList>
          {tariff.supplier && (
            <ListFact
              title={translate('confirmEnergySetupScreen.supplier')}
              value={tariff.supplier}
            />
          )}
          <ListFact
            title={translate('confirmEnergySetupScreen.tariff')}
            value={tariff.price_plan_name}
          />
        </CardList>
      )}
    </OnboardingContainer>
  );
}
