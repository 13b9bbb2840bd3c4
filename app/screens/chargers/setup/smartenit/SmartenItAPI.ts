// The charger's own interface, on its own Wi-Fi. Its requests carry nothing of ours.
import axios from 'axios';
import { getSmartenItApiUrl } from '#/config/build';

/** Knows nothing of the request: that holds the password of the home's Wi-Fi. */
export class SmartenItAPIError extends Error {}

const chargerApiClient = axios.create({ baseURL: getSmartenItApiUrl(), timeout: 60_000 });

async function send<Body>(url: string, data?: object) {
  try {
    return (await chargerApiClient.post<Body>(url, data)).data;
  } catch (error) {
    throw new SmartenItAPIError((error as Error).message);
  }
}

export const SmartenItAPI = {
  ping: () => send<{ hwId?: string }>('/ping'),
  saveNetworkDetails: (s: string, p: string) => send('/wifi/save', { s, p }),
};
