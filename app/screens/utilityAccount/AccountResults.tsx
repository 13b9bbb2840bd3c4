import { useDispatch } from 'react-redux';
import { getEmailSupportAddress, getUtilityAccountLookupBeforeWelcome } from '#/config/appConfig';
import { OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useOpenSettings } from '#/navigation/tabs/useOpenSettings';
import { useScreenBack } from '#/navigation/useScreenBack';
import { hallixBillingAccountsLookupRequest } from '#/redux/accountLink/slice';
import { nextOnboardingStep } from '#/redux/onboarding/slice';
import { type OnboardingStatus, setOnboardingStatus } from '#/utils/devicePreferences';
import { useModal } from '#/utils/hooks/useModal';
import { openEmailClient } from '#/utils/mail';
import { ChargerError } from '../onboarding/ChargerError';
import { OnboardingLogoutConfirmationModal } from '../onboarding/OnboardingLogoutConfirmationModal';

const DONE: OnboardingStatus = { [OnboardingStep.TariffSetup]: 'done' };

/** Where the account comes before all else, there is nothing to go back to: leaving is logging out. */
function useBack(scene: string | undefined, goBack: () => void) {
  const modal = useModal();
  const isFirst = getUtilityAccountLookupBeforeWelcome() && scene === 'onboarding';
  const back = isFirst ? modal.openModal : goBack;
  useScreenBack(modal.visible ? modal.closeModal : back);
  return {
    back,
    question: (
      <OnboardingLogoutConfirmationModal visible={modal.visible} onDismiss={modal.closeModal} />
    ),
  };
}

/** Goes on with what the account was needed for. */
function useContinue(scene: string | undefined) {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const openSettings = useOpenSettings();
  if (scene === 'settings') return openSettings;
  if (!getUtilityAccountLookupBeforeWelcome()) {
    return () => dispatch(nextOnboardingStep({ currentStep: OnboardingStep.TariffSetup }));
  }
  return async () => {
    await setOnboardingStatus(DONE);
    navigation.navigate(AppStackRouteNames.Welcome, { finishedSteps: DONE });
  };
}

/** The utility knows the user. */
export function AccountSuccess() {
  const navigation = useAppStackNavigation();
  const { description, scene } = useAppRoute<'AccountSuccess'>().params;
  const goOn = useContinue(scene);
  const { back, question } = useBack(scene, scene === 'settings' ? goOn : navigation.goBack);
  return (
    <>
      <ChargerError
        animationOverride="chargerSuccess"
        title={translate('accountSuccessScreen.title')}
        description={description ?? translate('accountSuccessScreen.description')}
        buttonSupportTitle={translate('accountSuccessScreen.button')}
        onSupportPress={goOn}
        onBackPress={back}
        testID="accountSuccess"
      />
      {question}
    </>
  );
}

/** The utility doesn't know the user, or the number is wrong. */
export function AccountNotFound() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { accountNumber: account = '', email, scene } = useAppRoute<'AccountNotFound'>().params;
  const { back, question } = useBack(scene, navigation.goBack);
  const writeToSupport = () =>
    openEmailClient({
      to: email ?? getEmailSupportAddress(),
      subject: translate('accountNotFoundScreen.emailSubject'),
      body: account && translate('accountNotFoundScreen.emailBody', { account }),
    });
  const tryAgain = () => {
    navigation.goBack();
    // Without a number there is nothing to correct before the next look-up.
    if (!account) dispatch(hallixBillingAccountsLookupRequest({ scene }));
  };
  return (
    <>
      <ChargerError
        animationOverride="chargerLookup"
        title={translate('accountNotFoundScreen.title', { account }).trimEnd()}
        description={translate(
          account
            ? 'accountNotFoundScreen.description'
            : 'accountNotFoundScreen.descriptionWithoutNumber',
        )}
        buttonSupportTitle={translate('accountNotFoundScreen.buttonSupport')}
        onSupportPress={writeToSupport}
        buttonInfoTitle={translate('accountNotFoundScreen.buttonTryAgain')}
        onMoreInfoPress={tryAgain}
        onBackPress={back}
        testID="accountNotFound"
      />
      {question}
    </>
  );
}
