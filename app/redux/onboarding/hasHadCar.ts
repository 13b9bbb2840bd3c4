import { APP_CONFIG } from '#/config/appConfig';
import type { UserProfile } from '../userProfile/types';

/** Utilities and partners give their customers a tariff before they have a car. */
const hasChosenTariff = (profile: Partial<UserProfile>, isInProgram: boolean) =>
  Boolean(profile.tariff) &&
  !isInProgram &&
  !profile.passwordless_account &&
  !APP_CONFIG.UTILITY_ACCOUNT_LOOKUP &&
  !APP_CONFIG.UTILITY_ACCOUNT_LOOKUP_BEFORE_WELCOME;

/** Whether an account without a car had one: it was chosen once, or a tariff came after it. */
export const hasHadCar = (profile: Partial<UserProfile>, isInProgram: boolean) =>
  Boolean(profile.mobile_app_settings?.selectedCarId) || hasChosenTariff(profile, isInProgram);
