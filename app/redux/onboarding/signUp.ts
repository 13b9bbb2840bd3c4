import type { AxiosResponse } from 'axios';
import { call, put } from 'typed-redux-saga';
import { Analytics, getAppsFlyerAppId } from '#/analytics/Analytics';
import { getEmailSupportAddress } from '#/config/appConfig';
import { type TranslationKey, translate } from '#/i18n/translator';
import { rememberScreen } from '#/navigation/navigationService';
import { createOnce } from '#/utils/createOnce';
import { apiService } from '#/utils/rest/apiService';
import { isRequestError } from '#/utils/rest/client';
import { isUnanswered, KnownFailure, OutcomeUnknown } from '#/utils/rest/errors';
import { TokenService } from '#/utils/TokenService';
import { trySignIn } from '#/utils/trySignIn';
import { oauthRefreshFailure, oauthRefreshSuccess } from '../oauth/slice';
import { type NewUser, registerFailure, type registerRequest, registerSuccess } from './slice';

type Message = { message: string };

/** What to say of any other failure. */
export function genericErrorHandler(error?: { message?: unknown }): Message {
  const isLost = /network error/i.test(String(error?.message ?? ''));
  return {
    message: translate(isLost ? 'errorMessage.network' : 'errorMessage.generic', {
      email: getEmailSupportAddress(),
    }),
  };
}

type Reason = string | string[];
type Refusal = Partial<Pick<AxiosResponse<{ reason?: Reason; title?: Reason }>, 'data'>>;

/** A reason about the password comes as a list, any other as a text. */
const inList = (pattern: RegExp) => (reason: Reason) =>
  Array.isArray(reason) && pattern.test(reason[0]);
const inText =
  (...patterns: RegExp[]) =>
  (reason: Reason) =>
    typeof reason === 'string' && patterns.every((pattern) => pattern.test(reason));

/** The first rule that fits the server's reason names the text. */
const REASONS: [fits: (reason: Reason) => boolean, text: TranslationKey][] = [
  [(reason) => reason === 'User already exists', 'errorMessage.duplicateAccount'],
  [inList(/password is too common/i), 'errorMessage.commonPassword'],
  [inList(/entirely numeric/i), 'errorMessage.numericPassword'],
  [inList(/too similar to the username/i), 'errorMessage.similarPassword'],
  [inText(/promo code/i, /used/i), 'errorMessage.inviteUsedError'],
  [inText(/promo code/i, /invalid|not exist/i), 'errorMessage.invalidInviteCode'],
];

/** Why the server has refused a sign-up, for the user. */
export function handleSignupError(response: Refusal = {}): Message {
  const { reason, title } = response.data ?? {};
  const given = reason?.length ? reason : title;
  const text = given && REASONS.find(([fits]) => fits(given))?.[1];
  return text ? { message: translate(text) } : genericErrorHandler();
}

function describe(error: unknown) {
  if (error instanceof OutcomeUnknown) return { message: error.message };
  const response = isRequestError(error) ? error.response : undefined;
  if (response?.status === 400 || response?.status === 409) return handleSignupError(response);
  return genericErrorHandler(isUnanswered(error) ? { message: 'Network Error' } : undefined);
}

/** Makes the account. One that is there already lets its owner in. */
const createAccount = (data: NewUser) =>
  createOnce({
    kind: 'account',
    known: [],
    load: async () => {
      // Only a partner lets those in who have no password.
      const grant = data.password && (await trySignIn(data.email, data.password));
      return grant ? [grant] : [];
    },
    find: ([grant]) => grant,
    ask: async () => {
      const { status, data: grant } = await apiService.registerNewUser({
        ...data,
        anonymous_id: Analytics.getAnonymousID() ?? undefined,
        appsflyerApp: getAppsFlyerAppId(),
        appsflyerId: Analytics.appsFlyerID ?? undefined,
      });
      if (status !== 201 || !grant) throw new KnownFailure('No account was made.');
      return grant;
    },
  });

/** Whether the account was made already, and only its first load has failed. */
async function isSessionHeld({ email }: NewUser) {
  const { refreshToken } = await TokenService.getInstance().getExistingCredentials();
  return Boolean(refreshToken) && (await apiService.getEmailAddressForUser()) === email;
}

/**
 * Makes the account, then hands over to the session as after any sign-in. Who has gone back
 * meanwhile stays there: signing in leads on, and so does signing up again.
 */
export function* doRegisterRequest({ payload: { data } }: ReturnType<typeof registerRequest>) {
  const isStillThere = rememberScreen();
  try {
    if (!(yield* call(isSessionHeld, data))) {
      const grant = yield* call(createAccount, data);
      const { access_token: accessToken, refresh_token: refreshToken } = grant;
      if (!accessToken || !refreshToken) throw new Error('No account was made.');
      const tokens = TokenService.getInstance();
      yield* call([tokens, tokens.setTokens], { accessToken, refreshToken });
    }
    yield* put(registerSuccess());
    yield* put(
      isStillThere()
        ? oauthRefreshSuccess({ loginMethod: 'account_creation' })
        : oauthRefreshFailure({ doNotLogout: true }),
    );
  } catch (error) {
    yield* put(registerFailure({ error: describe(error) }));
  }
}
