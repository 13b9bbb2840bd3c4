import { skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { getChargingSettingsData, patchChargingSettings } from '#/redux/chargingSettings/requests';
import { createKeys, handleMutationSuccess } from '#/utils/queries';
import { bodyOf } from '#/utils/rest/errors';

export const chargeSettingsKeys = createKeys('charge-settings');

type QueryOptions = { vehicleId?: number; isDemoMode: boolean };

export const useChargeSettingsQuery = ({ vehicleId, isDemoMode }: QueryOptions) =>
  useQuery({
    queryKey: chargeSettingsKeys.detail(vehicleId),
    queryFn: vehicleId ? async () => bodyOf(await getChargingSettingsData(vehicleId)) : skipToken,
    enabled: !isDemoMode,
  });

type Callbacks = { onSuccess: () => void; onError: () => void };
type Limit = { maxChargePercent: number; vehicleId: number };

export const usePatchChargeSettingsQuery = ({ onSuccess, onError }: Callbacks) =>
  useMutation({
    mutationFn: async ({ maxChargePercent, vehicleId }: Limit) =>
      (await patchChargingSettings(vehicleId, { max_charge_percent: maxChargePercent })).data,
    onSuccess: (settings, { vehicleId }) => {
      onSuccess();
      return handleMutationSuccess(chargeSettingsKeys.detail(vehicleId), settings);
    },
    onError,
  });
