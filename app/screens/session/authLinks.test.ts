import { demoStore } from '#/demo/demoStore';
import { getCurrentScene, push, reset } from '#/navigation/navigationService';
import { oauthRefreshFailure } from '#/redux/oauth/slice';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { userProfileCountryCodeSelector } from '#/redux/userProfile/slice';
import { setPartnerAsked, takePartnerAsked } from '#/utils/devicePreferences';
import { onboardingStore } from '#/utils/stores/onboardingStore';
import { TokenService } from '#/utils/TokenService';
import { handleAuthLink } from './authLinks';

jest.mock('#/navigation/navigationService', () => ({
  getCurrentScene: jest.fn(() => 'landing'),
  push: jest.fn(),
  reset: jest.fn(),
  untilStarted: async () => {},
}));

const link = (kind: string, claims: object, origin = 'https://partner.example') =>
  `${origin}/auth/${kind}?token=head.${btoa(JSON.stringify(claims))}.signature`;
const dispatch = jest.fn();
const open = (address: string) => handleAuthLink(address, { dispatch, getState: store.getState });

/** Asked for so many minutes ago. */
async function askPartner(minutes = 1) {
  const past = Date.now() - minutes * 60_000;
  jest.useFakeTimers({ now: past, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await setPartnerAsked();
  jest.useRealTimers();
}

beforeEach(async () => {
  await TokenService.getInstance().clearTokens();
  await takePartnerAsked();
  store.dispatch(resetStore());
  onboardingStore.setState({ prefilledData: {} });
  jest.clearAllMocks();
});

const OWN_HOST = 'https://links.orvane.example';
const OWN_SCHEME = 'orvane://partner';
const SENT = {
  refresh_token: 'theirs',
  email: 'sender@example.test',
  firstName: 'Sam',
  firstLineAddress: '1 Strange Street',
};
const FILLED_IN = { firstName: SENT.firstName, firstLineAddress: SENT.firstLineAddress };
const VOUCHED = { ...FILLED_IN, email: SENT.email, skipPassword: true };

test.each([
  // Who has sent it, the link, when it was asked for, who is signed in, what opens, what is known.
  ['a partner', 'signin', OWN_SCHEME, 59, undefined, 'session', {}],
  ['a partner', 'signup', OWN_SCHEME, 59, undefined, 'Register', VOUCHED],
  ['anybody', 'signin', 'https://evil.example', undefined, undefined, 'Login', {}],
  ['anybody', 'signin', OWN_SCHEME, undefined, undefined, 'Login', {}],
  ['anybody', 'signin', OWN_HOST, undefined, undefined, 'Login', {}],
  ['anybody', 'signin', OWN_HOST, 61, undefined, 'Login', {}],
  ['anybody', 'signup', 'https://evil.example', undefined, undefined, 'Register', FILLED_IN],
  ['anybody', 'signup', OWN_HOST, undefined, undefined, 'Register', FILLED_IN],
  ['anybody', 'signup', OWN_HOST, 61, undefined, 'Register', FILLED_IN],
  ['a partner', 'signin', OWN_HOST, 1, 'mine', undefined, {}],
  ['anybody', 'signin', OWN_HOST, undefined, 'mine', undefined, {}],
  ['anybody', 'signup', OWN_HOST, undefined, 'mine', undefined, {}],
])(
  'from %s: %s at %s, asked for %s minutes ago, session %s: %s',
  async (_, kind, origin, minutes, refreshToken, opened, known) => {
    if (minutes) await askPartner(minutes);
    if (refreshToken) await TokenService.getInstance().setTokens({ refreshToken });
    await open(link(kind, SENT, origin));
    expect(jest.mocked(push).mock.calls).toEqual(opened && opened !== 'session' ? [[opened]] : []);
    const sessions = dispatch.mock.calls.filter(([{ payload }]) => 'refreshToken' in payload);
    expect(sessions).toHaveLength(opened === 'session' ? 1 : 0);
    expect(onboardingStore.getState().prefilledData).toEqual(known);
  },
);

test('a sign-in that was asked for takes the place of a session that has failed', async () => {
  await askPartner();
  await TokenService.getInstance().setTokens({ refreshToken: 'mine' });
  store.dispatch(oauthRefreshFailure({ doNotLogout: true }));
  await open(link('signin', SENT));
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ payload: { loginMethod: 'sunpower', refreshToken: 'theirs' } }),
  );
});

test('any other link leaves a session alone that can’t be reached right now', async () => {
  await TokenService.getInstance().setTokens({ refreshToken: 'mine' });
  store.dispatch(oauthRefreshFailure({ doNotLogout: true }));
  for (const kind of ['signin', 'signup']) await open(link(kind, SENT));
  expect(push).not.toHaveBeenCalled();
  expect(onboardingStore.getState().prefilledData).toEqual({});
});

test('who is at the log-in stays there, whatever link comes', async () => {
  jest.mocked(getCurrentScene).mockReturnValueOnce('Login');
  await open(link('signin', SENT));
  expect(push).not.toHaveBeenCalled();
});

test('a sign-up link fills in only what it may, and only texts', async () => {
  await askPartner();
  const strange = {
    city: { evil: 1 },
    firstName: ' ',
    isAdmin: 'yes',
    legalCountry: 'Narnia',
    country: 'gb',
  };
  await open(link('signup', { email: 'a@b.test', ...strange }));
  expect(onboardingStore.getState().prefilledData).toEqual({
    email: 'a@b.test',
    skipPassword: true,
  });
  expect(push).toHaveBeenCalledWith('Register');
});

test('a sign-up link ends the demo, in which nobody can sign up', async () => {
  demoStore.getState().setIsDemoMode(true);
  await handleAuthLink(link('signup', { email: 'c@d.test', legalCountry: 'DE' }), store);
  expect(demoStore.getState().isDemoMode).toBe(false);
  expect(onboardingStore.getState().prefilledData.legalCountry).toBe('DE');
  expect(userProfileCountryCodeSelector(store.getState())).toBe('DE');
  const [left, opened] = [reset, push].map((go) => jest.mocked(go).mock.invocationCallOrder.at(-1));
  expect(left).toBeLessThan(opened ?? 0);
});
