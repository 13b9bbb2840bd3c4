import { demoStore } from '#/demo/demoStore';
import { push, reset } from '#/navigation/navigationService';
import { oauthRefreshFailure } from '#/redux/oauth/slice';
import { store } from '#/redux/store';
import { userProfileCountryCodeSelector } from '#/redux/userProfile/slice';
import { setPartnerAsked, takePartnerAsked } from '#/utils/devicePreferences';
import { onboardingStore } from '#/utils/stores/onboardingStore';
import { TokenService } from '#/utils/TokenService';
import { handleAuthLink } from './authLinks';

jest.mock('#/navigation/navigationService', () => ({
  push: jest.fn(),
  reset: jest.fn(),
  untilStarted: async () => {},
}));

jest.mock('#/config/build', () => ({
  ...jest.requireActual('#/config/build'),
  getAppLinkHost: () => 'links.orvane.example',
}));

const link = (kind: string, claims: object) =>
  `https://partner.example/auth/${kind}?token=head.${btoa(JSON.stringify(claims))}.signature`;
const dispatch = jest.fn();
const open = (address: string) => handleAuthLink(address, { dispatch, getState: store.getState });

beforeEach(async () => {
  await TokenService.getInstance().clearTokens();
  dispatch.mockClear();
});

test('a sign-in link starts a session, but never in place of one that is held', async () => {
  const signIn = link('signin', { refresh_token: 'theirs' });
  await setPartnerAsked();
  await TokenService.getInstance().setTokens({ refreshToken: 'mine' });
  await open(signIn);
  expect(dispatch).not.toHaveBeenCalled();

  store.dispatch(oauthRefreshFailure({ doNotLogout: true }));
  await open(signIn);
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ payload: { loginMethod: 'sunpower', refreshToken: 'theirs' } }),
  );
});

test.each([
  ['nobody has asked for', 'https://partner.example', undefined, 0],
  ['comes an hour after it was asked for', 'https://partner.example', 61, 0],
  ['was asked for', 'orvane://partner', 59, 1],
  ['only this app gets', 'https://links.orvane.example', undefined, 1],
  ['looks like such a one', 'http://links.orvane.example', undefined, 0],
  ['hides its host', 'https://links.orvane.example@evil.example', undefined, 0],
])('a sign-in link that %s', async (_, origin, minutesAgo, sessions) => {
  await takePartnerAsked();
  if (minutesAgo) {
    const past = Date.now() - minutesAgo * 60_000;
    jest.useFakeTimers({ now: past, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    await setPartnerAsked();
    jest.useRealTimers();
  }
  await open(
    link('signin', { refresh_token: 'theirs' }).replace('https://partner.example', origin),
  );
  expect(dispatch).toHaveBeenCalledTimes(sessions);
});

test('a sign-up link fills in only what it may, and only texts', async () => {
  await open(link('signup', { email: 'a@b.test', city: { evil: 1 }, isAdmin: 'yes' }));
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
  expect(onboardingStore.getState().prefilledData.email).toBe('c@d.test');
  expect(userProfileCountryCodeSelector(store.getState())).toBe('DE');
  const [left, opened] = [reset, push].map((go) => jest.mocked(go).mock.invocationCallOrder.at(-1));
  expect(left).toBeLessThan(opened ?? 0);
});
