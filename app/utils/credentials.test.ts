/*
 * Checks that the stored session and the onboarding status survive overlapping writes and failing
 * storage. The session is one secret, and a mark among the plain preferences tells whether it
 * belongs to this installation. Writes read first and lay new values over the old, so the tests
 * start them together or let a single read fail, then look at what is left.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as secureStore from '#/platform/secureStore';
import { getOAuthCredentials, storeOAuthCredentials } from './credentials';
import {
  getOnboardingStatus,
  setIntegratedCarSetUp,
  setOnboardingStatus,
} from './devicePreferences';
import { TokenService } from './TokenService';

beforeEach(async () => {
  await secureStore.removeSecret('user');
  await AsyncStorage.clear();
});

test('writes that overlap keep what each of them gives', async () => {
  await Promise.all([
    storeOAuthCredentials({ accessToken: 'a', refreshToken: 'r' }),
    storeOAuthCredentials({ email: 'anna@example.test' }),
    storeOAuthCredentials({ accessToken: '' }),
  ]);
  expect(await getOAuthCredentials()).toEqual({
    accessToken: '',
    email: 'anna@example.test',
    refreshToken: 'r',
  });
});

test('the session of an earlier installation is deleted', async () => {
  // Written directly, so the mark of this installation is missing.
  await secureStore.setSecret('user', '{"refreshToken":"old"}');
  expect(await getOAuthCredentials()).toBeUndefined();
  expect(await secureStore.getSecret('user')).toBeNull();
});

test('a store that fails keeps nobody from signing in or out', async () => {
  const failure = new Error('The key is gone.');
  jest.spyOn(secureStore, 'setSecret').mockRejectedValueOnce(failure);
  jest.spyOn(secureStore, 'removeSecret').mockRejectedValue(failure);
  const tokens = new TokenService();
  await tokens.setTokens({ accessToken: 'a', refreshToken: 'r' });
  expect(await tokens.getValidAccessToken()).toBe('a');
  await tokens.clearTokens();
  expect(await tokens.getExistingCredentials()).toEqual({});
  // The failing removeSecret would otherwise break the clean-up before the next test.
  jest.restoreAllMocks();
});

test('a stored session survives a write at a moment when it can not be read', async () => {
  const tokens = new TokenService();
  await tokens.setTokens({ accessToken: 'a', refreshToken: 'r' });
  // The first read is that of the mark. Taken for a missing mark, its failure would delete the
  // session, and the refresh token with it.
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('The database is busy.'));
  await tokens.setEmail('anna@example.test');
  expect(await getOAuthCredentials()).toMatchObject({ refreshToken: 'r' });
});

test('a broken database signs nobody out', async () => {
  await storeOAuthCredentials({ refreshToken: 'r' });
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('It is malformed.'));
  expect(await getOAuthCredentials()).toMatchObject({ refreshToken: 'r' });
});

test('onboarding steps add up for each user, also on top of an unreadable status', async () => {
  await storeOAuthCredentials({ email: 'anna@example.test' });
  await AsyncStorage.setItem('orvane:onboardingStatus_anna@example.test', '{broken');
  // Both merge into the same entry; the lock lets the second read what the first has written. The
  // broken text counts as no status.
  await Promise.all([setIntegratedCarSetUp(), setOnboardingStatus({ TARIFF_SETUP: 'done' })]);
  expect(await getOnboardingStatus()).toEqual({
    CAR_CONNECTED: 'true',
    CAR_SETUP: 'done',
    TARIFF_SETUP: 'done',
  });
  // The key holds the e-mail, so another user starts with nothing.
  await storeOAuthCredentials({ email: 'ben@example.test' });
  expect(await getOnboardingStatus()).toBeUndefined();
});
