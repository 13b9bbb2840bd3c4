import axios, { CanceledError, isAxiosError } from 'axios';
import { API_CONFIG } from '#/config/apiConfig';
import { getOAuthClientID } from '#/config/appConfig';
import { REFRESH_TIMEOUT } from '#/config/constants';
import { createLock } from './createLock';
import {
  getOAuthCredentials,
  type OAuthCredentials,
  removeCredentials,
  storeOAuthCredentials,
} from './credentials';
import { formOf } from './rest/formOf';
import { isWebPage } from './rest/isWebPage';

type Tokens = Pick<OAuthCredentials, 'accessToken' | 'refreshToken'>;

/** The server has refused the refresh token: the session is over. */
export class RefreshRefused extends Error {
  constructor() {
    super('Failed to refresh token');
  }
}

/**
 * The server has refused the password or the refresh token that it was asked to trust. The page of a
 * proxy that is set up wrongly refuses neither.
 */
export const isGrantRefused = (error: unknown) =>
  isAxiosError(error) &&
  [400, 401].includes(error.response?.status ?? 0) &&
  !isWebPage(error.response?.data);

/** Holds the session's tokens, refreshes them and keeps the stored ones in step. */
export class TokenService {
  private static instance?: TokenService;

  private accessToken?: string;
  private refreshToken?: string;
  private email?: string;
  private loading?: Promise<void>;
  /** Aborted by the logout: what was under way for that session then changes nothing. */
  private session = new AbortController();
  private readonly refreshLock = createLock();
  private renewal?: Promise<string | undefined>;

  static getInstance() {
    TokenService.instance ??= new TokenService();
    return TokenService.instance;
  }

  /** Loads the stored tokens, once. */
  initialize() {
    this.loading ??= this.loadTokens();
    return this.loading;
  }

  private async loadTokens() {
    const { signal } = this.session;
    const stored = await getOAuthCredentials();
    if (signal.aborted) return;
    this.accessToken = stored?.accessToken;
    this.refreshToken = stored?.refreshToken;
    this.email = stored?.email;
  }

  /** Replaces the given tokens and keeps the others; an empty text is a token that is due. */
  async setTokens({ accessToken, refreshToken }: Tokens) {
    await this.initialize();
    this.accessToken = accessToken ?? this.accessToken;
    this.refreshToken = refreshToken ?? this.refreshToken;
    await this.store();
  }

  async setEmail(email?: string) {
    this.email = email;
    await this.store();
  }

  /** Writes all that is held: what is stored may be unreadable at the moment. */
  private store() {
    const { accessToken, email, refreshToken } = this;
    return storeOAuthCredentials({ accessToken, email, refreshToken });
  }

  async clearTokens() {
    this.session.abort();
    this.session = new AbortController();
    this.accessToken = undefined;
    this.refreshToken = undefined;
    this.email = undefined;
    await removeCredentials();
  }

  async getExistingCredentials(): Promise<OAuthCredentials> {
    await this.initialize();
    const { accessToken, email, refreshToken } = this;
    return { accessToken, email, refreshToken };
  }

  /** The token for a request, never the one that was refused. Requests wait while a refresh runs. */
  getValidAccessToken(refused?: string) {
    return this.refreshLock(async () => {
      await this.initialize();
      if (this.accessToken && this.accessToken !== refused) return this.accessToken;
      return this.refreshToken && (await this.refreshTokens(this.refreshToken)).accessToken;
    });
  }

  /**
   * A new token in place of one that was refused. After a night all requests need one at the same
   * moment: they share one refresh, and its failure.
   */
  renewAccessToken(refused: string) {
    this.renewal ??= this.getValidAccessToken(refused).finally(() => {
      this.renewal = undefined;
    });
    return this.renewal;
  }

  /**
   * Starts a session from the refresh token that is held when its turn comes, or from a new one,
   * which replaces it once it is accepted.
   */
  startSession(newToken?: string) {
    const { signal } = this.session;
    return this.refreshLock(async () => {
      await this.initialize();
      if (signal.aborted) throw new CanceledError();
      const refreshToken = newToken ?? this.refreshToken;
      return refreshToken && (await this.refreshTokens(refreshToken)).accessToken;
    });
  }

  private async refreshTokens(refreshToken: string): Promise<Tokens> {
    const form = formOf({
      client_id: getOAuthClientID(),
      grant_type: 'refresh_token',
      refresh_token: refreshToken,
    });
    const { data } = await axios
      .post(`${API_CONFIG.BASE_API_URL_V1}${API_CONFIG.OAUTH_TOKEN_ENDPOINT}`, form, {
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        signal: this.session.signal,
        timeout: REFRESH_TIMEOUT,
      })
      .catch((error) => {
        throw isGrantRefused(error) ? new RefreshRefused() : error;
      });
    // An empty text would take the place of a good token.
    const tokens = {
      accessToken: data?.access_token || undefined,
      refreshToken: data?.refresh_token || undefined,
    };
    await this.setTokens(tokens);
    return tokens;
  }
}
