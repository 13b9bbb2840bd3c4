/** @jest-environment <rootDir>/jest/withBackend.js */
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import axios from 'axios';
import { oauthLogout } from '#/redux/oauth/slice';
import { store } from '#/redux/store';
import { getOAuthCredentials } from '#/utils/credentials';
import { RefreshRefused, TokenService } from '#/utils/TokenService';
import { MINUTE, passTime } from '../../../jest/clock';
import { control, signIn, until } from '../../../jest/session';
import { apiService } from './apiService';
import { clientV1, connectClient, endHangingRequests, get, patch, put } from './client';
import { isUnanswered } from './errors';

const tokens = TokenService.getInstance();
const onSessionOver = jest.fn(() => store.dispatch(oauthLogout()));

const getEmail = async () => (await get<any>({ endpoint: '/rest-auth/user/' })).data.email;
const patchProfile = (body: object) => patch<any>({ endpoint: '/users/userprofile/', body });

beforeEach(async () => {
  await control('reset');
  connectClient({ onSessionOver, onCarNotFound: () => {} });
  await signIn('anna');
  onSessionOver.mockClear();
});

test('a write that meets an expired token arrives once, as it was sent', async () => {
  await control('expire');
  const { data } = await patchProfile({ braze_user_id: 'a "quoted" id' });
  expect(data.braze_user_id).toBe('a "quoted" id');
});

test('after a long silence the server refuses one request, not all that a screen asks for', async () => {
  await control('expire');
  passTime(20 * MINUTE);
  const sent = jest.spyOn(clientV1, 'request');
  await Promise.all(Array.from({ length: 5 }, getEmail));
  // The one that was refused is sent again.
  expect(sent).toHaveBeenCalledTimes(6);
});

test('a new password is the one that was typed, and the old one must be right', async () => {
  const { changePassword, OAuthPasswordGrant } = apiService;
  await expect(changePassword('wrong', 'new')).rejects.toThrow('400');
  await changePassword('Charge-me-8', 'sun + wind & 80 %');
  await expect(OAuthPasswordGrant('anna@example.test', 'Charge-me-8')).rejects.toThrow('400');
  const { data } = await OAuthPasswordGrant('anna@example.test', 'sun + wind & 80 %');
  expect(data.access_token).toBeDefined();
});

test('a refused refresh ends the session once, however many calls meet it', async () => {
  await control('expire', { refresh: true });
  // All of them are refused before the refresh is.
  await control('next', { path: '/o/token', delay_ms: 500 });
  const outcomes = await Promise.allSettled(Array.from({ length: 10 }, getEmail));
  expect(outcomes.every(({ status }) => status === 'rejected')).toBe(true);
  expect(outcomes[0]).toMatchObject({ reason: expect.any(RefreshRefused) });
  expect(onSessionOver).toHaveBeenCalledTimes(1);
  expect(await getOAuthCredentials()).toBeUndefined();
});

test.each([
  ['a server error', { status: 503 }],
  ['an answer without a body', { empty: true }],
  ['the web page of a proxy', { status: 400, page: true }],
])('%s at the refresh fails the call and keeps the session', async (_, fault) => {
  await control('expire');
  await control('next', { path: '/o/token', ...fault });
  await expect(getEmail()).rejects.toThrow();
  expect(onSessionOver).toHaveBeenCalledTimes(0);
  expect(await getEmail()).toBe('anna@example.test');
});

test('a refresh whose answer was lost on the way is made good by the next one', async () => {
  const { refreshToken = '' } = await tokens.getExistingCredentials();
  const lost = new URLSearchParams({ grant_type: 'refresh_token', refresh_token: refreshToken });
  await axios.post(`${BACKEND_URL}/o/token/`, lost);
  await control('expire');
  expect(await getEmail()).toBe('anna@example.test');
});

test('a web page in place of an answer counts as a lost network, not as a success', async () => {
  await expect(get({ endpoint: '/site/guest-network' })).rejects.toThrow('Network Error');
});

test('a logout ends a running refresh, and the next user is not held up by it', async () => {
  await control('expire');
  await control('next', { path: '/o/token', delay_ms: 5000 });
  const refreshing = jest.spyOn(axios, 'post');
  const call = patchProfile({ braze_user_id: 'of anna' }).catch((error) => error.message);
  await until(() => refreshing.mock.calls.length > 0);
  const refresh = refreshing.mock.results[0].value;
  store.dispatch(oauthLogout());
  await expect(refresh).rejects.toThrow('canceled');
  expect(await call).toBe('canceled');
  expect(await getOAuthCredentials()).toBeUndefined();
  await signIn('ben');
  expect(await getEmail()).toBe('ben@example.test');
});

test('what hangs when the network is back is read anew, or ends as unanswered; what is asked then goes on', async () => {
  const hangs = { path: '/rest-auth/user', delay_ms: 50_000 };
  await control('next', { ...hangs, method: 'GET' });
  await control('next', { ...hangs, method: 'PUT' });
  const reading = getEmail();
  const hanging = put({ endpoint: '/rest-auth/user/', body: {} }).catch((error) => error);
  await control('next', { path: '/users/userprofile', delay_ms: 5000 });
  endHangingRequests();
  const asked = get<any>({ endpoint: '/users/userprofile/' });
  expect(await reading).toBe('anna@example.test');
  expect(isUnanswered(await hanging)).toBe(true);
  expect((await asked).status).toBe(200);
});

test("only the backend's own hosts get the token, also by whole addresses", async () => {
  const seen: IncomingHttpHeaders[] = [];
  const stranger = createServer((request, response) => {
    seen.push(request.headers);
    response.writeHead(401).end('{}');
  });
  await new Promise<void>((done) => stranger.listen(0, done));
  const { port } = stranger.address() as AddressInfo;
  const refreshToken = (await tokens.getExistingCredentials()).refreshToken;
  await expect(get({ endpoint: `http://localhost:${port}/next?page=2` })).rejects.toThrow('401');
  stranger.close();
  expect(seen).toHaveLength(1);
  expect(seen[0]).toMatchObject({ 'x-transaction-id': expect.stringMatching(/^[0-9a-z]{9}$/) });
  expect(seen[0].authorization).toBeUndefined();
  expect((await tokens.getExistingCredentials()).refreshToken).toBe(refreshToken);

  const { data } = await get<any>({ endpoint: `${BACKEND_URL}/rest-auth/user/` });
  expect(data.email).toBe('anna@example.test');
});
