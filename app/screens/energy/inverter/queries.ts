import { useQuery } from '@tanstack/react-query';
import { API_CONFIG_V2 } from '#/config/apiConfig';
import { getRecord, handleMutationSuccess, reload, useExclusiveMutation } from '#/utils/queries';
import { queryClient } from '#/utils/queryClient';
import { post } from '#/utils/rest/client';
import { InverterDetailFilters, InverterListFilters, inverterKeys, solarKeys } from '../queries';
import type { InverterMakeRecord, InverterModelRecord, InverterRecord } from '../types';

export const useGetInverterMakes = () =>
  useQuery({
    queryKey: inverterKeys.list(InverterListFilters.Makes),
    queryFn: () => getRecord<InverterMakeRecord[]>(API_CONFIG_V2.INVERTER_MAKES_ENDPOINT),
  });

export const useGetInverterModels = (makeId: string) =>
  useQuery({
    queryKey: inverterKeys.list(makeId),
    queryFn: () =>
      getRecord<InverterModelRecord[]>(API_CONFIG_V2.getInverterModelsEndpoint(makeId)),
  });

const inverterKey = inverterKeys.detail(InverterDetailFilters.Inverter);

/** What the panels give is known from now on. */
const reloadProduction = () => reload(solarKeys.details());

type Callbacks = { onSuccess: () => void; onError: (failure: unknown) => void };

/** Links an inverter of this model. */
export const usePostInverter = ({ onSuccess, onError }: Callbacks) =>
  useExclusiveMutation({
    mutationKey: inverterKey,
    mutationFn: async ({ url }: InverterModelRecord) => {
      const endpoint = API_CONFIG_V2.INVERTERS_ENDPOINT;
      const { data } = await post<InverterRecord>({
        endpoint,
        apiVersion: 2,
        body: { model: url },
      });
      return data;
    },
    onSuccess: (inverter) => {
      onSuccess();
      reloadProduction();
      return handleMutationSuccess(inverterKey, inverter);
    },
    onError,
  });

/** For an inverter that was linked elsewhere: what was known of it no longer holds. */
export function forgetInverter() {
  queryClient.resetQueries({ queryKey: inverterKey });
  reloadProduction();
}
