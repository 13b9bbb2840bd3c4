// Which onboarding step comes next, from what the device knows of the user.
import type { OnboardingStep } from '#/config/enumerations';
import {
  clearOnboardingStatus,
  getOnboardingStatus,
  type OnboardingStatus,
  setOnboardingStatus,
} from '#/utils/devicePreferences';

/** The next step that isn't finished: after the current one or, without one, of them all. */
export function getNextStep(
  currentStep: OnboardingStep | undefined,
  steps: OnboardingStep[],
  status?: OnboardingStatus,
): OnboardingStep | undefined {
  const index = currentStep ? steps.indexOf(currentStep) : -1;
  if (currentStep && index < 0) return undefined;
  return steps.slice(index + 1).find((step) => !status?.[step]);
}

/** What the server has of the user; undefined where nobody has asked. */
type Known = { hasCar?: boolean; hasAddress?: boolean; hasTariff?: boolean };

/** The finished steps: as the server knows them, whatever the app had noted when it was ended. */
export async function initOnboardingStatus({ hasCar, hasAddress, hasTariff }: Known) {
  const mark = (isThere: boolean) => (isThere ? 'done' : undefined);
  const status: OnboardingStatus = {
    ...(await getOnboardingStatus()),
    ...(hasCar !== undefined && { CAR_SETUP: mark(hasCar) }),
    ...(hasCar === false && { CAR_CONNECTED: undefined }),
    ...(hasAddress !== undefined && { LOCATION_SETUP: mark(hasAddress) }),
    // Without a tariff the step may have been skipped.
    ...(hasTariff && { TARIFF_SETUP: 'done' }),
  };
  if (Object.values(status).some(Boolean)) {
    await setOnboardingStatus(status);
    return status;
  }
  await clearOnboardingStatus();
  return undefined;
}
