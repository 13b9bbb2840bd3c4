import { apiService, type Grant } from './rest/apiService';
import { isGrantRefused } from './TokenService';

/** The tokens of a new session, which needn't be used, or null where the password isn't right. */
export async function trySignIn(email: string, password: string): Promise<Grant | null> {
  try {
    return (await apiService.OAuthPasswordGrant(email.toLowerCase(), password)).data;
  } catch (error) {
    if (isGrantRefused(error)) return null;
    throw error;
  }
}
