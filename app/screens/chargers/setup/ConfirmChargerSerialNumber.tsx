import { useDispatch, useSelector } from 'react-redux';
import { Snackbar } from '#/components/Molecules/Snackbar/Snackbar';
import { OnboardingInputContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingInputContainer';
import { translate } from '#/i18n/translator';
import { useAppRoute } from '#/navigation/hooks';
import { checkEVSESerialNumberRequest } from '#/redux/evses/slice';
import { isSaving } from '#/redux/saving';
import { useConfigurationForCharger } from './serialNumbers';

/** Finds a charger by its number. What comes of it has screens of its own. */
export function ConfirmChargerSerialNumber() {
  const dispatch = useDispatch();
  const { selectedEVSE } = useAppRoute<'ConfirmChargerSerialNumber'>().params;
  const isSearching = useSelector(isSaving(checkEVSESerialNumberRequest));
  const make = useConfigurationForCharger(selectedEVSE);
  return (
    <OnboardingInputContainer
      icon="Plug"
      title={make.title}
      description={make.description}
      inputPlaceholder={make.inputPlaceholder}
      keyboardType={make.keyboardType ?? 'default'}
      optionalImage={make.optionalImage}
      noteWithIcon={<Snackbar message={make.note} />}
      isInputValid={make.validateMethod}
      invalidInputText={(input) => translate(make.invalidTextInput, { input })}
      continueButtonText={make.buttonText}
      onContinuePress={(serialNumber) =>
        dispatch(checkEVSESerialNumberRequest({ provider: make.backendProvider, serialNumber }))
      }
      fetching={isSearching}
      testID="confirmChargerSerialNumber"
    />
  );
}
