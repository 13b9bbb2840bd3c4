import { createOnce } from '#/utils/createOnce';
import { apiService } from '#/utils/rest/apiService';
import { isRefusal, isRequestError } from '#/utils/rest/client';
import { trySignIn } from '#/utils/trySignIn';

export class WrongPassword extends Error {}
/** The server takes no new password that is too easy to guess. */
export class WeakPassword extends Error {}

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
    if (!isRefusal(error)) throw error;
    const grant = await trySignIn(email, current).catch(() => undefined);
    if (grant === null) throw new WrongPassword();
    const isWeak = grant && isRequestError(error) && error.response?.status === 400;
    throw isWeak ? new WeakPassword() : error;
  }
}
