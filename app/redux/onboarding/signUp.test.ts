/** @jest-environment <rootDir>/jest/withBackend.js */
import { translate } from '#/i18n/translator';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { TokenService } from '#/utils/TokenService';
import { control, until, watchCalls } from '../../../jest/session';
import { genericErrorHandler, handleSignupError } from './signUp';
import { type NewUser, registerRequest } from './slice';

/**
 * Reads the store anew on each call, as an earlier snapshot wouldn't show later actions.
 */
const onboarding = () => store.getState().onboarding;

/**
 * Changes override the valid defaults, and an explicit undefined does too: { password: undefined }
 * signs up without a password.
 */
async function signUp(changes: Partial<NewUser> = {}) {
  const data = {
    email: 'ivy@example.test',
    name: 'Ivy Grant',
    password: 'Plug-me-in-1',
    checkedMarketing: true,
    checkedTerms: true,
    ...changes,
  };
  store.dispatch(registerRequest({ data }));
  // Relies on the request raising fetching at once. It ends with the registration's own outcome,
  // while the session may still be loading.
  await until(() => !onboarding().fetching);
}

let settled: () => Promise<void>;
beforeEach(async () => {
  await control('reset');
  settled = watchCalls();
  await TokenService.getInstance().clearTokens();
  store.dispatch(resetStore());
});
// A late call would take the answer that the next test prepares.
afterEach(() => settled());

test('a newcomer is signed in, with nothing but what was told', async () => {
  await signUp();
  expect(onboarding()).toMatchObject({ accountCreated: true, success: true });
  // The profile comes with the session, which is loaded after registerSuccess, so it needs a wait
  // of its own.
  await until(() => store.getState().userProfile.success);
  expect(store.getState().userProfile.profile).toMatchObject({
    name: 'Ivy Grant',
    gdpr_consent: true,
    timezone: null,
    tariff: null,
  });
});

test('an account whose first load fails is gone on with, not made again', async () => {
  // The fault hits the first load, when the tokens are already stored. The second sign-up finds a
  // refresh token and the same email, so it skips createAccount and just loads the session again.
  await control('next', { path: '/rest-auth/user', status: 500 });
  await signUp();
  await until(() => store.getState().oauth.hasFailed);
  await signUp();
  expect(onboarding().error).toBeNull();
  await until(() => store.getState().userProfile.email === 'ivy@example.test');
});

test('who comes from a partner needs no password', async () => {
  await signUp({ password: undefined });
  expect(onboarding().success).toBe(true);
});

// Covers the server's real wording, rule by rule. Tokens are stored only after an account was
// made, so a refusal leaves no refresh token.
test.each([
  [{ email: 'anna@example.test' }, 'errorMessage.duplicateAccount'],
  [{ password: 'password' }, 'errorMessage.commonPassword'],
  [{ password: '12345678' }, 'errorMessage.numericPassword'],
  [{ password: 'ivy@exam' }, 'errorMessage.similarPassword'],
  [{ referredByCode: 'USED' }, 'errorMessage.inviteUsedError'],
  [{ referredByCode: 'NOPE' }, 'errorMessage.invalidInviteCode'],
] as const)('%j is refused with %s, and leaves no session', async (changes, text) => {
  await signUp(changes);
  expect(onboarding()).toMatchObject({ success: false, error: { message: translate(text) } });
  expect((await TokenService.getInstance().getExistingCredentials()).refreshToken).toBeFalsy();
});

const { message: generic } = genericErrorHandler();

// The form of a reason counts as well as its words: a password reason sent as text, or the
// duplicate reason sent as a list, fits no rule. An empty list gives way to the title. 'Promo code
// used, so invalid' fits both promo rules, and the first one wins.
test.each([
  [{ reason: 'Password is too common' }, generic],
  [{ reason: ['User already exists'] }, generic],
  [{ reason: [], title: 'PROMO CODE used' }, translate('errorMessage.inviteUsedError')],
  [{ reason: 'Promo code used, so invalid' }, translate('errorMessage.inviteUsedError')],
  [{}, generic],
])('the refusal %j', (data, message) => {
  expect(handleSignupError({ data }).message).toBe(message);
});

// A 500 isn't read for a reason, as only 400 and 409 are taken as refusals.
test.each([
  { path: '/users', status: 500 },
  { path: '/users', empty: true },
])('the fault %j gives the general message', async (fault) => {
  await control('next', fault);
  await signUp();
  expect(onboarding().error?.message).toBe(generic);
});
