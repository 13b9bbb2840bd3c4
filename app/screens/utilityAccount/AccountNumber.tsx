import { useDispatch, useSelector } from 'react-redux';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { OnboardingInputContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingInputContainer';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { utilityAccountLookupRequest } from '#/redux/accountLink/slice';
import { isSaving } from '#/redux/saving';
import { validateAccountNumber } from '#/utils/validators';

/** Finds the user's account at the utility, which tells the tariff. */
export function AccountNumber() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const isLookingUp = useSelector(isSaving(utilityAccountLookupRequest));
  return (
    <OnboardingInputContainer
      icon="FileLines"
      title={translate('accountNumberScreen.title')}
      description={translate('accountNumberScreen.description')}
      inputPlaceholder={translate('accountNumberScreen.placeholder')}
      isInputValid={validateAccountNumber}
      invalidInputText={() => translate('accountNumberScreen.invalidAccountNumber')}
      onContinuePress={(account) =>
        dispatch(utilityAccountLookupRequest({ account, onError: SnackbarProvider.showFailure }))
      }
      onBackPress={navigation.goBack}
      fetching={isLookingUp}
      testID="accountNumber"
    />
  );
}
