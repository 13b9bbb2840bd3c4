import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import type { IncentiveTotal } from '#/screens/incentives/types';
import { getFirst } from '#/utils/queries';
import { loadPoints } from '../rewards/sagas';
import type { UserProfile } from '../userProfile/types';

async function loadEarnings() {
  const total = await getFirst<IncentiveTotal>(API_CONFIG.INCENTIVES_TOTAL_ENDPOINT);
  return Number(total?.total_value);
}

/** Utilities and partners give their customers a tariff before they have a car. */
const hasChosenTariff = (profile: Partial<UserProfile>, isInProgram: boolean) =>
  Boolean(profile.tariff) &&
  !isInProgram &&
  !profile.passwordless_account &&
  !APP_CONFIG.UTILITY_ACCOUNT_LOOKUP &&
  !APP_CONFIG.UTILITY_ACCOUNT_LOOKUP_BEFORE_WELCOME;

/** Whether an account without a car had one: it was chosen, it has charged, or a tariff came after it. */
export async function hasHadCar(profile: Partial<UserProfile>, isInProgram: boolean) {
  if (profile.mobile_app_settings?.selectedCarId) return true;
  if (hasChosenTariff(profile, isInProgram)) return true;
  // What can't be told is asked again at the next start.
  const none = () => 0;
  const [points, earnings] = await Promise.all([
    loadPoints().catch(none),
    loadEarnings().catch(none),
  ]);
  return points > 0 || earnings > 0;
}
