import { skipToken, useMutation } from '@tanstack/react-query';
import { useDispatch } from 'react-redux';
import {
  chargeSettingsKeys,
  chargeSettingsQuery,
  patchChargingSettings,
} from '#/redux/chargingSettings/requests';
import { chargingSettingsStored } from '#/redux/chargingSettings/slice';
import { useQuery } from '#/utils/hooks/useQuery';
import { isUnanswered } from '#/utils/rest/errors';

type QueryOptions = { vehicleId?: number; isDemoMode: boolean };

export const useChargeSettingsQuery = ({ vehicleId, isDemoMode }: QueryOptions) =>
  useQuery({
    ...(vehicleId
      ? chargeSettingsQuery(vehicleId)
      : { queryKey: chargeSettingsKeys.detail(vehicleId), queryFn: skipToken }),
    enabled: !isDemoMode,
    // The store loads the current car's, for the screens as well.
    staleTime: Number.POSITIVE_INFINITY,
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
