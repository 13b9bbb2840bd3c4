import { useDispatch, useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { getSupplier } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { pop, popTo, push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { showAlert } from '#/platform/alert';
import { userEmailSelector } from '#/redux/userProfile/slice';
import {
  tariffReferrerRequest,
  utilityAPIReset,
  utilityFetchingSelector,
  utilityUrlRequest,
} from '#/redux/utilityApi/slice';
import { openConfirmEnergySetupSupportEmail } from '#/screens/account/supportEmail';
import { openUtilityAPIWebView } from './openUtilityAPIWebView';

/** Asks the utility for the tariff; if it needs the user's permission, their way leads there first. */
function useUtilityData() {
  const dispatch = useDispatch();
  const email = useSelector(userEmailSelector);

  const tellFailure = () => {
    const text = (name: 'title' | 'message' | 'contactSupport' | 'dismiss') =>
      translate(`energySetupScreen.utilityAPIError.${name}`);
    showAlert(text('title'), text('message'), [
      {
        text: text('contactSupport'),
        onPress: () => openConfirmEnergySetupSupportEmail(email ?? ''),
      },
      { text: text('dismiss') },
    ]);
    popTo(AppStackRouteNames.EnergySetupUtilityAPI);
  };

  const requestTariff = (onFailure: () => void, tariffReferrer?: number) => {
    dispatch(utilityAPIReset());
    const onSuccess = () => push(AppStackRouteNames.ConfirmEnergySetup);
    const utility = getSupplier();
    dispatch(tariffReferrerRequest({ utility, tariffReferrer, onSuccess, onFailure }));
  };

  const openForm = (url: string) =>
    openUtilityAPIWebView(url, {
      onBackPressed: () => pop(),
      onDeclined: () => push(AppStackRouteNames.UtilityAPIAuthDeclined),
      onGetTariffReferrer: (referrer) => requestTariff(tellFailure, referrer),
    });

  const requestForm = () =>
    dispatch(
      utilityUrlRequest({
        utility: getSupplier(),
        onSuccess: openForm,
        onError: SnackbarProvider.showFailure,
      }),
    );

  return () => {
    SnackbarProvider.hide();
    requestTariff(requestForm);
  };
}

/** The onboarding's question for the tariff, in the editions of a utility that knows it. */
export function EnergySetupUtilityAPI() {
  const isBusy = useSelector(utilityFetchingSelector);
  const findTariff = useUtilityData();
  return (
    <OnboardingStepContainer
      iconName="Bolt"
      title={translate('energySetupScreen.title')}
      testIDTitle="text-energySetUpScreen-title"
      description={translate('energySetupScreen.description')}
      testIDDescription="text-energySetUpScreen-description"
      fetching={isBusy}
    >
      <OnboardingStepFooter>
        <Button
          variant="filled"
          action="primary"
          label={translate('Continue')}
          onPress={findTariff}
          testID="button-energySetUpScreen-continue"
        />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
