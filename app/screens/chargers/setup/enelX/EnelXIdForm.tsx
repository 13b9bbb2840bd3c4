import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { Input } from '#/components/Molecules/Input/Input';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { formatEnelXId } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { FailureMessage } from '#/screens/support/FailureMessage';
import { useImportCharger } from '../useImportCharger';

/** As the id shows in its field: 28 digits and the blank in their middle. */
const JUICEBOX_ID_LENGTH = 29;

/** Finds a charger by the id on its side. */
export function EnelXIdForm() {
  const { isImporting, importCharger, error } = useImportCharger();
  const [juiceboxId, setJuiceboxId] = useState('');
  const [isSubmitted, setIsSubmitted] = useState(false);
  const isComplete = juiceboxId.length === JUICEBOX_ID_LENGTH;
  const label = translate('enelX.idForm.idPlaceholder');

  const submit = () => {
    setIsSubmitted(true);
    const serialNumber = juiceboxId.replaceAll(' ', '');
    if (!isComplete) return;
    Keyboard.dismiss();
    importCharger({ provider: 'EnelX', serialNumber });
  };

  return (
    <OnboardingStepContainer
      iconName="Plug"
      title={translate('enelX.idForm.title')}
      description={translate('enelX.idForm.description')}
      fetching={isImporting}
    >
      <Box gap="12">
        {/* A native limit would cut a pasted id before its dashes are taken out. */}
        <Input
          hideLabel
          label={label}
          placeholder={label}
          keyboardType="numeric"
          value={juiceboxId}
          onChangeText={(text) => setJuiceboxId(formatEnelXId(text))}
          hasError={isSubmitted && !isComplete}
          errorText={translate('enelX.idForm.invalidInput')}
          testID="juice-box-input-field"
        />
        <Box direction="row" gap="8">
          <Icon set="regular" name="CircleInfo" size="xs" />
          <Box flex={1}>
            <Text variant="footnote.body">{translate('enelX.idForm.inputHelp')}</Text>
          </Box>
        </Box>
      </Box>
      <OnboardingStepFooter>
        <FailureMessage about={juiceboxId} error={error} />
        <Button
          variant="filled"
          action="primary"
          label={translate('enelX.continueButtonText')}
          inactive={juiceboxId === ''}
          onPress={submit}
          testID="button-enelX-continue"
        />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
