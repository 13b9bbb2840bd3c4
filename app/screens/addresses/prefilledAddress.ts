import type { PrefilledSignupData } from '#/utils/stores/onboardingStore';

/** Whether a partner has sent any part of the address; a country alone is none. */
export const hasPrefilledAddress = (prefilled: PrefilledSignupData) =>
  Boolean(
    prefilled.firstLineAddress ||
      prefilled.secondLineAddress ||
      prefilled.city ||
      prefilled.postalCode,
  );
