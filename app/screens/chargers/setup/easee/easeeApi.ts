// The owner's account at Easee. Its requests carry nothing of ours.
import axios, { type AxiosRequestConfig, isAxiosError } from 'axios';
import { APP_CONFIG } from '#/config/appConfig';

export type EaseeCharger = { id: string };

export class EaseeAPIError extends Error {}
/** Easee has refused the login or the token. */
export class EaseeAuthenticationError extends Error {}

const easeeApiClient = axios.create({ baseURL: APP_CONFIG.EASEE_API_URL, timeout: 60_000 });

async function send<Body>(config: AxiosRequestConfig, refusals = [401]) {
  try {
    return await easeeApiClient.request<Body>(config);
  } catch (error) {
    const status = isAxiosError(error) ? error.response?.status : undefined;
    const Failure = status && refusals.includes(status) ? EaseeAuthenticationError : EaseeAPIError;
    throw new Failure((error as Error).message);
  }
}

const withToken = (accessToken: string) => ({
  headers: { Authorization: `Bearer ${accessToken}` },
});

export async function getEaseeAccessToken(userName: string, password: string) {
  const { data } = await send<{ accessToken?: string }>(
    { method: 'POST', url: 'accounts/login', data: { userName, password } },
    [400, 401],
  );
  if (!data?.accessToken) throw new EaseeAPIError('Easee has sent no token');
  return data.accessToken;
}

export async function getEaseeChargers(accessToken: string) {
  const { data } = await send<EaseeCharger[]>({ url: 'chargers', ...withToken(accessToken) });
  if (!Array.isArray(data)) throw new EaseeAPIError('Easee has sent no chargers');
  return data;
}

/** Lets us steer the charger, too. */
export async function setChargerPartner(accessToken: string, chargerId: string) {
  const { status } = await send({
    method: 'POST',
    url: `chargers/${encodeURIComponent(chargerId)}/partners`,
    data: { id: APP_CONFIG.EASEE_PARTNER_ID },
    ...withToken(accessToken),
  });
  return status;
}
