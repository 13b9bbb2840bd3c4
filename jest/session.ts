// Helpers of tests that talk to the local backend.
import { act, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { resetAllStores } from '#/utils/createStore';
import { abortRequests, clientV1, getClient, post } from '#/utils/rest/client';
import { TokenService } from '#/utils/TokenService';

declare global {
  /** The address of the test file's own backend. */
  var BACKEND_URL: string;
}

/** Ends what the last test has left under way: it must not end the session of the next one. */
async function endLastTest() {
  abortRequests();
  await TokenService.getInstance().clearTokens();
}

/** Holds tokens of a seeded account, as after a sign-in. */
export async function signIn(
  name: 'anna' | 'ben' | 'cleo' | 'dara' | 'emil' | 'fay' | 'gil' | 'hana' | 'ida' | 'jon',
) {
  await endLastTest();
  const body = new URLSearchParams({
    grant_type: 'password',
    username: `${name}@example.test`,
    password: 'Charge-me-8',
    client_id: 'test',
  });
  const { data } = await post<any>({ endpoint: '/o/token/', body: body.toString() });
  await TokenService.getInstance().setTokens({
    accessToken: data.access_token,
    refreshToken: data.refresh_token,
  });
}

/**
 * Uses one of the backend's controls, such as control('next', { path: '/solar', status: 500 }). The
 * tests of a file share its backend: where one changes something, each begins with control('reset').
 */
export async function control(name: string, body: object = {}) {
  if (name === 'reset') {
    // It makes all tokens worthless: whoever asks with one is logged out.
    await endLastTest();
    resetAllStores();
  }
  return act(() => axios.post(`${BACKEND_URL}/_control/${name}`, body));
}

/** What fails tells its path, and who has asked. */
async function getData<Body>(path: string, answer: Promise<{ data: Body }>) {
  const failure = new Error(path);
  // React would keep back all that changes after a failure in here.
  await act(() => Promise.allSettled([answer]));
  try {
    return (await answer).data;
  } catch (error) {
    failure.cause = error;
    throw failure;
  }
}

/** What the backend holds now. */
export const read = async <Body>(path: string, apiVersion?: 2) =>
  getData(path, getClient(apiVersion).get<Body>(path));

export type Change = [method: 'patch' | 'post' | 'put', path: string, part: object];

/** Another phone of the household changes a part of a record. */
export async function changeElsewhere(...[method, path, part]: Change) {
  const known = method === 'patch' ? {} : await read<object>(path);
  await getData(path, clientV1[method](path, { ...known, ...part }));
}

/** Waits until the condition holds. */
export const until = (condition: () => boolean) =>
  waitFor(
    () => {
      if (!condition()) throw new Error(`Still not true: ${condition}`);
    },
    { timeout: 30_000, interval: 10 },
  );

/** Each lets go of an answer that the running test holds back. */
const releases: (() => void)[] = [];

// A test that fails never comes to it, and the next ones would wait for its answer.
afterEach(() => {
  for (const release of releases.splice(0)) release();
});

/**
 * Keeps the answer to the next call of a path back, be it a refusal, as a slow network does. What it
 * tells is as old as the moment at which `isHeld` begins to hold.
 */
export function holdAnswer(path: string, method = 'GET', apiVersion?: 2) {
  let isHeld = false;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  releases.push(release);
  const spy = jest.spyOn(getClient(apiVersion), 'request');
  const request = spy.getMockImplementation();
  spy.mockImplementation(async (config) => {
    const answer = request?.(config);
    await answer?.catch(() => {});
    if (!isHeld && config.method === method && config.url === path) {
      isHeld = true;
      await released;
    }
    return answer as any;
  });
  return { isHeld: () => isHeld, release };
}

/**
 * Notes every call from now on. What it gives waits until all are answered, those that they lead to
 * as well: then nothing late can come any more.
 */
export function watchCalls() {
  const { results } = jest.spyOn(clientV1, 'request').mock;
  return async () => {
    for (let answered = -1; answered < results.length; ) {
      answered = results.length;
      await act(async () => {
        await Promise.allSettled(results.map(({ value }) => value));
        await new Promise((resolve) => setTimeout(resolve));
      });
    }
  };
}
