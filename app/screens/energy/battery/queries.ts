import { API_CONFIG } from '#/config/apiConfig';
import { useQuery } from '#/utils/hooks/useQuery';
import {
  createKeys,
  getBody,
  getFirst,
  getOnly,
  handleMutationSuccess,
  reload,
  useExclusiveMutation,
} from '#/utils/queries';
import { patch, post } from '#/utils/rest/client';
import { bodyOf, changeOf } from '#/utils/rest/errors';
import { createFirst } from '../queries';
import type { HomeBatteryMakeRecord, HomeBatteryModelRecord, HomeBatteryRecord } from '../types';

const homeBatteryKeys = createKeys('home-batteries');

const HomeBatteryListFilters = { Makes: 'makes' } as const;
const HomeBatteryDetailFilters = { Batteries: 'batteries' } as const;

export const userBattery = {
  queryKey: homeBatteryKeys.detail(HomeBatteryDetailFilters.Batteries),
  queryFn: () => getFirst<HomeBatteryRecord>(API_CONFIG.HOME_BATTERIES_ENDPOINT),
};

export const useGetHomeBattery = () => useQuery(userBattery);

export const useGetHomeBatteryMakes = () =>
  useQuery({
    queryKey: homeBatteryKeys.list(HomeBatteryListFilters.Makes),
    queryFn: () =>
      getBody<HomeBatteryMakeRecord[]>({ endpoint: API_CONFIG.HOME_BATTERY_MAKES_ENDPOINT }),
  });

export const useGetHomeBatteryModels = (makeName: string) =>
  useQuery({
    queryKey: homeBatteryKeys.list(makeName),
    queryFn: () =>
      getBody<HomeBatteryModelRecord[]>({
        endpoint: API_CONFIG.getHomeBatteryModelsEndpoint(makeName),
      }),
  });

/** A listed model, a typed one of a listed make, or both typed. */
type BatteryChange =
  | { model: number }
  | { make: number; model_name: string }
  | { make_name: string; model_name: string };

/** Changes the user's battery; only who is known to have none gets a new one. */
export async function saveHomeBattery(body: BatteryChange) {
  const known = await getOnly(userBattery);
  if (known) {
    const endpoint = API_CONFIG.getHomeBatteryEndpoint(known.id);
    return changeOf(await patch<HomeBatteryRecord>({ endpoint, body }));
  }
  const endpoint = API_CONFIG.HOME_BATTERIES_ENDPOINT;
  return createFirst(userBattery, async () =>
    bodyOf(await post<HomeBatteryRecord>({ endpoint, body })),
  );
}

type Callbacks = { onSuccess: () => void; onError: (failure: unknown) => void };

export const useSaveHomeBattery = ({ onSuccess, onError }: Callbacks) =>
  useExclusiveMutation({
    mutationKey: userBattery.queryKey,
    mutationFn: saveHomeBattery,
    onSuccess: (battery) => {
      onSuccess();
      return handleMutationSuccess(userBattery.queryKey, battery);
    },
    onError: (failure) => {
      // It may have been saved all the same.
      reload(userBattery.queryKey);
      onError(failure);
    },
  });
