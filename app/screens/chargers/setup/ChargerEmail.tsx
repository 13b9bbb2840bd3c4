import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { OnboardingInputContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingInputContainer';
import { ChargerMakes } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { evseLookupRequest, getEVSEError } from '#/redux/evses/slice';
import { isSaving } from '#/redux/saving';
import { patchUserProfileRequest } from '#/redux/userProfile/slice';
import { getErrorMessage, validateEmail } from '#/utils/validators';

/** Says why a search that began here has failed. The store also keeps failures of other screens. */
function useLookupFailure() {
  const { isFocused } = useAppStackNavigation();
  const error = useSelector(getEVSEError);
  const known = useRef(error);
  useEffect(() => {
    const isNew = error !== known.current;
    known.current = error;
    if (error && isNew && isFocused()) {
      SnackbarProvider.show({ type: 'ERROR', message: getErrorMessage(error) });
    }
  }, [error, isFocused]);
}

/** Asks for the address under which the charger is registered. */
export function ChargerEmail() {
  const navigation = useAppStackNavigation();
  const dispatch = useDispatch();
  const { selectedEVSE } = useAppRoute<'ChargerEmail'>().params;
  const isSearching = useSelector(isSaving(evseLookupRequest));
  useLookupFailure();
  const isEO = selectedEVSE === ChargerMakes.EO;

  /** EO finds its chargers by their number. */
  const goOn = (email: string) => {
    if (!isEO) return dispatch(evseLookupRequest({ email }));
    dispatch(patchUserProfileRequest({ profile: { secondary_email: email } }));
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
      testID="chargerEmail"
    />
  );
}
