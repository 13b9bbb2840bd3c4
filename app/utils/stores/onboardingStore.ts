import { create, createSelectors } from '#/utils/createStore';

/** What is known of a user before the registration. */
export type PrefilledSignupData = {
  email?: string;
  firstName?: string;
  lastName?: string;
  name?: string;
  legalCountry?: string;
  firstLineAddress?: string;
  secondLineAddress?: string;
  city?: string;
  postalCode?: string;
  country?: string;
  /** A partner vouches for them: they need no password, and what is known here stands. */
  skipPassword?: boolean;
  inviteCode?: string;
};

type OnboardingState = {
  storeName: string;
  prefilledData: PrefilledSignupData;
  /** Lays the given fields over the known ones; a field without a value is removed. */
  updatePrefilledData: (data: PrefilledSignupData) => void;
};

export const onboardingStore = createSelectors(
  create<OnboardingState>()((set) => ({
    storeName: 'onboarding',
    prefilledData: {},
    updatePrefilledData: (data) =>
      set(({ prefilledData }) => {
        const fields = Object.entries({ ...prefilledData, ...data });
        return {
          prefilledData: Object.fromEntries(fields.filter(([, value]) => value !== undefined)),
        };
      }),
  })),
);
