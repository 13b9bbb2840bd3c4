import { createOnce } from '#/utils/createOnce';
import { apiService } from '#/utils/rest/apiService';
import { isRefusal } from '#/utils/rest/client';
import { trySignIn } from '#/utils/trySignIn';

export class WrongPassword extends Error {}

type Change = { email: string; current: string; next: string };

/** The server refuses a bad new password and a wrong current one in the same words. */
export async function changePassword({ email, current, next }: Change) {
  try {
    await createOnce({
      kind: 'password',
      known: [],
      load: async () => ((await trySignIn(email, next)) ? [next] : []),
      find: ([changed]) => changed,
      ask: async () => {
        await apiService.changePassword(current, next);
        return next;
      },
    });
  } catch (error) {
    const isWrong = isRefusal(error) && !(await trySignIn(email, current).catch(() => true));
    throw isWrong ? new WrongPassword() : error;
  }
}
