import axios, {
  AxiosError,
  type AxiosInstance,
  type AxiosResponse,
  CanceledError,
  type InternalAxiosRequestConfig,
  isAxiosError,
  isCancel,
} from 'axios';
import { API_CONFIG, type PathV1, type PathV2 } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { BUILD_INFO } from '#/config/build';
import { LAST_CHANCE, TIMEOUT } from '#/config/constants';
import { demoStore } from '#/demo/demoStore';
import { getDeviceLocale } from '#/platform/device';
import { AUTO_LOGOUT_MESSAGE, logError, logMessage, setTag, TAGS } from '#/utils/crashReporting';
import { RefreshRefused, TokenService } from '#/utils/TokenService';
import { isWebPage } from './isWebPage';
import { letScoutGoFirst, noteEnd } from './scout';

export type RequestError = AxiosError<any>;
export const isRequestError = (error: unknown): error is RequestError => isAxiosError(error);
/** The server has no such thing. */
export const isNotFound = (error: unknown) =>
  isRequestError(error) && error.response?.status === 404;
/** A gateway that is tired of waiting answers in the server's place, which may go on working. */
export const isFromGateway = (error: unknown) =>
  isRequestError(error) && [502, 503, 504].includes(error.response?.status ?? 0);
/** It took too long, or too many ask. */
const NOT_NOW = [408, 429];
/**
 * The server has understood, and says no: told from what was thrown, or from what the store keeps of
 * it. Anything else may work at the next try.
 */
export function isRefusal(failure: unknown) {
  const { status = 0 } = (failure ?? {}) as { status?: number };
  return status >= 400 && status < 500 && !NOT_NOW.includes(status);
}

type Config = InternalAxiosRequestConfig & { isRetry?: boolean };

type Reactions = { onSessionOver: () => void; onCarNotFound: () => void };

let reactions: Reactions | undefined;

/** The store hands over what it makes of an answer: the client knows nothing of it. */
export const connectClient = (ofStore: Reactions) => {
  reactions = ofStore;
};

/** The signals of all requests: each return of the network begins a new group of them. */
let running = [new AbortController()];
const unanswered = new WeakSet<object>();

/** Ends every request that still runs, so that none answers into the next user's session. */
export function abortRequests() {
  for (const group of running) group.abort();
  running = [new AbortController()];
}

/**
 * What began before the network was back and isn't answered soon after never will be. What was to be
 * read is asked for again.
 */
export function endHangingRequests() {
  const before = running;
  running = [new AbortController(), ...before];
  setTimeout(() => {
    for (const group of before) {
      unanswered.add(group.signal);
      group.abort();
    }
    running = running.filter((group) => !before.includes(group));
  }, LAST_CHANCE);
}

/** The hosts that the endpoint table names; most of its entries are paths on the first two. */
const HOSTS = Object.values(API_CONFIG).flatMap((entry) =>
  typeof entry === 'string' && /^https?:/.test(entry) ? [new URL(entry).host] : [],
);

/** Next-page links are whole addresses: the token goes only to the backend's own hosts. */
const isBackendRequest = (config: Config) =>
  HOSTS.includes(new URL(config.url ?? '', `${config.baseURL}/`).host);

const CHARACTERS = '0123456789abcdefghijklmnopqrstuvwxyz';
const newTransactionId = () =>
  Array.from({ length: 9 }, () => CHARACTERS[Math.floor(Math.random() * 36)]).join('');

async function requestInterceptor(config: Config): Promise<Config> {
  // The demo is nobody's: it has no session to ask with, and nothing of it reaches the server.
  if (demoStore.getState().isDemoMode) throw new CanceledError();
  const transactionId = newTransactionId();
  setTag(TAGS.transactionId, transactionId);
  config.signal ??= running[0].signal;
  config.headers.set({
    'X-App-Version': BUILD_INFO.SEMVER_NUMBER,
    'X-App-Id': APP_CONFIG.APP_ID,
    'X-Transaction-ID': transactionId,
  });
  const locale = getDeviceLocale();
  if (locale) config.headers.set('Accept-Language', locale);
  if (!isBackendRequest(config)) {
    config.headers.delete('Authorization');
    return config;
  }
  await letScoutGoFirst();
  const token = await TokenService.getInstance().getValidAccessToken();
  if (token) config.headers.set('Authorization', `Bearer ${token}`);
  return config;
}

/** The failure of a request that had no answer. */
const lost = (config: Config, request?: unknown) =>
  new AxiosError('Network Error', AxiosError.ERR_NETWORK, config, request);

/** With a web page in place of the answer the request never arrived. */
function responseInterceptor(response: AxiosResponse) {
  const { config, data, request } = response;
  const isAnswer = !isWebPage(data);
  noteEnd(isAnswer);
  if (isAnswer) return response;
  throw lost(config, request);
}

function isPasswordGrant(config: Config) {
  const body = typeof config.data === 'string' ? config.data : '';
  return new URLSearchParams(body).get('grant_type') === 'password';
}

const PART_OF_A_CAR = /^\/devices\/\d+\//;

function errorInterceptor(client: AxiosInstance) {
  return (error: RequestError) => {
    const config = error.config as Config | undefined;
    if (isNotFound(error) && PART_OF_A_CAR.test(config?.url ?? '')) reactions?.onCarNotFound();
    if (isCancel(error) && config?.signal && unanswered.has(config.signal)) {
      if (config.method !== 'get') throw lost(config);
      return client.request({ ...config, signal: undefined });
    }
    const isRefreshable =
      error.response?.status === 401 &&
      config &&
      !config.isRetry &&
      !isPasswordGrant(config) &&
      isBackendRequest(config);
    if (isRefreshable) return handleUnauthorized(config, client);
    noteEnd(error.response !== undefined);
    throw error;
  };
}

/** Refreshes the session once and repeats the request with the new token. */
async function handleUnauthorized(config: Config, client: AxiosInstance) {
  config.isRetry = true;
  try {
    const refused = String(config.headers.get('Authorization') ?? '').replace('Bearer ', '');
    await TokenService.getInstance().renewAccessToken(refused);
    noteEnd(true);
  } catch (failure) {
    noteEnd(false);
    // Only a refusal ends the session; without an answer it goes on, and the caller learns of it.
    if (failure instanceof RefreshRefused) endSession(failure, config);
    throw failure;
  }
  return client.request(config);
}

/** The refusals that have ended a session: all calls that waited for the refresh get the same. */
const settled = new WeakSet<RefreshRefused>();

function endSession(failure: RefreshRefused, config: Config) {
  if (settled.has(failure)) return;
  settled.add(failure);
  logError(failure);
  reactions?.onSessionOver();
  logMessage(AUTO_LOGOUT_MESSAGE, {
    endpoint: config.url?.split('?')[0],
    error: failure.message,
    function: 'errorInterceptor',
    location: 'app/utils/rest/client.ts',
    reason: 'User logged due to session timeout, refresh token erroring, not a network error',
  });
}

function createClient(baseURL: string) {
  // Else a phone sends the cookies that the backend or its web pages have left. Once the token
  // expires, they would speak for whoever was signed in then.
  const client = axios.create({ baseURL, timeout: TIMEOUT, withCredentials: false });
  client.interceptors.request.use(requestInterceptor);
  client.interceptors.response.use(responseInterceptor, errorInterceptor(client));
  return client;
}

export const clientV1 = createClient(API_CONFIG.BASE_API_URL_V1);
export const clientV2 = createClient(API_CONFIG.BASE_API_URL_V2);

export const getClient = (apiVersion?: number) => (apiVersion === 2 ? clientV2 : clientV1);

type Request = { endpoint: PathV1; apiVersion?: 1 } | { endpoint: PathV2; apiVersion: 2 };
type WithBody = Request & { body?: object | string };

const send = <Body>(method: string, { endpoint, apiVersion, body }: WithBody) =>
  getClient(apiVersion).request<Body>({ method, url: endpoint, data: body });

export const get = <Body = unknown>(request: Request) => send<Body>('GET', request);
export const post = <Body = unknown>(request: WithBody) => send<Body>('POST', request);
export const patch = <Body = unknown>(request: WithBody) => send<Body>('PATCH', request);
export const put = <Body = unknown>(request: WithBody) => send<Body>('PUT', request);
