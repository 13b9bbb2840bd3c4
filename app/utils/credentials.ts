import { bundleId } from '#/platform/application';
import { getPreference, setPreference } from '#/platform/preferences';
import { getSecret, removeSecret, setSecret } from '#/platform/secureStore';
import { logError } from './crashReporting';
import { createLock } from './createLock';

export type OAuthCredentials = { accessToken?: string; email?: string; refreshToken?: string };

// Installed apps bring both along under these names: another name of the mark alone would sign
// everybody out for good, since the session would pass for that of an earlier installation.
const ITEM = 'user';
const RUN_BEFORE = `${bundleId}:hasRunBefore`;

// A write reads first, so two that overlap would lose one of them.
const inTurn = createLock();

/** The session and its end don't depend on the store: a change that fails is only reported. */
const change = (task: () => Promise<void>) => inTurn(task).catch((error) => void logError(error));

/** A mark that can't be read right now tells nothing against the session. */
const hasRunBefore = () => getPreference(RUN_BEFORE).then(Boolean, () => true);

async function readCredentials(): Promise<OAuthCredentials | undefined> {
  try {
    if (!(await hasRunBefore())) {
      // The phone keeps encrypted entries when the app is removed: this one is of an earlier
      // installation.
      await removeSecret(ITEM);
      return undefined;
    }
    const stored = await getSecret(ITEM);
    return stored ? JSON.parse(stored) : undefined;
  } catch {
    return undefined;
  }
}

export const getOAuthCredentials = () => inTurn(readCredentials);

/** Lays the given values over the stored ones; a missing value keeps what is stored. */
export const storeOAuthCredentials = (given: OAuthCredentials) =>
  change(async () => {
    const stored = await readCredentials();
    const credentials: OAuthCredentials = {
      accessToken: given.accessToken ?? stored?.accessToken,
      email: given.email ?? stored?.email,
      refreshToken: given.refreshToken ?? stored?.refreshToken,
    };
    await setSecret(ITEM, JSON.stringify(credentials));
    await setPreference(RUN_BEFORE, 'true');
  });

export const removeCredentials = () => change(() => removeSecret(ITEM));

/** The signed-in user's e-mail, the key of what the device keeps for each user. */
export const getUserEmailFromSecureStorage = () =>
  inTurn(async (): Promise<string> => {
    try {
      return JSON.parse((await getSecret(ITEM)) ?? '{}').email ?? '';
    } catch {
      return '';
    }
  });
