import { push } from '#/navigation/navigationService';
import { oauthRefreshFailure } from '#/redux/oauth/slice';
import { store } from '#/redux/store';
import { onboardingStore } from '#/utils/stores/onboardingStore';
import { TokenService } from '#/utils/TokenService';
import { handleAuthLink } from './authLinks';

jest.mock('#/navigation/navigationService', () => ({
  push: jest.fn(),
  untilStarted: async () => {},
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
  await TokenService.getInstance().setTokens({ refreshToken: 'mine' });
  await open(signIn);
  expect(dispatch).not.toHaveBeenCalled();

  store.dispatch(oauthRefreshFailure({ doNotLogout: true }));
  await open(signIn);
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ payload: { loginMethod: 'sunpower', refreshToken: 'theirs' } }),
  );
});

test('a sign-up link fills in only what it may, and only texts', async () => {
  await open(link('signup', { email: 'a@b.test', city: { evil: 1 }, isAdmin: 'yes' }));
  expect(onboardingStore.getState().prefilledData).toEqual({
    email: 'a@b.test',
    skipPassword: true,
  });
  expect(push).toHaveBeenCalledWith('Register');
});
