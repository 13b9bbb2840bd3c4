/*
 * Asks for the energy tariff as one step of the onboarding and offers up to two ways on. The
 * filled button goes on by navigation: straight to the tariffs when the route already names a
 * supplier, otherwise to the list of suppliers. The text button merely opens a modal, and the step
 * is passed over by a redux action once the user confirms there.
 */
import { useDispatch } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { nextOnboardingStep } from '#/redux/onboarding/slice';
import { useModal } from '#/utils/hooks/useModal';
import { SkipTariffSetupModal } from './SkipTariffSetupModal';

/** The onboarding's question for the tariff. */
export function EnergySetup() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  // The default applies to an undefined canSkip, so a route must pass false outright to hide the
  // skip button. The params must be an object, if only an empty one, since destructuring undefined
  // throws.
  const { canSkip = true, energySupplier } = useAppRoute<'EnergySetup'>().params;
  const skipModal = useModal();
  const goOn = () => {
    const { SelectSupplier, SelectTariff } = AppStackRouteNames;
    // A known supplier saves the user one screen: 'abc' opens SelectTariff with supplierId 'abc',
    // while undefined or an empty string opens SelectSupplier.
    if (energySupplier) navigation.navigate(SelectTariff, { supplierId: energySupplier });
    else navigation.navigate(SelectSupplier);
  };
  return (
    <ScreenFrame>
      <NavBar hasBackButton />
      <ScrollView alwaysBounceVertical={false}>
        <LargeHeaderText
          icon={{ set: 'regular', name: 'Bolt' }}
          title={translate('energySetupScreen.title')}
          titleVariant="title.sm"
          body={translate('energySetupScreen.description')}
          containerProps={{ px: '8' }}
        />
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        <Button
          variant="filled"
          action="primary"
          label={translate('energySetupScreen.submitButton')}
          onPress={goOn}
          testID="button-energySetup-continue"
        />
        {canSkip && (
          <Button
            variant="text"
            action="primary"
            label={translate('energySetupScreen.laterButton')}
            onPress={skipModal.openModal}
            testID="button-energySetup-skip"
          />
        )}
      </StickyBottomNav>
      <SkipTariffSetupModal
        visible={skipModal.visible}
        closeModal={skipModal.closeModal}
        onPressSkip={() =>
          dispatch(nextOnboardingStep({ currentStep: OnboardingStep.TariffSetup }))
        }
      />
    </ScreenFrame>
  );
}
