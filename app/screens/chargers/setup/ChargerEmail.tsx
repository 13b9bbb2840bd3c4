import { useDispatch, useSelector } from 'react-redux';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { OnboardingInputContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingInputContainer';
import { ChargerMakes } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { evseLookupRequest, getEVSEError } from '#/redux/evses/slice';
import { isSaving } from '#/redux/saving';
import { patchUserProfileRequest } from '#/redux/userProfile/slice';
import { FailureMessage } from '#/screens/support/FailureMessage';
import { validateEmail } from '#/utils/validators';

/** Asks for the address under which the charger is registered. */
export function ChargerEmail() {
  const navigation = useAppStackNavigation();
  const dispatch = useDispatch();
  const { selectedEVSE } = useAppRoute<'ChargerEmail'>().params;
  const isSearching = useSelector(isSaving(evseLookupRequest));
  const error = useSelector(getEVSEError);
  const isEO = selectedEVSE === ChargerMakes.EO;

  /** EO finds its chargers by their number and this address. */
  const goOn = (email: string) => {
    if (!isEO) return dispatch(evseLookupRequest({ email }));
    // Without it the next screen would find nothing, and blame the number.
    const onError = () => {
      const message = translate('errorMessage.secondaryEmailError');
      SnackbarProvider.show({ type: 'ERROR', message });
    };
    dispatch(patchUserProfileRequest({ profile: { secondary_email: email }, onError }));
    navigation.push(AppStackRouteNames.ConfirmChargerSerialNumber, { selectedEVSE });
  };

  return (
    <OnboardingInputContainer
      icon="Envelope"
      title={translate(isEO ? 'chargerEmailScreen.titleEO' : 'chargerEmailScreen.title')}
      description={translate('chargerEmailScreen.description')}
      inputPlaceholder={translate('chargerEmailScreen.placeholder')}
      note={translate('chargerEmailScreen.note')}
      isInputValid={validateEmail}
      invalidInputText={(input) => translate('chargerEmailScreen.invalidEmail', { input })}
      onContinuePress={goOn}
      fetching={isSearching}
      renderFailure={(email) => (
        <FailureMessage about={email} error={isSearching ? null : error} mt="16" />
      )}
      testID="chargerEmail"
    />
  );
}
