import { API_CONFIG } from '#/config/apiConfig';
import { get, patch } from '#/utils/rest/client';
import type { ChargingSettings } from './types';

const endpointOf = (carId: number) => API_CONFIG.getChargeSettingsEndpoint(carId);

export const getChargingSettingsData = (carId: number) =>
  get<ChargingSettings>({ endpoint: endpointOf(carId) });
export const patchChargingSettings = (carId: number, body: Partial<ChargingSettings>) =>
  patch<ChargingSettings>({ endpoint: endpointOf(carId), body });
