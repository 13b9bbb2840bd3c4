import { API_CONFIG } from '#/config/apiConfig';
import { createKeys } from '#/utils/queries';
import { get, patch } from '#/utils/rest/client';
import type { ChargingSettings } from './types';

/** Of the queries that keep the settings of any car; the store has the current car's. */
export const chargeSettingsKeys = createKeys('charge-settings');

const endpointOf = (carId: number) => API_CONFIG.getChargeSettingsEndpoint(carId);

export const getChargingSettingsData = (carId: number) =>
  get<ChargingSettings>({ endpoint: endpointOf(carId) });
export const patchChargingSettings = (carId: number, body: Partial<ChargingSettings>) =>
  patch<ChargingSettings>({ endpoint: endpointOf(carId), body });
