import { useSelector } from 'react-redux';
import { isOnboardingInProgress } from '#/redux/onboarding/slice';
import { onboardingStore, type PrefilledSignupData } from '#/utils/stores/onboardingStore';

const NOTHING: PrefilledSignupData = {};

/** What a partner has sent of a newcomer. After the onboarding the address is the user's own. */
export function usePrefilledAddress() {
  const prefilled = onboardingStore.use.prefilledData();
  return useSelector(isOnboardingInProgress) ? prefilled : NOTHING;
}

/** What can't be changed of it: only a partner who vouches for the newcomer knows better. */
export function useLockedAddress() {
  const prefilled = usePrefilledAddress();
  return prefilled.skipPassword ? prefilled : NOTHING;
}

/** Whether a partner has sent any part of the address; a country alone is none. */
export const hasPrefilledAddress = (prefilled: PrefilledSignupData) =>
  Boolean(
    prefilled.firstLineAddress ||
      prefilled.secondLineAddress ||
      prefilled.city ||
      prefilled.postalCode,
  );
