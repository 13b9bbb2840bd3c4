// Which onboarding step comes next, from what the device knows of the user.
import { APP_CONFIG } from '#/config/appConfig';
import { OnboardingStep } from '#/config/enumerations';
import {
  clearOnboardingStatus,
  getOnboardingDone,
  getOnboardingStatus,
  type OnboardingStatus,
  setOnboardingDone,
  setOnboardingStatus,
} from '#/utils/devicePreferences';

export function getFirstUnfinishedStepIndex(steps: OnboardingStep[], status?: OnboardingStatus) {
  const index = steps.findIndex((step) => !status?.[step]);
  return Math.max(index, 0);
}

/** The step after the current one; without a current one the first that isn't finished. */
export function getNextStep(
  currentStep: OnboardingStep | undefined,
  steps: OnboardingStep[],
  status?: OnboardingStatus,
): OnboardingStep | undefined {
  if (currentStep) {
    const index = steps.indexOf(currentStep);
    return index < 0 ? undefined : steps[index + 1];
  }
  const isFinished = status !== undefined && steps.every((step) => status[step]);
  return isFinished ? undefined : steps[getFirstUnfinishedStepIndex(steps, status)];
}

export async function isOnboardingDone(hasCar: boolean, hasAddress: boolean) {
  if (await getOnboardingDone()) return hasCar || hasAddress;
  const status = await getOnboardingStatus();
  if (!hasCar || status?.CAR_SETUP) return false;
  await setOnboardingDone();
  return true;
}

/** The finished steps to greet a user with; what is known of car and address settles them. */
export async function initOnboardingStatus(hasCar?: boolean, hasAddress?: boolean) {
  const status = await getOnboardingStatus();
  const known = hasAddress
    ? OnboardingStep.LocationSetup
    : hasCar
      ? OnboardingStep.CarSetup
      : undefined;
  if (known) {
    if (status?.[known]) return status;
    const step: OnboardingStatus = { [known]: 'done' };
    await setOnboardingStatus(step);
    return step;
  }
  if (APP_CONFIG.UTILITY_ACCOUNT_LOOKUP_BEFORE_WELCOME) return { TARIFF_SETUP: 'done' as const };
  // Not told is not the same as having none: what was finished before stays.
  if (hasCar === undefined && hasAddress === undefined) return status;
  await clearOnboardingStatus();
  return undefined;
}
