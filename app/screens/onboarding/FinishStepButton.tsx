import { useDispatch } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import type { OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { nextOnboardingStep } from '#/redux/onboarding/slice';

type FinishStepButtonProps = { step: OnboardingStep; label?: string; testID: string };

/** Leads on from the last screen of a step. */
export function FinishStepButton({ step, label, testID }: FinishStepButtonProps) {
  const dispatch = useDispatch();
  return (
    <Button
      variant="filled"
      action="primary"
      label={label ?? translate('Continue')}
      onPress={() => dispatch(nextOnboardingStep({ currentStep: step }))}
      testID={testID}
    />
  );
}
