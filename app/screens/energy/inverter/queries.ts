import { API_CONFIG_V2 } from '#/config/apiConfig';
import { createOnce } from '#/utils/createOnce';
import { useQuery } from '#/utils/hooks/useQuery';
import {
  getOnly,
  getRecord,
  handleMutationSuccess,
  reload,
  useExclusiveMutation,
} from '#/utils/queries';
import { queryClient } from '#/utils/queryClient';
import { post } from '#/utils/rest/client';
import { bodyOf } from '#/utils/rest/errors';
import {
  InverterListFilters,
  inverterKeys,
  loadInverters,
  solarKeys,
  userInverters,
} from '../queries';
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

/** What the panels give is known from now on. */
const reloadProduction = () => reload(solarKeys.details());

/** Links an inverter of this model, unless another phone has linked one meanwhile. */
export async function linkInverter({ url }: InverterModelRecord) {
  const known = await getOnly(userInverters, (inverters) => inverters.length > 0);
  if (known.length > 0) return known[0];
  return createOnce({
    kind: 'inverter',
    known,
    load: loadInverters,
    find: (now, before) => now.find(({ id }) => before.every((known) => known.id !== id)),
    ask: async () => {
      const endpoint = API_CONFIG_V2.INVERTERS_ENDPOINT;
      return bodyOf(await post<InverterRecord>({ endpoint, apiVersion: 2, body: { model: url } }));
    },
  });
}

type Callbacks = { onSuccess: () => void; onError: (failure: unknown) => void };

export const usePostInverter = ({ onSuccess, onError }: Callbacks) =>
  useExclusiveMutation({
    mutationKey: userInverters.queryKey,
    mutationFn: linkInverter,
    onSuccess: (inverter) => {
      onSuccess();
      reloadProduction();
      // The app shows the first.
      return handleMutationSuccess(userInverters.queryKey, [inverter]);
    },
    onError,
  });

/** For an inverter that was linked elsewhere: what was known of it no longer holds. */
export function forgetInverter() {
  queryClient.resetQueries({ queryKey: userInverters.queryKey });
  reloadProduction();
}
