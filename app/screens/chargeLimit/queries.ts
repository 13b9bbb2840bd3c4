import { skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { useDispatch } from 'react-redux';
import {
  chargeSettingsKeys,
  getChargingSettingsData,
  patchChargingSettings,
} from '#/redux/chargingSettings/requests';
import { chargingSettingsStored } from '#/redux/chargingSettings/slice';
import { bodyOf, isUnanswered } from '#/utils/rest/errors';

type QueryOptions = { vehicleId?: number; isDemoMode: boolean };

export const useChargeSettingsQuery = ({ vehicleId, isDemoMode }: QueryOptions) =>
  useQuery({
    queryKey: chargeSettingsKeys.detail(vehicleId),
    queryFn: vehicleId ? async () => bodyOf(await getChargingSettingsData(vehicleId)) : skipToken,
    enabled: !isDemoMode,
  });

type Callbacks = { onSuccess: () => void; onError: () => void };
type Limit = { maxChargePercent: number; vehicleId: number };

export function usePatchChargeSettingsQuery({ onSuccess, onError }: Callbacks) {
  const dispatch = useDispatch();
  return useMutation({
    mutationFn: async ({ maxChargePercent, vehicleId }: Limit) =>
      (await patchChargingSettings(vehicleId, { max_charge_percent: maxChargePercent })).data,
    onSuccess: (settings, { vehicleId }) => {
      onSuccess();
      dispatch(chargingSettingsStored({ carId: vehicleId, settings }));
    },
    onError: (error, { vehicleId }) => {
      onError();
      // Without an answer nobody knows whether it was saved.
      if (isUnanswered(error)) dispatch(chargingSettingsStored({ carId: vehicleId }));
    },
  });
}
