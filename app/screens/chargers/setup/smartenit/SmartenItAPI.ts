// The charger's own interface, on its own Wi-Fi. Its requests carry nothing of ours.
import axios, { type AxiosError } from 'axios';
import { getSmartenItApiUrl } from '#/config/build';

/** Knows nothing of the request: that holds the password of the home's Wi-Fi. */
export class SmartenItAPIError extends Error {
  isAnswered: boolean;

  constructor(message: string, isAnswered: boolean) {
    super(message);
    this.isAnswered = isAnswered;
  }
}

const chargerApiClient = axios.create({ baseURL: getSmartenItApiUrl(), timeout: 60_000 });

async function send<Body>(url: string, data?: object) {
  try {
    return (await chargerApiClient.post<Body>(url, data)).data;
  } catch (error) {
    const { message, response } = error as AxiosError;
    throw new SmartenItAPIError(message, response !== undefined);
  }
}

export const SmartenItAPI = {
  ping: () => send<{ hwId?: string }>('/ping'),
  saveNetworkDetails: (s: string, p: string) => send('/wifi/save', { s, p }),
};
