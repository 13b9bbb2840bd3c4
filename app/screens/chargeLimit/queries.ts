import { skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { useStore } from 'react-redux';
import { getSelectedCarById } from '#/redux/carsById/slice';
import {
  chargeSettingsKeys,
  getChargingSettingsData,
  patchChargingSettings,
} from '#/redux/chargingSettings/requests';
import { chargingSettingsStored } from '#/redux/chargingSettings/slice';
import type { ChargingSettings } from '#/redux/chargingSettings/types';
import type { RootState } from '#/redux/rootReducer';
import { statusByCarIdRequest } from '#/redux/statusByCarId/slice';
import { bodyOf, isUnanswered } from '#/utils/rest/errors';

type QueryOptions = { vehicleId?: number; isDemoMode: boolean };

export const useChargeSettingsQuery = ({ vehicleId, isDemoMode }: QueryOptions) =>
  useQuery({
    queryKey: chargeSettingsKeys.detail(vehicleId),
    queryFn: vehicleId ? async () => bodyOf(await getChargingSettingsData(vehicleId)) : skipToken,
    enabled: !isDemoMode,
  });

/** A full car may charge on with another limit, so its state is asked for again. */
function useShareLimit() {
  const { dispatch, getState } = useStore<RootState>();
  return (carId: number, settings?: ChargingSettings) => {
    dispatch(chargingSettingsStored({ carId, settings }));
    // For a car that the user has left it would only end the load of the new one's status.
    if (getSelectedCarById(getState()) === carId) dispatch(statusByCarIdRequest({ carId }));
  };
}

type Callbacks = { onSuccess: () => void; onError: () => void };
type Limit = { maxChargePercent: number; vehicleId: number };

export function usePatchChargeSettingsQuery({ onSuccess, onError }: Callbacks) {
  const shareLimit = useShareLimit();
  return useMutation({
    mutationFn: async ({ maxChargePercent, vehicleId }: Limit) =>
      (await patchChargingSettings(vehicleId, { max_charge_percent: maxChargePercent })).data,
    onSuccess: (settings, { vehicleId }) => {
      onSuccess();
      shareLimit(vehicleId, settings);
    },
    onError: (error, { vehicleId }) => {
      onError();
      // Without an answer nobody knows whether it was saved.
      if (isUnanswered(error)) shareLimit(vehicleId);
    },
  });
}
