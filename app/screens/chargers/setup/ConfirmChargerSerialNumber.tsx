import { Note } from '#/components/Molecules/Note/Note';
import { OnboardingInputContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingInputContainer';
import { translate } from '#/i18n/translator';
import { useAppRoute } from '#/navigation/hooks';
import { FailureMessage } from '#/screens/support/FailureMessage';
import { useConfigurationForCharger } from './serialNumbers';
import { useImportCharger } from './useImportCharger';

/** Finds a charger by its number. What comes of it has screens of its own. */
export function ConfirmChargerSerialNumber() {
  const { selectedEVSE } = useAppRoute<'ConfirmChargerSerialNumber'>().params;
  const { isImporting, importCharger, error } = useImportCharger();
  const make = useConfigurationForCharger(selectedEVSE);
  return (
    <OnboardingInputContainer
      icon="Plug"
      title={make.title}
      description={make.description}
      inputPlaceholder={make.inputPlaceholder}
      keyboardType={make.keyboardType ?? 'default'}
      optionalImage={make.optionalImage}
      noteWithIcon={<Note message={make.note} />}
      isInputValid={make.validateMethod}
      invalidInputText={(input) => translate(make.invalidTextInput, { input })}
      continueButtonText={make.buttonText}
      onContinuePress={(serialNumber) =>
        importCharger({ provider: make.backendProvider, serialNumber })
      }
      fetching={isImporting}
      renderFailure={(number) => <FailureMessage about={number} error={error} mt="16" />}
      testID="confirmChargerSerialNumber"
    />
  );
}
