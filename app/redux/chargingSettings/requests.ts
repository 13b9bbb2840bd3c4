import { API_CONFIG } from '#/config/apiConfig';
import { createKeys } from '#/utils/queries';
import { queryClient } from '#/utils/queryClient';
import { get, patch } from '#/utils/rest/client';
import { bodyOf } from '#/utils/rest/errors';
import type { ChargingSettings } from './types';

/** Of the queries that keep the settings of any car; the store has the current car's. */
export const chargeSettingsKeys = createKeys('charge-settings');

const endpointOf = (carId: number) => API_CONFIG.getChargeSettingsEndpoint(carId);

export const getChargingSettingsData = (carId: number) =>
  get<ChargingSettings>({ endpoint: endpointOf(carId) });
export const patchChargingSettings = (carId: number, body: Partial<ChargingSettings>) =>
  patch<ChargingSettings>({ endpoint: endpointOf(carId), body });

export const chargeSettingsQuery = (carId: number) => ({
  queryKey: chargeSettingsKeys.detail(carId),
  queryFn: async () => bodyOf(await getChargingSettingsData(carId)),
});

/**
 * Asks anew, for the store and for each screen that shows this car: what is on its way already may
 * be older than a change, so whoever waits for it gets the new answer.
 */
export function loadChargingSettings(carId: number) {
  const query = chargeSettingsQuery(carId);
  queryClient.cancelQueries({ queryKey: query.queryKey, exact: true }, { silent: true });
  // The store tries again by itself.
  return queryClient.fetchQuery({ ...query, retry: false });
}

/** What is known of a car, and otherwise can be loaded. */
export const getKnownSettings = (carId: number) =>
  queryClient
    .fetchQuery({ ...chargeSettingsQuery(carId), staleTime: Number.POSITIVE_INFINITY })
    .catch(() => undefined);
