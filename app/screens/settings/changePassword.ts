import { createOnce } from '#/utils/createOnce';
import { apiService } from '#/utils/rest/apiService';
import { isRefusal } from '#/utils/rest/client';
import { isGrantRefused } from '#/utils/TokenService';

export class WrongPassword extends Error {}

/** Only a sign-in tells whether a password holds; the session that it opens isn't used. */
async function isPasswordOf(email: string, password: string) {
  try {
    await apiService.OAuthPasswordGrant(email.toLowerCase(), password);
    return true;
  } catch (error) {
    if (isGrantRefused(error)) return false;
    throw error;
  }
}

type Change = { email: string; current: string; next: string };

/** The server refuses a bad new password and a wrong current one in the same words. */
export async function changePassword({ email, current, next }: Change) {
  try {
    await createOnce({
      kind: 'password',
      known: [],
      load: async () => ((await isPasswordOf(email, next)) ? [next] : []),
      find: ([changed]) => changed,
      ask: async () => {
        await apiService.changePassword(current, next);
        return next;
      },
    });
  } catch (error) {
    const isWrong = isRefusal(error) && !(await isPasswordOf(email, current).catch(() => true));
    throw isWrong ? new WrongPassword() : error;
  }
}
