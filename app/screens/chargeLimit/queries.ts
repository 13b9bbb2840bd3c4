import { useMutation, useQuery } from '@tanstack/react-query';
import { API_CONFIG } from '#/config/apiConfig';
import type { ChargingSettings } from '#/redux/chargingSettings/types';
import { createKeys, handleMutationSuccess } from '#/utils/queries';
import { get, patch } from '#/utils/rest/client';

export const chargeSettingsKeys = createKeys('charge-settings');

type QueryOptions = { vehicleId?: number; isDemoMode: boolean };

export const useChargeSettingsQuery = ({ vehicleId, isDemoMode }: QueryOptions) =>
  useQuery({
    queryKey: chargeSettingsKeys.detail(vehicleId),
    queryFn: async () => {
      const endpoint = API_CONFIG.getChargeSettingsEndpoint(vehicleId ?? '');
      return (await get<ChargingSettings>({ endpoint })).data ?? null;
    },
    enabled: !isDemoMode && Boolean(vehicleId),
  });

type Callbacks = { onSuccess: () => void; onError: () => void };
type Limit = { maxChargePercent: number; vehicleId: number };

export const usePatchChargeSettingsQuery = ({ onSuccess, onError }: Callbacks) =>
  useMutation({
    mutationFn: async ({ maxChargePercent, vehicleId }: Limit) => {
      const endpoint = API_CONFIG.getChargeSettingsEndpoint(vehicleId);
      const body = { max_charge_percent: maxChargePercent };
      return (await patch<ChargingSettings>({ endpoint, body })).data;
    },
    onSuccess: (settings, { vehicleId }) => {
      onSuccess();
      return handleMutationSuccess(chargeSettingsKeys.detail(vehicleId), settings);
    },
    onError,
  });
