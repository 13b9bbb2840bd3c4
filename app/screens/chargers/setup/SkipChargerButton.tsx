import { Button } from '#/components/Atoms/Button/Button';
import { translate } from '#/i18n/translator';
import { useChargerStep } from './useChargerStep';

/** Shows only in the onboarding, to those whose car charges smart by itself. */
export function SkipChargerButton({ testID }: { testID: string }) {
  const { canSkip, finishStep } = useChargerStep();
  if (!canSkip) return null;
  return (
    <Button
      variant="outline"
      action="primary"
      label={translate('Skip')}
      onPress={finishStep}
      testID={testID}
    />
  );
}
